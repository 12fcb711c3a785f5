/*
 * Stages the pre-game screen for the gallery in five situations. Four go through Show, which makes
 * a ready game with the wanted teams, duration and score to win; the fifth begins with a game in
 * play and takes it away.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class PregameScreenSamples
{
    [Sample("pre-game", SampleShapes.Landscape)]
    private static void ShowTwoTeams(StageDriver driver) => Show(driver, teams: 2, duration: 600, scoreToWin: 2500);

    /// <summary>
    /// A duration of 0 is shown as UNLIMITED, and without a score to win its plate is hidden. Four
    /// teams need the narrow banners.
    /// </summary>
    [Sample("pre-game-four-teams", SampleShapes.Landscape)]
    private static void ShowFourTeams(StageDriver driver) => Show(driver, teams: 4, duration: 0, scoreToWin: null);

    [Sample("pre-game-long-names", SampleShapes.Landscape)]
    private static void ShowLongNames(StageDriver driver) => Show(driver, teams: 2, duration: 600, scoreToWin: null, hasLongNames: true);

    /// <summary>
    /// The fullest case: a banner for each of the six team colours, long names, three times the
    /// rules, and 3725 seconds, which is 1 hour, 2 minutes and 5 seconds.
    /// </summary>
    [Sample("pre-game-crowded", SampleShapes.Landscape)]
    private static void ShowSixTeams(StageDriver driver) => Show(driver, teams: 6, duration: 3725, scoreToWin: 100000, hasLongNames: true);

    [Sample("pre-game-no-game", SampleShapes.Landscape)]
    private static void ShowNoGame(StageDriver driver)
    {
        var arena = ScoreboardSamples.Show(driver, ScoreboardType.TotalTeamScore, SampleLiveGame.Make(GameStateDto.Playing));
        arena.GoTo(CorranClientState.Connecting);
        driver.Settle();
        // Taken away before the link is back, so that the connected state is entered without a
        // game.
        arena.Game = null;
        arena.GoTo(CorranClientState.Connected);
        driver.Seconds(1.5);
    }

    private static void Show(StageDriver driver, int teams, int duration, int? scoreToWin, bool hasLongNames = false)
    {
        const string rules = "Take the other team's flag and carry it to your own base. Keep yours at home, whatever it costs.";
        var game = SampleLiveGame.Make(GameStateDto.Ready, teams, hasLongNames: hasLongNames);
        // Objective and settings are set before the game is handed over, because the screen reads
        // them when it opens and then only when the game changes.
        game.Objective = hasLongNames ? $"{rules} {rules} {rules}" : rules;
        game.Settings = SampleLiveGame.Settings(duration, scoreToWin);
        ScoreboardSamples.Show(driver, ScoreboardType.TotalTeamScore, game);
        // until the squares are lit
        driver.Seconds(1.5);
    }
}
