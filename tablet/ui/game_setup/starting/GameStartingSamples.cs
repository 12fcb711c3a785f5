using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class GameStartingSamples
{
    [Sample("game-starting", SampleShapes.Portrait)]
    private static void ShowWaiting(StageDriver driver) => Show(driver, GameStateDto.Setup);

    [Sample("game-starting-ready", SampleShapes.Portrait)]
    private static void ShowReady(StageDriver driver) => Show(driver, GameStateDto.Ready);

    private static void Show(StageDriver driver, GameStateDto state)
    {
        SampleGames.StartForOperator(driver, state);
        driver.Show("Admin");
        driver.Settle();
        driver.Tap("Manage active games");
        driver.Settle();
    }
}
