/*
 * Gallery samples of the starting screen, each of which makes a live game in one state and with
 * its own team sizes and has Show start it.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class GameStartingSamples
{
    [Sample("game-starting", SampleShapes.Portrait)]
    private static void ShowWaiting(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Setup));

    [Sample("game-starting-ready", SampleShapes.Portrait)]
    private static void ShowReady(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Ready, teams: 3, playersInTeam: 20));

    /// <summary>
    /// Six teams of 12 make 72 long names, the widest and fullest roster of these samples.
    /// </summary>
    [Sample("game-starting-crowded", SampleShapes.Portrait)]
    private static void ShowCrowded(StageDriver driver) =>
        Show(driver, SampleLiveGame.Make(GameStateDto.Starting, teams: 6, playersInTeam: 12, hasLongNames: true));

    [Sample("game-starting-one-team", SampleShapes.Portrait)]
    private static void ShowOneTeam(StageDriver driver) =>
        Show(driver, SampleLiveGame.Make(GameStateDto.Setup, teams: 1, playersInTeam: 60));

    /// <summary>
    /// The game is started before the tap, because the way to the screen leads through the list of
    /// active games.
    /// </summary>
    private static void Show(StageDriver driver, ActiveGameDto game)
    {
        SampleLiveGame.Start(driver, game);
        driver.Tap("Manage active games");
        driver.Settle();
    }
}
