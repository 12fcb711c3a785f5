/*
 * Makes the game that a scripted arena runs, with teams, players, scores and settings worked out
 * from a few parameters. Make builds the teams from two parallel tables and asks Player for each
 * member, whose values fall with the place in the team. Start brings up the application for an
 * operator, puts the game into the arena and opens the menu.
 */
using System;
using System.Linq;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Vorbelkantis.UI.Gallery;

/// <summary>The game that an arena runs, for the samples of the screens that follow it.</summary>
public static class SampleLiveGame
{
    /// <summary>
    /// Sets the limit of six teams; asking for more quietly gives six.
    /// </summary>
    private static readonly ColorTypeDto[] Colors =
        [ColorTypeDto.Red, ColorTypeDto.Blue, ColorTypeDto.Green, ColorTypeDto.Yellow, ColorTypeDto.Purple, ColorTypeDto.Cyan];
    /// <summary>
    /// Matched to Colors by position, so a colour added there needs a score here, or making that
    /// team fails. These are set apart from the players' own scores and do not add up from them.
    /// </summary>
    private static readonly int[] Scores = [18500, 14200, 9900, 123450, 0, 70];

    /// <summary>
    /// Player numbers run on across teams: with eight in a team, place 2 of the second team is
    /// number 10. With zero players each team still has an empty list, to which callers may add.
    /// Whether the game has started follows from the order of the states, as Playing and all after
    /// it count as started.
    /// </summary>
    public static ActiveGameDto Make(
        GameStateDto state, int teams = 2, int playersInTeam = 8, bool hasLongNames = false, bool isSingleWinner = false) => new()
        {
            Id = "game",
            Name = hasLongNames ? "The great battle of all against all in the dark" : "Team Battle",
            State = state,
            IsGameStarted = state >= GameStateDto.Playing,
            Teams =
        [
            .. Colors.Take(teams).Select((color, index) => new TeamDto
            {
                Id = $"{color}",
                Name = hasLongNames ? $"{color} Defenders of the Northern Gate" : $"{color} Team",
                Color = color,
                MaxPlayers = 40,
                Score = Scores[index],
                Players = [.. Enumerable.Range(
                    0, playersInTeam).Select(place => Player(index * playersInTeam + place, place, playersInTeam))],
            }),
        ],
            Settings = Settings(isSingleWinner: isSingleWinner),
            Time = new GameTimeDto { ElapsedPlayingTime = 300.5 },
        };

    /// <summary>
    /// The three modes get empty settings rather than null.
    /// </summary>
    public static GameSettingsDto Settings(
        int duration = 600, int? scoreToWin = null, bool isSingleWinner = false, bool isContinuous = false) =>
        new()
        {
            Duration = duration,
            ScoreToWin = scoreToWin,
            SingleWinnerEnabled = isSingleWinner,
            EnableContinuousDurationMode = isContinuous,
            KingOfHill = new(),
            BombDefusal = new(),
            BattleRoyale = new(),
        };

    /// <summary>Shows the menu to an operator whose arena plays the game.</summary>
    public static SampleArena Start(StageDriver driver, ActiveGameDto game)
    {
        var arena = SampleGames.StartForOperator(driver);
        // Set before the menu opens, so the arena already has the game when the screen comes up.
        arena.Game = game;
        driver.Show("Admin");
        driver.Settle();
        return arena;
    }

    /// <summary>
    /// Values sink with the place, so the list is already in order of score. Of eight players, the
    /// first has 64 * 225 = 14400 points, 8 kills and accuracy 100, the last 225 points, 1 kill and
    /// 51. Deaths stop at 12 and accuracy at 3, which matters from place 14 on. Nicknames repeat
    /// after the table's end, but ids do not.
    /// </summary>
    private static JoinedPlayerDto Player(int id, int place, int players) => new()
    {
        // the pictures can not be loaded
        Profile = new VelkanArenaProfileDto
        {
            Id = id + 1,
            Nickname = SamplePlayers.Nicknames[id % SamplePlayers.Nicknames.Length],
            AvatartUrl = "http://127.0.0.1:9/1"
        },
        State = JoinedPlayerInGameStateDto.Playing,
        PlayerTypeName = id % 4 == 0 ? "Commander" : "",
        PlayerSessions =
        [
            new() { Score = (players - place) * (players - place) * 225, Kills = players - place,
                Deaths = Math.Min(place, 12), Accuracy = Math.Max(3, 100 - place * 7) },
        ],
    };
}
