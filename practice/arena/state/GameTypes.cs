/*
 * Holds the fixed catalogue of games with the teams, buttons and lobby values that each begins
 * with. Static initializers run in textual order, so the shared teams, buttons and unarmed lobby
 * have to stand above All, which would otherwise pick up null. Categories repeats the ids of All
 * as plain strings, so a changed id has to be changed in both. The flags of a type steer other
 * classes: DecidedByHand makes Games.End wait in ManualEnd for a verdict, and Continuous makes
 * Participation.Launch set a finish for each player.
 */
using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>A kind of game that the arena offers. A duration of 0 is unlimited.</summary>
public sealed record GameType(string Id, string Name, string Objective, int Duration, IReadOnlyList<TeamPlan> Teams)
{
    /// <summary>Everybody plays for himself and for his own time, and may begin at any moment.</summary>
    public bool Continuous { get; init; }

    public bool SingleWinner { get; init; }
    public bool BattleRoyale { get; init; }

    /// <summary>The operator says who has won.</summary>
    public bool DecidedByHand { get; init; }

    public bool AllowsUpsells { get; init; } = true;
    /// <summary>
    /// A value above 0 is enough to make the type a mission, as king-of-the-hill is with its 5.
    /// </summary>
    public int PointsPerPing { get; init; }
    public bool BombDefusal { get; init; }

    /// <summary>Some of its boxes play other roles than the usual ones.</summary>
    public bool IsMission => BattleRoyale || BombDefusal || PointsPerPing > 0;

    /// <summary>With buttons nothing else scores.</summary>
    public IReadOnlyList<ScoreButton> Buttons { get; init; } = [];
    /// <summary>
    /// A running game does not read this lobby but the one in GameSettings, which is passed on its
    /// own and may hold other choices.
    /// </summary>
    public LobbySettings Lobby { get; init; } = new();
}

/// <summary>
/// Holds no players or scores, so games and types can share one plan; the players of a game are
/// kept in its Team objects.
/// </summary>
public sealed record TeamPlan(string Name, Colour Colour, int MaxPlayers, bool Hidden = false);

/// <summary>
/// Score is signed: the usual foul carries -10, and the entries of kind Sound carry 0.
/// </summary>
public sealed record ScoreButton(ButtonKind Kind, int Score, string Title, ButtonShape Shape, Colour Colour, string Sound);

/// <summary>
/// Names its games by id and not by object, so who needs the types has to look them up, and
/// GameTypes.Find gives null for an id that is not in All.
/// </summary>
public sealed record GameCategory(string Id, string Name, CategoryKind Kind, IReadOnlyList<string> GameTypeIds);

/// <summary>The games on offer.</summary>
public static class GameTypes
{
    /// <summary>
    /// Several types hold this same array, so a change to a name, colour or limit here reaches each
    /// of them.
    /// </summary>
    private static readonly TeamPlan[] RedAndBlue = [new("Red", Colour.Red, 12), new("Blue", Colour.Blue, 12)];

    /// <summary>
    /// The button-trio type spreads these into its own list, so a button added here appears there
    /// too, ahead of its three extra ones.
    /// </summary>
    private static readonly ScoreButton[] UsualButtons =
    [
        new(ButtonKind.Score, 10, "", ButtonShape.Oval, Colour.Green, "point"),
        new(ButtonKind.Score, 50, "Flag", ButtonShape.Rectangle, Colour.Yellow, "flag"),
        new(ButtonKind.Score, -10, "Foul", ButtonShape.Rectangle, Colour.Red, "foul"),
        new(ButtonKind.Sound, 0, "Horn", ButtonShape.Oval, Colour.Purple, "horn"),
    ];

    /// <summary>
    /// A base for copies: free-for-all overrides the score, the primary and the melee weapon and
    /// takes its other values from here, while talent-show uses the record unchanged.
    /// </summary>
    private static readonly LobbySettings Unarmed = new()
    {
        PrimaryWeaponTypeId = "",
        SecondaryWeaponTypeId = "",
        MeleeWeaponTypeId = "",
        AbilityLeftButtonWeaponTypeId = "",
        AbilityRightButtonWeaponTypeId = "",
        AvailableWeaponTypeIds = [],
    };

