/*
 * Ties the buttons, tabs and rows of the deck screen to the model while the operator edits. Edits
 * from the player pop-up go into the model; its change notice leads to OnObjectChanged, which
 * redraws the list and enables Apply and Cancel by whether Result holds pending changes. Apply,
 * Cancel, Bulk and Add More each switch to another state. A model that misses news is loaded anew
 * by way of OnDeckUsersSceneInitState, on the same deck.
 */
using System.Linq;
using Zorvex.CorranCustomer.UI.OnDeckUsers.Components;
using Zorvex.CorranCustomer.UI.PopUps.AdminUserStats;
using Zorvex.CorranCustomer.UI.PopUps.AssignGun;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator looks through the decks and edits them.</summary>
public sealed class OnDeckUsersSceneReadyState() : OnDeckUsersSceneState(
    isActiveBack: true, isActiveCancel: true, isActiveBulk: true, isActiveApply: true)
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        MainSubview.EnableTopControls(true);
        Listen(MainSubview.BtnCancel.Clicked, OnBtnCancelClick);
        Listen(MainSubview.BtnBulk.Clicked, OnBtnBulkClick);
        Listen(MainSubview.BtnApply.Clicked, OnBtnApplyClick);
        Listen(MainSubview.BtnAddMore.Clicked, OnAddMoreClick);
        Listen(MainSubview.BtnAssignGun.Clicked, OnAssignGunClick);
        Listen(Controller.PlayerClicked, OnPlayerClicked);
        foreach (var (deck, tab) in MainSubview.OnDeckTabsMap) Listen(tab.Clicked, () => Model.OnDeckFilterType = deck);
        Listen(Model.OnDeckChanged, OnOnDeckTabChanged);
        Controller.StateMachine.Execute<OnDeckFilterUsersCommand>();
        // Comes last because it calls OnObjectChanged at once, and that may already switch to the
        // init state when the model is out of date.
        FollowModel();
    }

    protected override void OnPlayerViewCreated(OnDeckPlayerListItem item, PlayerProxy player)
    {
        player.IsSelected = null;
        item.CanExpand = true;
    }

    protected override void OnObjectChanged()
    {
        base.OnObjectChanged();
        var hasChanges = !Model.Result.IsEmpty;
        MainSubview.BtnApply.MakeInteractable(hasChanges);
        MainSubview.BtnCancel.MakeInteractable(hasChanges);
        ReloadIfOutdated();
    }

    private void OnBtnCancelClick()
    {
        // Cleared first, since the init state repeats on the new model what Result still holds. No
        // deck is passed on, so the list comes back at OnDeck1.
        Model.Result.Clear();
        Controller.StateMachine.ApplyState<OnDeckUsersSceneInitState>();
    }

    private void OnBtnBulkClick() => Controller.StateMachine.ApplyState<OnDeckUsersSceneBulkState>();

    private void OnBtnApplyClick() => Controller.StateMachine.ApplyState<OnDeckUsersSceneApplyState>();

    private void OnAddMoreClick() => Controller.StateMachine.ApplyState<OnDeckUsersSceneAddPlayersInitState>();

    private void OnOnDeckTabChanged()
    {
        OnObjectChanged();
        MainSubview.ScrollToTop();
    }

    private void OnAssignGunClick()
    {
        // One listed player who is no newcomer is enough: two newcomers and one other give true,
        // an empty list gives false.
        var listed = Model.DeckToFilteredPlayers.Values.SelectMany(static deck => deck);
        Lifetime.AssignGuns(Model.OnDeckFilterType, hasAppliedPlayers: listed.Any(player => !Model.Result.IsNewcomer(player.Id)));
    }

    private void OnPlayerClicked(PlayerProxyWithUpsells proxy)
    {
        var details = Open<AdminUserStatsPopUpController>(null, new AdminUserStatsPopUpController.Parameters(
            proxy, [.. Model.Result.PlayersGunAssignment.Values], Model.UnassignedGunIds, !Model.Result.IsNewcomer(proxy.Id)));
        Listen(details.OnDeckTabSelected, Model.AddPlayerToPool);
        Listen(details.OnUpsellPackageChanged, Model.ChangeUpsellAssignment);
        Listen(details.OnAssignGunChanged, Model.ChangeGunAssignment);
    }
}
