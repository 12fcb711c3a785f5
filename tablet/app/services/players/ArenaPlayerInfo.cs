namespace Zorvex.CorranCustomer;

/// <summary>Whether a player has an account.</summary>
public enum PlayerKind
{
    Guest, Velkan,
}

/// <summary>A player whom the arena knows, in a game or not.</summary>
public sealed record ArenaPlayerInfo(
    PlayerKind Kind, int Id, string Nickname, string FirstName, string LastName, int Level, int Experience,
    int MaxExperience, bool Member, string? AvatarUrl)
{
    /// <summary>Either name may be missing.</summary>
    public string FullName => $"{FirstName} {LastName}".Trim();
}
