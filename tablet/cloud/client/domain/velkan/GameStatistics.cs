/*
 * Holds finished games as a tree: a game has teams, a team has players and a player has medals.
 * Winners are not flagged on teams or players but listed on the game by id. Short summaries serve
 * lists, and their id can then be used to ask for the whole game.
 */
using System;
using System.Collections.Generic;

namespace Zorvex.Network.Cloud.Velkan;

/// <summary>A finished game with everybody's results.</summary>
public sealed class ArenaGameStatistics
{
    public int Id { get; init; }
    public string? Name { get; init; }
    public DateTime StartDate { get; init; }
    public DateTime EndDate { get; init; }
    public string? TypeName { get; init; }
    public List<ArenaTeamStatistics>? Teams { get; init; }
    /// <summary>
    /// Refers to ArenaTeamStatistics.Id. Being a list, it can name several winners: with "1" and
    /// "2" in it, both teams have won.
    /// </summary>
    public List<string>? WinTeamIds { get; init; }
    /// <summary>
    /// Refers to ArenaPlayerStatistics.Id, which is an int, while team ids are strings.
    /// </summary>
    public List<int>? WinPlayerIds { get; init; }
    public List<int>? EnabledModes { get; init; }
}

public sealed class ArenaTeamStatistics
{
    public string? Id { get; init; }
    public string? Name { get; init; }
    public int Color { get; init; }
    public int Score { get; init; }
    /// <summary>
    /// The only link between a player and his team: the player does not name it, so flattening
    /// these lists loses it.
    /// </summary>
    public List<ArenaPlayerStatistics>? Players { get; init; }
}

public sealed class ArenaPlayerStatistics
{
    public int Id { get; init; }
    public bool Guest { get; init; }
    public string? Nickname { get; init; }
    public int Kills { get; init; }
    public int Deaths { get; init; }
    public int Shots { get; init; }
    public int OutHits { get; init; }
    public int Score { get; init; }
    /// <summary>
    /// The Id of another player, or null if there is none.
    /// </summary>
    public int? NemesisPlayerId { get; init; }
    public int MaxConsecutiveKills { get; init; }
    public List<ArenaPlayerMedal>? Medals { get; init; }
}

public sealed class ArenaPlayerMedal
{
    public int TypeId { get; init; }
    public string? AssignmentDetails { get; init; }
    public int Count { get; init; }
}

public sealed class ArenaGameStatisticsSummary
{
    public int Id { get; init; }
    public string? GameName { get; init; }
    public DateTime StartDate { get; init; }
    public int Kills { get; init; }
    public int Deaths { get; init; }
    public int Accuracy { get; init; }
}

public sealed class MedalSummary
{
    public int Count { get; init; }
    public int MedalTypeId { get; init; }
}

public sealed record GetGamesSummaryRequest(int ArenaId, int StartIndex, int EndIndex, int? UserId);

public sealed record GetTotalMedalsRequest(int? UserId);

/// <summary>
/// GameId is a string key of its own. The int Id that a summary carries belongs in
/// GetGameStatisticsByIdRequest instead.
/// </summary>
public sealed record GetGameStatisticsByGameIdRequest(string GameId);

public sealed record GetGameStatisticsByIdRequest(int Id);
