using System.Collections.Generic;

namespace Zorvex.CorranCustomer;

/// <summary>What the social network gave a user who signed in. It is kept in memory only.</summary>
public sealed class SocialAccessToken(string text, string userId, IReadOnlyCollection<string> permissions, double expiresAt)
{
    public string Text { get; } = text;
    public string UserId { get; } = userId;
    public IReadOnlyCollection<string> Permissions { get; } = permissions;
    /// <summary>As a <c>Clock.RealTime</c>.</summary>
    public double ExpiresAt { get; } = expiresAt;
}