    /// <summary>
    /// Durations are in seconds, so 600 is ten minutes. A lobby made with new() keeps the
    /// LobbySettings default for whatever it leaves out: last-squad sets 3 lives and 50 armor and
    /// still has a MaxHealth of 100.
    /// </summary>
    public static IReadOnlyList<GameType> All { get; } =
    [
        new("team-battle", "Team Battle", "Score more than the other team", 600, RedAndBlue),
        new("first-to-300", "First to 300", "Reach 300 points", 900, RedAndBlue)
        {
            Lobby = new() { ScoreToWinEnabled = true, ScoreToWin = 300, PrimaryWeaponTypeId = "gun-5", AvailableWeaponTypeIds = ["gun-9"] },
        },
        new("four-corners", "Four Corners", "Hold your corner", 480,
        [
            new("Red", Colour.Red, 8), new("Blue", Colour.Blue, 8), new("Yellow", Colour.Yellow, 8), new("Green", Colour.Green, 8),
            new("Referees", Colour.Purple, 2, Hidden: true),
        ])
        {
            Lobby = new() { MeleeWeaponTypeId = "melee-2", AbilityModeButtonWeaponTypeId = "ability-6" },
        },
        new("free-for-all", "Free for All", "Everybody for himself", 300, [new("Everybody", Colour.Purple, 40)])
        {
            SingleWinner = true,
            Lobby = Unarmed with { ScoreToWin = 100, PrimaryWeaponTypeId = "gun-8", MeleeWeaponTypeId = "melee-3" },
        },
        new("last-squad", "Last Squad Standing", "Be the last with lives", 0,
            [new("Red", Colour.Red, 6), new("Blue", Colour.Blue, 6), new("Cyan", Colour.Cyan, 6)])
        {
            BattleRoyale = true,
            Lobby = new() { Lives = 3, StartingArmor = 50, PrimaryWeaponTypeId = "gun-11", AbilityLeftButtonWeaponTypeId = "ability-2" },
        },
        new("king-of-the-hill", "King of the Hill", "Hold the hill", 600, RedAndBlue) { PointsPerPing = 5 },
        new("bomb-squad", "Bomb Squad", "Plant the bomb or defuse it", 420, RedAndBlue) { BombDefusal = true },
        new("open-range", "Open Range", "Come and go as you like", 180, [new("Range", Colour.Yellow, 40)])
        {
            Continuous = true,
            SingleWinner = true,
            AllowsUpsells = false,
            Lobby = new() { ScoreToWin = 100 },
        },
        new("referee-decides", "Referee Decides", "Impress the referee", 300, RedAndBlue) { DecidedByHand = true },
        new("talent-show", "Talent Show", "Impress the referee alone", 300, [new("Stage", Colour.Cyan, 20)])
        {
            DecidedByHand = true,
            SingleWinner = true,
            Lobby = Unarmed,
        },
        new("button-battle", "Button Battle", "The operator counts", 300, RedAndBlue) { Buttons = UsualButtons },
        new("button-trio", "Button Trio", "The operator counts for three", 300,
            [new("Red", Colour.Red, 8), new("Blue", Colour.Blue, 8), new("Green", Colour.Green, 8)])
        {
            Buttons =
            [
                .. UsualButtons,
                new(ButtonKind.Score, 1, "", ButtonShape.Oval, Colour.Cyan, ""),
                new(ButtonKind.Score, 100, "Base captured", ButtonShape.Rectangle, Colour.Blue, "fanfare"),
                new(ButtonKind.Sound, 0, "Whistle", ButtonShape.Rectangle, Colour.Cyan, "whistle"),
            ],
        },
        new("button-solo", "Button Solo", "The operator counts for one", 300, [new("Everybody", Colour.Purple, 40)])
        {
            SingleWinner = true,
            Buttons = UsualButtons,
        },
        new("button-verdict", "Button Verdict", "The operator counts, the referee decides", 300, RedAndBlue)
        {
            DecidedByHand = true,
            Buttons = UsualButtons,
        },
    ];

    /// <summary>
    /// The lists divide the 14 types of All into 4, 3 and 7 without overlap, so a new type needs an
    /// entry here as well to belong to a category. The missions are the three types whose IsMission
    /// is true.
    /// </summary>
    public static IReadOnlyList<GameCategory> Categories { get; } =
    [
        new("classics", "Classics", CategoryKind.Custom, ["team-battle", "first-to-300", "four-corners", "free-for-all"]),
        new("missions", "Missions", CategoryKind.Premium, ["last-squad", "king-of-the-hill", "bomb-squad"]),
        new("events", "Events", CategoryKind.Custom,
            ["open-range", "referee-decides", "talent-show", "button-battle", "button-trio", "button-solo", "button-verdict"]),
    ];

    /// <summary>
    /// The comparison is exact, case included, and the first match wins, so ids in All have to be
    /// unique. A null or unknown id gives null.
    /// </summary>
    public static GameType? Find(string? id) => All.FirstOrDefault(type => type.Id == id);
}
