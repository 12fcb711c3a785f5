/*
 * Holds what an owner reads and changes about an arena's players: profiles with statistics,
 * resets, membership, spent coins and groups. Resets and membership changes take a list of player
 * ids, while posted statistics concern one player. A group has a long id of its own, and updating
 * or removing it goes by that id alone, without the arena.
 */
using System;
using System.Collections.Generic;
using Trevano.Data.Serialization;

namespace Zorvex.Network.Cloud.BusinessOwner;

/// <summary>
/// The attribute names ArenaId "id" in the JSON. It needs the "property:" target, because an
/// attribute on a record parameter otherwise lands on the parameter and not on the property.
/// </summary>
public sealed record GetArenaPlayersProfilesRequest([property: JsonProperty("id")] int ArenaId, DateTime? LastUpdatedAt);

public sealed class PlayerArenaProfile
{
    public int Id { get; init; }
    public DateTime CreatedAt { get; init; }
    public DateTime RegisteredAt { get; init; }
    public string? Nickname { get; init; }
    public string? FirstName { get; init; }
    public string? LastName { get; init; }
    public string? AvatarUrl { get; init; }
    [JsonProperty("zip")] public string? ZipCode { get; init; }
    public PlayerArenaStatistics? Statistics { get; init; }
    public int? VoiceProfileType { get; init; }
    public bool Membership { get; init; }
}

public sealed class PlayerArenaStatistics
{
    public int Level { get; init; }
    public int Experience { get; init; }
    public int Wins { get; init; }
    public int Loses { get; init; }
    public int Kills { get; init; }
    public int Deaths { get; init; }
    public int Shots { get; init; }
    public int OutHits { get; init; }
    public int TotalGames { get; init; }
    public int MaxConsecutiveKills { get; init; }
}

/// <summary>
/// Carries the same ten figures as PlayerArenaStatistics, after the two ids. All parameters are
/// ints, so two swapped ones still compile; name the arguments.
/// </summary>
public sealed record PostArenaPlayerStatisticsRequest(
    int ArenaId, int PlayerId, int Level, int Experience, int Wins, int Loses, int Kills, int Deaths, int Shots, int OutHits,
    int TotalGames, int MaxConsecutiveKills);

/// <summary>
/// All comes first and is therefore the default value 0: a reset type that is left unset means the
/// widest reset.
/// </summary>
public enum ArenaPlayerProfileResetType
{
    All,
    Rank,
    Stats,
}

public sealed record ResetArenaPlayersStatisticsRequest(
    [property: JsonProperty("id")] int ArenaId, List<int> PlayerIds, ArenaPlayerProfileResetType ResetType);

public sealed record SetPlayersArenaMembershipRequest([property: JsonProperty("id")] int ArenaId, List<int> PlayerIds, bool Membership);

/// <summary>
/// An entry does not tell whether its player is a guest; only the list it stands in does. Keep the
/// two apart when merging.
/// </summary>
public sealed class BoSpentBattleCoins
{
    public List<BoSpentBattleCoinsOnUser>? SpentCoinsOnVelkans { get; init; }
    public List<BoSpentBattleCoinsOnUser>? SpentCoinsOnGuests { get; init; }
}

public sealed class BoSpentBattleCoinsOnUser
{
    public int BattleCoins { get; init; }
    public int PlayerId { get; init; }
}

public sealed class ArenaPlayerGroup
{
    public long Id { get; init; }
    public string? Name { get; init; }
    public int[]? PlayerIds { get; init; }
}

public sealed record CreateArenaPlayerGroupRequest(int ArenaId, string Name, int[] PlayerIds);

public sealed record UpdateArenaPlayerGroupRequest(long GroupId, string Name, int[] PlayerIds);

public sealed record GetArenaPlayerGroupsRequest(int ArenaId);

public sealed record RemoveArenaPlayerGroupRequest(long GroupId);
