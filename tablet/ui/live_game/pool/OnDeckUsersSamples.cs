/*
 * Sets up sample scenes of the pool screen and drives them to the state to be shown. Show starts a
 * sample game, equips and fills the pool and then loads the screen through Load; the offline
 * sample skips the roster and starts with a disconnected link. Some samples go on to tap and type
 * as an operator would.
 */
using System.Linq;
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer.UI.OnDeckUsers.Components;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The pool screen in its main states.</summary>
internal static class OnDeckUsersSamples
{
    [Sample("on-deck", SampleShapes.Portrait)]
    private static void Deck(StageDriver driver) => Show(driver, players: 24);

    [Sample("on-deck-bulk-edit", SampleShapes.Portrait)]
    private static void Selecting(StageDriver driver)
    {
        Show(driver, players: 24);
        driver.Tap("Bulk edit");
        // The rows are looked up and tapped only after the screen has settled in its bulk edit
        // mode.
        driver.Settle();
        // Picks rows by player id and not by position, so the selection does not depend on the
        // sorting.
        foreach (var row in driver.Stage.FindAll<OnDeckPlayerListItem>().Where(static row => row.Model!.Id is 2 or 3 or 8))
            driver.Tap(row.playerListItem.goToggleSelect);
        driver.Settle();
    }

    [Sample("on-deck-searched", SampleShapes.Portrait)]
    private static void Searched(StageDriver driver)
    {
        Show(driver, players: 48);
        driver.Tap("Search");
        driver.Type("wolf|moon");
        driver.Settle();
    }

    [Sample("on-deck-empty", SampleShapes.Portrait)]
    private static void Empty(StageDriver driver) => Show(driver, players: 0);

    [Sample("on-deck-offline", SampleShapes.Portrait)]
    private static void Offline(StageDriver driver)
    {
        SampleGames.StartForOperator(driver, link: CorranClientState.Disconnected);
        Load(driver);
    }

    private static void Show(StageDriver driver, int players)
    {
        var arena = SampleGames.StartForOperator(driver);
        SampleRoster.Equip(arena, players);
        // Spreads each 24 players as 14, 6 and 4: indexes 0 to 13 give 1, 14 to 19 give 2, 20 to
        // 23 give 3. Index 30 counts as 6 and gives 1, so 48 players make 28, 12 and 8. With 0
        // players the range is empty and the pool stays so.
        SampleRoster.FillPool(arena, Enumerable.Range(0, players), static index => index % 24 < 14 ? 1 : index % 24 < 20 ? 2 : 3);
        Load(driver);
    }

    /// <summary>
    /// The game must have been started before this. The menu is shown and settled first, because
    /// the pool screen relies on what it loads.
    /// </summary>
    private static void Load(StageDriver driver)
    {
        // the menu loads what the arena offers
        driver.Show("Admin");
        driver.Settle();
        UIManager.Load(typeof(OnDeckUsersSceneController));
        driver.Seconds(0.5);
    }
}
