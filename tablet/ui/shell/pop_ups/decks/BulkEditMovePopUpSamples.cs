/*
 * Opens the move dialog over the gallery with decks 1, 3 and 4 on offer; the controller hides the
 * buttons of other decks.
 */
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.BulkEditMove;

internal static class BulkEditMovePopUpSamples
{
    [Sample("pop-up-move-to-deck")]
    private static void Show(StageDriver driver)
    {
        driver.Show("Gallery");
        UIManager.OpenPopUp<BulkEditMovePopUpController>(new BulkEditMovePopUpController.Params(
            OnDeckUsersFilterType.OnDeck1, OnDeckUsersFilterType.OnDeck3, OnDeckUsersFilterType.OnDeck4));
        driver.Settle();
    }
}
