using System;

namespace Engine;

/// <summary>What a log may tell of a link.</summary>
public static class LinkOrigin
{
    /// <summary>The scheme and the host, without anything else.</summary>
    public static string Of(string address) =>
        Uri.TryCreate(address.Split('?', 2)[0], UriKind.Absolute, out var link) ? $"{link.Scheme}:{link.Host}" : "an unreadable address";
}
