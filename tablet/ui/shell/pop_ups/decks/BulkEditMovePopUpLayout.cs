/*
 * Builds the move dialog with a button for each entry of OnDeckMap; the controller hides those
 * that were not offered.
 */
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.BulkEditMove;

internal static class BulkEditMovePopUpLayout
{
    [Template("PopUps/BulkEditMove/BulkEditMovePopUp")]
    private static SceneObject BulkEditMovePopUp()
    {
        var popUp = new BulkEditMovePopUpController();
        // The id is the deck's enum value, which the controller casts back.
        var decks = OnDeckExtensions.OnDeckMap.Select(static deck => Secondary(Icon.Deck, deck.Key).Large().WithId((int)deck.Value));
        // The query is run once into MoveToDeckButtons, so grid and controller hold the same
        // buttons.
        return PopUp(DialogWith(
            Grid(2, Space.M, [.. popUp.MoveToDeckButtons = [.. decks]]),
            Title("Move to"),
            Body("Choose a deck for the selected players."),
            popUp.CloseButton = Quiet("Cancel"))).With(popUp);
    }
}
