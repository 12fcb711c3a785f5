using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.BulkEditMove;

internal static class BulkEditMovePopUpLayout
{
    [Template("PopUps/BulkEditMove/BulkEditMovePopUp")]
    private static SceneObject BulkEditMovePopUp()
    {
        var decks = OnDeckExtensions.OnDeckMap.Select(deck => Secondary(Icon.Deck, deck.Key).Large().WithId((int)deck.Value)).ToArray();
        var cancel = Quiet("Cancel");
        return PopUp<BulkEditMovePopUpController>(c => (c.MoveToDeckButtons, c.CloseButton) = (decks, cancel),
            DialogWith(Grid(2, Space.M, [.. decks.Select(deck => deck.Host)]), Title("Move to"), Body("Choose a deck for the selected players."), cancel));
    }
}
