/*
 * Carries game, team, player and arena data between JSON and the program. ArenaGameStatisticsTO
 * nests teams, which nest their players, while GameStatisticsInfoTO is a flat summary of one game.
 * The attributes fix the JSON names, so a property can be renamed freely but its attribute's text
 * cannot.
 */
using System.Collections.Generic;
using Trevano.Data.Serialization;

namespace Zorvex.CorranCustomer.GlobalServer.Domain;

public sealed class ArenaGameStatisticsTO
{
    [JsonProperty("name")] public string? Name { get; init; }
    [JsonProperty("startDate")] public long StartDate { get; init; }
    /// <summary>
    /// Null when the JSON has no teams, which differs from an empty list; check before looping.
    /// </summary>
    [JsonProperty("teams")] public List<ArenaTeamStatisticsTO>? Teams { get; init; }
    [JsonProperty("winTeamId")] public string? WinTeamId { get; init; }
}

public sealed class ArenaTeamStatisticsTO
{
    [JsonProperty("id")] public string? Id { get; init; }
    [JsonProperty("name")] public string? Name { get; init; }
    [JsonProperty("color")] public int Color { get; init; }
    [JsonProperty("score")] public int Score { get; init; }
    [JsonProperty("players")] public List<ArenaPlayerStatisticsTO>? Players { get; init; }
}

public sealed class ArenaPlayerStatisticsTO
{
    /// <summary>
    /// Nullable, so a player without an id stays distinct from one whose id is 0. Kills or Score,
    /// by contrast, read 0 when left out.
    /// </summary>
    [JsonProperty("id")] public int? Id { get; init; }
    [JsonProperty("nickname")] public string? Nickname { get; init; }
    [JsonProperty("kills")] public int Kills { get; init; }
    [JsonProperty("deaths")] public int Deaths { get; init; }
    [JsonProperty("shots")] public int Shots { get; init; }
    [JsonProperty("outHits")] public int OutHits { get; init; }
    [JsonProperty("score")] public int Score { get; init; }
    [JsonProperty("nemesisPlayerId")] public int? NemesisPlayerId { get; init; }
}

public sealed class GameStatisticsInfoTO
{
    [JsonProperty("id")] public int Id { get; init; }
    [JsonProperty("gameName")] public string? GameName { get; init; }
    /// <summary>
    /// Filled from "startDate", as StartDate is in ArenaGameStatisticsTO, despite the different
    /// property name.
    /// </summary>
    [JsonProperty("startDate")] public long Date { get; init; }
    [JsonProperty("kills")] public int Kills { get; init; }
    [JsonProperty("deaths")] public int Deaths { get; init; }
    [JsonProperty("accuracy")] public int Accuracy { get; init; }
}

public sealed class ArenaTO
{
    [JsonProperty("id")] public int Id { get; init; }
    [JsonProperty("name")] public string? Name { get; init; }
    [JsonProperty("zipCode")] public string? ZipCode { get; init; }
}
