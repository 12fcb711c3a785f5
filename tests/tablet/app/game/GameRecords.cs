/*
 * Builds small arena records for the other tests, Game, Team and Player nesting into one another,
 * and lets Ids read the players of a game back. The fixed values are part of what tests expect:
 * the start delay of 10, the duration of 600 and level 3 all return in their numbers.
 */
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Vorbelkantis.Tests.App;

/// <summary>The smallest records that an arena may send.</summary>
internal static class GameRecords
{
    /// <summary>
    /// IsGameStarted relies on the order of GameStateDto: Playing and each value above it count as
    /// started.
    /// </summary>
    public static ActiveGameDto Game(string id, GameStateDto state, params TeamDto[] teams) => new()
    {
        Id = id,
        Name = "Last team standing",
        State = state,
        IsGameStarted = state >= GameStateDto.Playing,
        Teams = [.. teams],
        Settings = new GameSettingsDto { StartDelay = 10, Duration = 600, KingOfHill = new(), BombDefusal = new(), BattleRoyale = new() },
        Time = new GameTimeDto(),
    };

    public static TeamDto Team(string id, params JoinedPlayerDto[] players) => new() { Id = id, MaxPlayers = 2, Players = [.. players] };

    /// <summary>
    /// The one session is needed, since ActiveGameInfo refuses a player without any. A null gun
    /// means no device.
    /// </summary>
    public static JoinedPlayerDto Player(int id, int? gun = null, int score = 0) => new()
    {
        Profile = Profile(id),
        State = JoinedPlayerInGameStateDto.Ready,
        Gun = gun is { } gunId ? new DeviceDto { Id = gunId, State = DeviceStateDto.Connected } : null,
        PlayerSessions = [new PlayerSessionDto { Score = score }],
    };

    public static PlayerArenaProfileDto Profile(int id, string? nickname = null) =>
        new VelkanArenaProfileDto { Id = id, Nickname = nickname ?? $"Player {id}", Level = 3, AvatartUrl = "https://pictures/1" };

    public static PlayerInPoolDto Waiting(int id, string? nickname = null, int? gun = null) =>
        new() { Profile = Profile(id, nickname), AssignedGunId = gun };

    public static int[] Ids(this Zorvex.CorranCustomer.ActiveGameInfo game) => game.Players.Select(player => player.Id).ToArray();
}
