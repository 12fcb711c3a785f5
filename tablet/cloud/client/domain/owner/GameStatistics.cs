using System;
using System.Collections.Generic;
using Trevano.Data.Serialization;

namespace Zorvex.Network.Cloud.BusinessOwner;

public enum GameMode
{
    Domination,
    CaptureFlag,
    KingOfHill,
    Infected,
    FreeForAll,
    BombDefusal,
    VIP,
    HostageRescue,
    BattleRoyale,
}

public enum LEDColor
{
    Red,
    Blue,
    Yellow,
    Green,
    Purple,
    Cyan,
    All,
}

public sealed record PostGameStatisticsRequest(int ArenaId, string GameId, ArenaGameStatistics GameStatistics);

/// <summary>A finished game as the arena reports it.</summary>
public sealed class ArenaGameStatistics
{
    public string? Id { get; init; }
    public string? Name { get; init; }
    public string? TypeName { get; init; }
    public DateTime StartDate { get; init; }
    public DateTime EndDate { get; init; }
    public List<TeamStatistics>? Teams { get; init; }
    public HashSet<string>? WinningTeamIds { get; init; }
    public HashSet<int>? WinningPlayerIds { get; init; }
    public HashSet<GameMode>? EnabledModes { get; init; }
}

public sealed class TeamStatistics
{
    public string? Id { get; init; }
    public string? Name { get; init; }
    public LEDColor Color { get; init; }
    public int Score { get; init; }
    public List<PlayerStatistics>? Players { get; init; }
}

public sealed class PlayerStatistics
{
    public int Id { get; init; }
    [JsonProperty("guest")] public bool IsGuest { get; init; }
    public string? Nickname { get; init; }
    public int Kills { get; init; }
    public int Deaths { get; init; }
    public int Shots { get; init; }
    public int OutHits { get; init; }
    public int? NemesisPlayerId { get; init; }
    public int Score { get; init; }
    public int MaxConsecutiveKills { get; init; }
    public List<PlayerMedal>? Medals { get; init; }
}

public sealed class PlayerMedal
{
    public int TypeId { get; init; }
    public string? AssignmentDetails { get; init; }
    public int Count { get; init; }
}
