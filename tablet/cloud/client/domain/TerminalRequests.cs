using System.Collections.Generic;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>Gives a player a new PIN at the arena.</summary>
public sealed record ResetVelkanPasswordRequest(string Login, string Password, int ArenaId, string DeviceUid, string DeviceInfo)
    : RecordWithSecret;

public sealed record PopulateWaiverRequest(List<PopulatedAnswer> WaiverAnswers);

/// <summary>Active says whether a box is ticked; typed answers have a text instead.</summary>
public sealed record PopulatedAnswer(int AnswerId, bool? Active, string? CustomAnswerText);

/// <summary>The session is the key of the stored answers, for the signature that follows.</summary>
public sealed class PopulateWaiverResponse
{
    public int WaiverResultSessionId { get; init; }
    public object? ResponseObj { get; init; }
}

public sealed record UploadSignatureImageRequest(string UploadingSignatureFilePath);
