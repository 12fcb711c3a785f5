/*
 * Holds a fixed catalogue of hand-scored games, built once as ready-made records. An entry
 * combines a Type call with team settings from Everybody or Teams and score rules from Scores,
 * whose buttons come from Score and Sound. Both team helpers end in TeamSettings, and Type turns
 * the numbers into pairs of a value and an enabled flag. A new game is added by writing one more
 * entry in the list.
 */
using System.Collections.Generic;
using System.Linq;
using Practice.Arena.State;

namespace Practice.Arena.Records;

/// <summary>The games that are scored by hand; they are played on the tablet alone.</summary>
public static class ManualScoring
{
    /// <summary>
    /// Counts the players per team at the start, not per game. The duel also uses it as its team
    /// size, so raising it would make that game larger.
    /// </summary>
    private const int StartingPlayers = 2;

    /// <summary>
    /// In these entries 0 switches a feature off: darts has duration 0 and so no time limit, and
    /// the relay has toWin 0 and so no winning score. ManualWin is set by a with expression, since
    /// Scores has no parameter for it. Scores may be negative, as the relay's -5 is, to take points
    /// away.
    /// </summary>
    public static IReadOnlyList<object> GameTypes { get; } =
    [
        Type("darts", "Laser Darts", "Reach 301 points", 0, Everybody(2, 8),
            Scores(toWin: 301, switchAfter: 3, Score(1, Colour.Green), Score(5, Colour.Yellow), Score(25, Colour.Red, "Bull"))),
        Type("relay", "Target Relay", "Hit the targets in turn", 300, Teams(6, [Colour.Red, Colour.Blue, Colour.Green]),
            Scores(toWin: 0, switchAfter: 0, Score(10, Colour.Green), Score(-5, Colour.Red), Sound("Horn"))),
        Type("show", "Trick Shots", "The audience decides", 120, Teams(4, [Colour.Red, Colour.Blue]),
            Scores(toWin: 0, switchAfter: 1, Score(1, Colour.Cyan)) with { ManualWin = true }),
        Type("freestyle", "Freestyle", "The audience picks its favourites", 180, Everybody(4, 12),
            Scores(toWin: 0, switchAfter: 0, Score(1, Colour.Green), Sound("Applause")) with { ManualWin = true }),
        Type("duel", "Doubles Duel", "Two against two, nobody comes or goes", 240,
            Teams(StartingPlayers, [Colour.Yellow, Colour.Purple], isFixed: true),
            Scores(toWin: 21, switchAfter: 0, Score(1, Colour.Green), Score(3, Colour.Yellow))),
        Type("pentathlon", "Pentathlon", "Five teams at five targets", 600,
            Teams(4, [Colour.Red, Colour.Blue, Colour.Yellow, Colour.Green, Colour.Purple]),
            Scores(toWin: 100, switchAfter: 5, Score(2, Colour.Cyan), Score(5, Colour.Green), Score(10, Colour.Yellow))),
        Type("tournament", "Grand Tournament", "Six teams, every target in the hall", 900,
            Teams(8, [Colour.Red, Colour.Blue, Colour.Yellow, Colour.Green, Colour.Purple, Colour.Cyan]),
            Scores(toWin: 0, switchAfter: 0,
                Score(1, Colour.Cyan), Score(2, Colour.Cyan), Score(5, Colour.Blue), Score(10, Colour.Blue),
                Score(20, Colour.Green), Score(50, Colour.Green, "Bull"), Score(100, Colour.Yellow, "Golden target"),
                Score(-1, Colour.Red) with { Sound = "" }, Score(-10, Colour.Red, "Foul") with { Sound = "foul" },
                Sound("Horn"), Sound("Whistle"), Sound("Applause"))),
    ];

    /// <summary>
    /// The flags follow from the numbers: darts, with 301 to win and a switch after 3, gets both
    /// ScoreToWinEnabled and AutoSwitchEnabled, while its duration of 0 leaves GameDurationEnabled
    /// false.
    /// </summary>
    private static object Type(string id, string name, string objective, int duration, object teams, ScoreRules scores) => new
    {
        Id = id,
        Name = name,
        Objective = objective,
        Description = $"{name}: {objective}",
        GameDurationEnabled = duration > 0,
        GameDuration = duration,
        TeamSettingsDto = teams,
        ScoreSettings = new
        {
            ManualWinEnabled = scores.ManualWin,
            ScoreToWinEnabled = scores.ToWin > 0,
            ScoreToWin = scores.ToWin,
            AutoSwitchEnabled = scores.SwitchAfter > 0,
            AutoSwitchAmount = scores.SwitchAfter,
            AdminEditScoreEnabled = true,
            Buttons = scores.Buttons.Select(GameRecords.Button),
        },
    };

    /// <summary>
    /// The empty team list is what marks the game as free for all in TeamSettings.
    /// </summary>
    private static object Everybody(int starting, int most) => TeamSettings(starting, most, [], isFixed: false);

    /// <summary>
    /// Counts are multiplied by the number of colours: the relay has three teams of up to 6, so it
    /// starts with 6 players and holds 18. The duel has two teams of 2, which makes both counts 4,
    /// in keeping with its fixed line-up. Teams are named after their colours.
    /// </summary>
    private static object Teams(int size, Colour[] colours, bool isFixed = false) => TeamSettings(
        colours.Length * StartingPlayers, colours.Length * size,
        [.. colours.Select(colour => new TeamPlan($"{colour}", colour, size))], isFixed);

    /// <summary>
    /// A fixed line-up turns off adding and removing players as well as VelkanEnabled, all from the
    /// one flag.
    /// </summary>
    private static object TeamSettings(int starting, int most, TeamPlan[] teams, bool isFixed) => new
    {
        FreeForForAllEnabled = teams.Length == 0,
        StartingPlayersCount = starting,
        MaxPlayersCount = most,
        VelkanEnabled = !isFixed,
        AddPLayerEnabled = !isFixed,
        RemovePlayerEnabled = !isFixed,
        Teams = teams.Select(team => new { team.Name, Color = team.Colour, StartingPlayers, team.MaxPlayers }),
    };

    private static ScoreRules Scores(int toWin, int switchAfter, params ScoreButton[] buttons) => new(toWin, switchAfter, buttons);

    /// <summary>
    /// Buttons play "point" unless an entry replaces the sound using with, as the foul in the
    /// tournament does.
    /// </summary>
    private static ScoreButton Score(int score, Colour colour, string title = "") =>
        new(ButtonKind.Score, score, title, ButtonShape.Oval, colour, "point");

    /// <summary>
    /// The title doubles as the name of the sound in lower case, so "Horn" plays "horn" and
    /// retitling a button changes its sound. The score is 0, so the button carries no points.
    /// </summary>
    private static ScoreButton Sound(string title) =>
        new(ButtonKind.Sound, 0, title, ButtonShape.Rectangle, Colour.Purple, title.ToLowerInvariant());

    /// <summary>
    /// Keeps the raw numbers until Type derives the flags from them.
    /// </summary>
    private sealed record ScoreRules(int ToWin, int SwitchAfter, ScoreButton[] Buttons, bool ManualWin = false);
}
