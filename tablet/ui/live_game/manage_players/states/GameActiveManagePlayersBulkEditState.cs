/*
 * Lets a BulkEdit object run the selection on one deck, and gives it callbacks into the players'
 * model for moving, giving packages and deleting. The base state supplies the ticks and the hint.
 * What is changed here stays pending in the model until the operator applies it.
 */
using System.Collections.Generic;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator selects players of a deck, and deletes or moves them or gives them a package in one go.</summary>
public sealed class GameActiveManagePlayersBulkEditState() : GameActiveManagePlayersSelectingState("Select the players to edit")
{
    private BulkEdit _edit = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Rows is asked anew at each call, but the deck is read once; that holds because the deck
        // dropdown is disabled in this state.
        _edit = new BulkEdit(Lifetime)
        {
            Rows = GetSelectedPlayers,
            ShownDeck = Users.OnDeckFilterType,
            ChangeTogether = Users.ChangeTogether,
            Move = Users.AddPlayerToPool,
            GivePackage = (player, packageId) => Users.ChangeUpsellAssignment(player, packageId),
            Delete = Users.RemovePlayerFromPool,
            Done = GoToReady,
        };
        _edit.OfferActions(Panel.BtnAction, Panel.BtnUpsells, Panel.BtnDelete);
        Listen(Players, _edit.UpdateButtonsState);
        Panel.ShowAction(Icon.Move, "Move to");
        Panel.BtnUpsells.Host.Active = Panel.BtnDelete.Host.Active = true;
        RestoreAtEnd(() => Panel.BtnUpsells.Host.Active = Panel.BtnDelete.Host.Active = false);
    }

    protected override bool CanBeSelected(PlayerProxy player) => player.IsOnDeckFilter() && player.WaitsOn(Users.OnDeckFilterType);

    protected override void OnPlayerChoosed(PlayerProxyWithUpsells player) => _edit.Flip(player);

    /// <summary>
    /// Left empty so that the player's pop-up does not open during a selection.
    /// </summary>
    protected override void OnPlayerEdit(PlayerProxyWithUpsells player) { }

    // the bulk edit listens to the button itself
    protected override void OnBtnActionClicked() { }

    /// <summary>
    /// SelectedPlayers is a lazy query that depends on each player's deck and tick. The copy fixes
    /// the selection, so that moving one player does not alter the list being walked through.
    /// </summary>
    private List<PlayerProxyWithUpsells> GetSelectedPlayers() => [.. SelectedPlayers];
}
