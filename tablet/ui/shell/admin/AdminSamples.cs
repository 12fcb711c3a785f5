/*
 * Stages the operator's main menu for the sample gallery, once with a game in play and once
 * without. Both samples start the arena before they open the screen, because the menu reads the
 * game as it starts.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class AdminSamples
{
    [Sample("admin")]
    private static void ShowMenu(StageDriver driver)
    {
        var arena = SampleGames.StartForOperator(driver, GameStateDto.Playing);
        // Must be set before Show: the controller reads it once, on start, to show or hide the
        // manual scoring button.
        AppModel.Instance.ManualScoringEnabled = true;
        Show(driver);
        arena.Notify(new BattleCoinsBalanceAddedNotification { BattleCoinsAdded = 500 });
        driver.Settle();
    }

    [Sample("admin-without-game")]
    private static void ShowWithoutGame(StageDriver driver)
    {
        SampleGames.StartForOperator(driver);
        Show(driver);
    }

    private static void Show(StageDriver driver)
    {
        driver.Show("Admin");
        driver.Settle();
    }
}
