using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;

namespace Zorvex.CorranCustomer.UI.PopUps.AssignGun;

/// <summary>What the Assign gun button of a list of players does.</summary>
public static class DeckGuns
{
    private static readonly ConfirmPopUpController.Params NoPlayers =
        new("Message", "There is no players in On Deck, please add them and press Apply button first.", "Ok", null);

    /// <param name="lifetime">Closes what is opened when it ends.</param>
    /// <param name="deck">Gets the guns.</param>
    /// <param name="hasAppliedPlayers">The arena has guns only for players whom it knows to be there.</param>
    public static void AssignGuns(this Lifetime lifetime, OnDeckUsersFilterType deck, bool hasAppliedPlayers)
    {
        if (hasAppliedPlayers) lifetime.Open<AssignGunPopUpController>(null, new AssignGunPopUpController.Params(deck));
        else lifetime.Open<ConfirmPopUpController>(null, NoPlayers);
    }
}
