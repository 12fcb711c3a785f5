using System;
using Trevano.Data.Serialization;

namespace Zorvex.Network.Cloud;

/// <summary>The token of a successful grant.</summary>
public sealed class GetAccessTokenResponse
{
    [JsonProperty("access_token")] public string? AccessToken { get; init; }
    [JsonProperty("token_type")] public string? TokenType { get; init; }
    [JsonProperty("refresh_token")] public string? RefreshToken { get; init; }
    [JsonProperty("expires_in")] public int ExpiresIn { get; init; } // seconds
    public string? Scope { get; init; }
    public int Id { get; init; }
}

/// <summary>Why a grant was refused.</summary>
public sealed class ErrorWithDescription
{
    [JsonProperty("error")] public string? Error { get; init; }
    [JsonProperty("error_description")] public string? ErrorDescription { get; init; }
}

/// <summary>An address that opens a resource until it runs out.</summary>
public sealed class ResourceAccessToken
{
    public string? ResourceUrl { get; init; }
    public DateTime ExpireAt { get; init; }
}
