using System.Security.Cryptography;

namespace Practice.Cloud;

/// <summary>A page that the user of the social network manages.</summary>
public sealed record SocialPage(string Id, string Name, bool MayPublish)
{
    public string Token { get; } = RandomNumberGenerator.GetHexString(32, lowercase: true);

    public string[] Tasks => MayPublish ? ["ANALYZE", "MODERATE", "CREATE_CONTENT"] : ["ANALYZE"];
}
