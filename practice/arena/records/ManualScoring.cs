using System.Collections.Generic;
using System.Linq;
using Practice.Arena.State;

namespace Practice.Arena.Records;

/// <summary>The games that are scored by hand; they are played on the tablet alone.</summary>
public static class ManualScoring
{
    public static IReadOnlyList<object> GameTypes { get; } =
    [
        Type("darts", "Laser Darts", "Reach 301 points", 0, Everybody(2, 8),
            Scores(toWin: 301, switchAfter: 3, Score(1, Colour.Green), Score(5, Colour.Yellow), Score(25, Colour.Red, "Bull"))),
        Type("relay", "Target Relay", "Hit the targets in turn", 300,
            Teams([new("Red", Colour.Red, 6), new("Blue", Colour.Blue, 6), new("Green", Colour.Green, 6)]),
            Scores(toWin: 0, switchAfter: 0, Score(10, Colour.Green), Score(-5, Colour.Red), Sound("Horn"))),
        Type("show", "Trick Shots", "The audience decides", 120, Teams([new("Red", Colour.Red, 4), new("Blue", Colour.Blue, 4)]),
            Scores(toWin: 0, switchAfter: 1, Score(1, Colour.Cyan)), manualWin: true),
    ];

    private static object Type(string id, string name, string objective, int duration, object teams, ScoreRules scores, bool manualWin = false) => new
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
            ManualWinEnabled = manualWin,
            ScoreToWinEnabled = scores.ToWin > 0,
            ScoreToWin = scores.ToWin,
            AutoSwitchEnabled = scores.SwitchAfter > 0,
            AutoSwitchAmount = scores.SwitchAfter,
            AdminEditScoreEnabled = true,
            Buttons = scores.Buttons.Select(GameRecords.Button),
        },
    };

    private static object Everybody(int starting, int most) => TeamSettings(true, starting, most, []);

    private static object Teams(TeamPlan[] teams) => TeamSettings(false, teams.Length * 2, teams.Sum(team => team.MaxPlayers), teams);

    private static object TeamSettings(bool freeForAll, int starting, int most, TeamPlan[] teams) => new
    {
        FreeForForAllEnabled = freeForAll,
        StartingPlayersCount = starting,
        MaxPlayersCount = most,
        VelkanEnabled = true,
        AddPLayerEnabled = true,
        RemovePlayerEnabled = true,
        Teams = teams.Select(team => new { team.Name, Color = team.Colour, StartingPlayers = 2, MaxPlayers = team.MaxPlayers }),
    };

    private static ScoreRules Scores(int toWin, int switchAfter, params ScoreButton[] buttons) => new(toWin, switchAfter, buttons);

    private static ScoreButton Score(int score, Colour colour, string title = "") =>
        new(ButtonKind.Score, score, title, ButtonShape.Oval, colour, "point");

    private static ScoreButton Sound(string title) =>
        new(ButtonKind.Sound, 0, title, ButtonShape.Rectangle, Colour.Purple, "horn");

    private sealed record ScoreRules(int ToWin, int SwitchAfter, ScoreButton[] Buttons);
}
