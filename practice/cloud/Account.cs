using System.Collections.Immutable;

namespace Practice.Cloud;

public enum AccountType
{
    Velkan,
    BusinessOwner,
}

/// <summary>An account as the cloud keeps it; a change replaces the whole record.</summary>
public sealed record Account(int Id, AccountType Type, string Login, string Password)
{
    public string Nickname { get; init; } = "";
    public string FirstName { get; init; } = "";
    public string LastName { get; init; } = "";
    public string Email { get; init; } = "";
    public bool Confirmed { get; init; }
    public bool Member { get; init; }
    public string? Barcode { get; init; }
    public string? SigninCode { get; init; }
    public Picture? Picture { get; init; }

    /// <summary>Played long before this server started: every arena knows the player and has his signature.</summary>
    public bool Regular { get; init; }

    public ImmutableHashSet<int> JoinedArenas { get; init; } = [];
    public ImmutableHashSet<int> SignedWaivers { get; init; } = [];

    public bool IsIn(int arenaId) => Regular || JoinedArenas.Contains(arenaId);
}

/// <summary>A player's picture; the version makes the address of every upload a new one.</summary>
public sealed record Picture(byte[] Content, string MediaType, int Version);
