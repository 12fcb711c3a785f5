using System.Text.Json;

namespace Zorvex.CorranCustomer;

/// <summary>How a request to the social network ended. No record, because its text may hold tokens.</summary>
public sealed class SocialAnswer
{
    public string Error { get; init; } = "";
    public bool IsCancelled { get; init; }
    public string RawText { get; init; } = "";
    public JsonElement Data { get; init; }

    /// <summary>Comes with a successful sign-in.</summary>
    public SocialAccessToken? AccessToken { get; init; }

    public bool IsSuccess => Error.Length == 0 && !IsCancelled;
}
