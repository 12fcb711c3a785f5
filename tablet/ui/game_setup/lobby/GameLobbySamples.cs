using Engine;
using Vorbelkantis.UI.Gallery;

namespace Zorvex.CorranCustomer.UI;

internal static class GameLobbySamples
{
    [Sample("game-lobby", SampleShapes.Portrait)]
    private static void ShowGame(StageDriver driver) => Show(driver, "Game");

    [Sample("game-lobby-players", SampleShapes.Portrait)]
    private static void ShowPlayers(StageDriver driver) => Show(driver, "Players");

    [Sample("game-lobby-guns", SampleShapes.Portrait)]
    private static void ShowGuns(StageDriver driver) => Show(driver, "Guns");

    private static void Show(StageDriver driver, string panel)
    {
        SampleGames.StartForOperator(driver);
        GameCreationSamples.Show(driver);
        driver.Tap("Create");
        driver.Settle();
        driver.Tap(panel);
    }
}
