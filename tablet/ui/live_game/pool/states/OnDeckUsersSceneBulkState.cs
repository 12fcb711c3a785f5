/*
 * Connects a BulkEdit to the model and the page's buttons: pressing a row's box flips its
 * selection, and move, package and delete run through the model's methods. Finishing or cancelling
 * leads back to the ready state.
 */
using Zorvex.CorranCustomer.UI.OnDeckUsers.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator selects players of the deck on show, to move or delete them or give them a package.</summary>
public sealed class OnDeckUsersSceneBulkState() : OnDeckUsersSceneState(
    isActiveCancel: true, isActiveMove: true, isActiveDelete: true, isActiveUpsells: true)
{
    private BulkEdit _bulk = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Rows is a function, so a search made during the selection is taken into account;
        // ShownDeck is read once, on entry.
        _bulk = new BulkEdit(Lifetime)
        {
            Rows = () => Model.CurrentOnDeckPlayers,
            ShownDeck = Model.OnDeckFilterType,
            ChangeTogether = Model.ChangeTogether,
            Move = Model.AddPlayerToPool,
            GivePackage = (player, packageId) => Model.ChangeUpsellAssignment(player, packageId),
            Delete = Model.RemovePlayerFromPool,
            Done = Leave,
        };
        _bulk.OfferActions(MainSubview.BtnMove, MainSubview.BtnUpsells, MainSubview.BtnDelete);
        _bulk.OfferSelectAll(MainSubview.GoSelectAllListItem, MainSubview.TitleListItem.Host);
        Listen(Controller.PlayerChoosed, _bulk.Flip);
        BulkEdit.OfferCancel(Lifetime, MainSubview.BtnCancel, Leave);
        // This and the filter command come after _bulk is set, because a change of the model leads
        // to OnObjectChanged, which uses it.
        FollowModel();
        Controller.StateMachine.Execute<OnDeckFilterUsersCommand>();
    }

    protected override void OnPlayerViewCreated(OnDeckPlayerListItem item, PlayerProxy player)
    {
        base.OnPlayerViewCreated(item, player);
        BulkEdit.MakeSelectable(player);
    }

    protected override void OnObjectChanged()
    {
        base.OnObjectChanged();
        // A change may alter which rows are listed, so the buttons are checked again.
        _bulk.UpdateButtonsState();
        ReloadIfOutdated();
    }

    private void Leave() => Controller.StateMachine.ApplyState<OnDeckUsersSceneReadyState>();
}
