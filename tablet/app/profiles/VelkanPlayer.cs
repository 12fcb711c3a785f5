using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>A signed-in player. <see cref="Arena"/> is missing when he has no profile in this arena.</summary>
public sealed record VelkanPlayer(int PlayerId, PlayerGlobalProfile Global, PlayerArenaProfile? Arena);

/// <summary>The player's profile in the cloud.</summary>
public sealed record PlayerGlobalProfile(string Nickname, string FirstName, string LastName, bool IsMale, string AvatartUrl);

/// <summary>The player's statistics in one arena.</summary>
public sealed class PlayerArenaProfile(
    int level, int experience, int maxExperience, int wins, int loses, int kills, int deaths, int accuracy, bool membership) : DomainObject
{
    public int Level { get; } = level;
    public int Experience { get; } = experience;
    public int MaxExperience { get; } = maxExperience;
    public int Wins { get; } = wins;
    public int Loses { get; } = loses;
    public int Kills { get; } = kills;
    public int Deaths { get; } = deaths;
    public int Accuracy { get; } = accuracy;
    public bool Membership { get; } = membership;

    public bool IsEmpty => Level <= 0 && (Experience, Wins, Loses, Kills, Deaths) == (0, 0, 0, 0, 0);
}

/// <summary>Whose picture to show. A negative id is a profile of this tablet alone.</summary>
public sealed class ProfileAvatar : DomainObject
{
    public ProfileAvatar(int userGlobalId, string? avatarUrl) => (UserGlobalId, UserAvatarUrl) = (userGlobalId, avatarUrl);

    public ProfileAvatar(VelkanPlayer? profile)
    {
        if (profile is not null) (UserGlobalId, UserAvatarUrl) = (profile.PlayerId, profile.Global.AvatartUrl);
    }

    public int UserGlobalId { get; }
    public string? UserAvatarUrl { get; }

    /// <summary>A new picture has a new address, and a record without any takes nothing away.</summary>
    public bool IsShownBy(ProfileAvatar loaded) =>
        UserGlobalId == loaded.UserGlobalId && (string.IsNullOrEmpty(UserAvatarUrl) || UserAvatarUrl == loaded.UserAvatarUrl);
}
