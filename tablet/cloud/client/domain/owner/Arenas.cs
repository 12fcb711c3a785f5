using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud.BusinessOwner;

public sealed record UploadSpecificationRequest(string UploadingZipFilePath, int ArenaId);

public sealed record GetTokenForDownloadOfSpecificationRequest(int ArenaId);

public sealed record RemindArenaPasswordRequest(int ArenaId, string Password) : RecordWithSecret;

public sealed record SubscribeToMessagesRequest(string HardwareAddress);

public sealed record UnsubscribeFromMessagesRequest(string HardwareAddress);

public sealed class SubscribeToMessagesResponse
{
    public string? QueueUrl { get; init; }
}
