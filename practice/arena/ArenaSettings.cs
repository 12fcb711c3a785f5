using System;

namespace Practice.Arena;

/// <summary>How one practice arena is set up. A speed of 0 leaves time to whoever steps it.</summary>
public sealed record ArenaSettings
{
    public const int UsualPort = 27012;

    public int Port { get; init; }
    public int Seed { get; init; } = 1;
    public double Speed { get; init; }
    public TimeSpan PingInterval { get; init; } = TimeSpan.FromSeconds(5);

    /// <summary>Shared with the tablets, for operators who sign in without the cloud.</summary>
    public string OfflinePassPhrase { get; init; } = "";

    public string CipherSalt { get; init; } = "";

    /// <summary>Where the cloud has the players' pictures; without it nobody has one.</summary>
    public string? PicturesAddress { get; init; }

    /// <summary>Takes a line for what has no picture, such as a flashing gun or a sound, and for every breach.</summary>
    public Action<string>? Log { get; init; }

    /// <summary>Also logs every connection and request.</summary>
    public bool Verbose { get; init; }
}
