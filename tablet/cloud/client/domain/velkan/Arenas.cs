/*
 * Describes arenas from a player's side, with the requests to find, join, follow and leave them.
 * Three views of an arena build on one base class and add one field at most. A player's career is
 * a class of its own, tied to its arena by ArenaId.
 */
namespace Zorvex.Network.Cloud.Velkan;

public sealed class AttachedArena : AbstractArena
{
    public bool Registered { get; init; }
}

public sealed class JoinArena : AbstractArena;

public sealed class NearbyArena : AbstractArena
{
    public double Distance { get; init; }
}

public sealed record GetArenaRequest(int ArenaId);

public sealed record RegisterPlayerInArenaRequest(int ArenaId);

public sealed record DeleteArenaUserProfileRequest(int ArenaId);

/// <summary>
/// Works both ways: true follows the arena, false stops following it.
/// </summary>
public sealed record FollowArenaRequest(int ArenaId, bool IsFollowed);

public sealed record GetJoinedArenasRequest(int? UserId, int StartIndex, int EndIndex);

public sealed record GetAttachedArenasRequest(int? UserId, int StartIndex, int EndIndex);

/// <summary>
/// Latitude comes before longitude; both are doubles, so a swap compiles. Distance and name are
/// optional filters and may be null.
/// </summary>
public sealed record GetNearestArenasRequest(
    int StartIndex, int EndIndex, double Latitude, double Longitude, double? Distance, string? ArenaName);

/// <summary>A player's career in one arena.</summary>
public sealed class ArenaUserProfile
{
    public int ArenaId { get; init; }
    public int Level { get; init; }
    public int Experience { get; init; }
    /// <summary>
    /// May be null, so check it before measuring progress against it.
    /// </summary>
    public int? MaxExperience { get; init; }
    public int Wins { get; init; }
    public int Loses { get; init; }
    public int Kills { get; init; }
    public int Deaths { get; init; }
    public int Shots { get; init; }
    public int OutHits { get; init; }
    public int TotalGames { get; init; }
    public int MaxConsecutiveKills { get; init; }
    public bool Membership { get; init; }
    public bool Visible { get; init; }
}

public sealed record LoadArenaUserProfileRequest(int ArenaId, int? UserId);

/// <summary>
/// Names no arena, so the ArenaId in the loaded profile is what tells which one it was.
/// </summary>
public sealed record LoadLastPlayedArenaUserProfileRequest(int? UserId);
