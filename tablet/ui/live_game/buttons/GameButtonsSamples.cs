/*
 * Shows the button panel in the gallery with made-up games. Each sample picks a state, a number of
 * teams and a number of buttons; Show deals the buttons out from one fixed list and passes the
 * game to GameActiveSamples. The numbers are chosen per sample, so changing the order of the list
 * changes which buttons the smaller samples show.
 */
using System.Linq;
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class GameButtonsSamples
{
    /// <summary>
    /// Mixes short and long titles, negative and four-digit scores, and both button types. The
    /// first four are all score buttons, so the sample with 4 has no sound.
    /// </summary>
    private static readonly ManualScoringButtonDto[] Buttons =
    [
        Score(10, "", ColorTypeDto.Blue), Score(50, "", ColorTypeDto.Blue), Score(100, "Base hit", ColorTypeDto.Green),
        Score(-20, "Penalty", ColorTypeDto.Red), Sound("Horn"), Sound("Siren"),
        Score(-5, "", ColorTypeDto.Red), Score(2500, "", ColorTypeDto.Cyan),
        Score(30, "Flag carried all the way home", ColorTypeDto.Yellow),
        Sound("Two minutes to go"), Score(1, "", ColorTypeDto.All),
    ];

    [Sample("game-buttons", SampleShapes.Portrait)]
    private static void ShowThreeTeams(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Playing, teams: 3), 6);

    [Sample("game-buttons-two-teams-paused", SampleShapes.Portrait)]
    private static void ShowTwoTeams(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Paused), 4);

    /// <summary>
    /// Six teams leave five beside the selected one, which Fit spreads over two columns.
    /// </summary>
    [Sample("game-buttons-crowded", SampleShapes.Portrait)]
    private static void ShowCrowded(StageDriver driver) =>
        Show(driver, SampleLiveGame.Make(GameStateDto.Playing, teams: 6, hasLongNames: true), 17);

    [Sample("game-buttons-single-winner", SampleShapes.Portrait)]
    private static void ShowSingleWinner(StageDriver driver) =>
        Show(driver, SampleLiveGame.Make(GameStateDto.Playing, teams: 1, isSingleWinner: true), 11);

    private static void Show(StageDriver driver, ActiveGameDto game, int buttons)
    {
        // Starts again from the top when the list runs out: 17 buttons take all 11 entries and
        // then the first 6 once more.
        game.Buttons = [.. Enumerable.Range(0, buttons).Select(static index => Buttons[index % Buttons.Length])];
        GameActiveSamples.Show(driver, game);
    }

    private static ManualScoringButtonDto Score(int score, string title, ColorTypeDto color) =>
        new() { Type = ButtonTypeDto.Score, Score = score, Title = title, Color = color, ShapeDto = ButtonShapeDto.Rectangle };

    /// <summary>
    /// The title doubles as the sound's name, and the oval shape sets these apart from the
    /// rectangular score buttons.
    /// </summary>
    private static ManualScoringButtonDto Sound(string title) =>
        new() { Type = ButtonTypeDto.Sound, Title = title, Sound = title, Color = ColorTypeDto.Purple, ShapeDto = ButtonShapeDto.Oval };
}
