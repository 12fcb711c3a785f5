/*
 * Draws the player list and turns input on the panel into changes of the model. The state is both
 * the list's controller and an observer: a change in Users or Players invalidates the list, which
 * then asks back for its row count and rows. The chosen tab sets the filter and a strategy, and
 * ApplySort hands search text, filter, deck and order to the sorted list. Derived states override
 * the hooks for rows, selection and the action button.
 */
using System;
using Trevano.Core;
using Trevano.UI.Controls;
using Zorvex.CorranCustomer.UI.GameActive.Components;
using Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the states that show the players: tabs, search, order and the rows.</summary>
public abstract class GameActiveManagePlayersState : GameActiveState<GameActivePanelManagePlayers>, ITrvDynamicListController, IObserver
{
    /// <summary>
    /// The init state must have set the model before a state of this family starts.
    /// </summary>
    protected GameUsersModel Users => Model.UsersModel!;
    protected GameSortedUsersProxy Players => Users.UsersProxy;

    public int GetListRowCount() => Players.Count;

    public TrvBehaviour GetListRow(TrvDynamicList list, int rowIndex)
    {
        // A row that went out of use is taken again, and a new one is made only when none is
        // waiting.
        var row = list.DequeueRow() as GamePlayerListItem ?? Panel.MakeRow();
        var player = Players.GetValue<PlayerProxyWithUpsells>(rowIndex)!;
        // Comes before UpdateListRowTeams, which walks through the row's teams.
        if (row.Teams != Players.Teams) row.Teams = Players.Teams;
        UpdateListRowTeams(row, player);
        // Comes before the row gets its model, because drawing the row reads IsSelected to decide
        // which team buttons show.
        UpdateListRowSelection(row, player);
        row.SceneModel = Model;
        // every hit in the game redraws the list, which is no reason to look for the player's picture again
        if (row.Model == player) row.OnObjectChanged(player);
        else row.Model = player;
        return row;
    }

    public virtual void OnObjectChanged(Observable observable)
    {
        Panel.LstUsers.InvalidateData();
        Panel.NoPlayers.Active = Players.Count == 0;
        OnUpdateModel();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Panel.ShowLoading(false);
        Panel.Model = Users;
        Panel.LstUsers.ListController = this;
        // Otherwise the shared list would go on asking a state that has ended for its rows.
        RestoreAtEnd(() => Panel.LstUsers.ListController = null);

        Listen(Users, this);
        Listen(Players, this);
        foreach (var (filter, tab) in Panel.TabBtnsFilterUsers) Listen(tab.Clicked, () => OnTabBtnFilterUsersClick(filter));
        Listen(Panel.InptSearch.ValueChanged, ApplySort);
        Listen(Panel.DrpSort.ValueChanged, ApplySort);
        Listen(Panel.OnDeckDropdown.ValueChanged, OnOnDeckDropdownValueChanged);
        Listen(Panel.AddMoreButton.Clicked, () => StateMachine.ApplyState<GameActiveAddPlayersState>());
        Listen(Panel.BtnAction.Clicked, OnBtnActionClicked);
        Listen(Panel.PlayerTeamChoosed, (player, team) => Users.OnPlayerTeamChoosed(player, team));
        Listen(Panel.PlayerChoosed, OnPlayerChoosed);
        Listen(Panel.OnPlayerInfo, OnPlayerEdit);

        // Off is the default, with the hint in place of the tabs; the ready state switches them on
        // after this.
        EnableTopControls(false);
        // Sets the strategy that OnUpdateModel and the action button rely on, and sorts the list
        // for the first time.
        UpdateTabs();
    }

    protected void EnableTopControls(bool enable)
    {
        // Transparent tabs keep their room in the layout, but would still take taps, hence the two
        // switches on the next line.
        Panel.PnlFilterUrsers.Alpha = enable ? 1 : 0;
        Panel.PnlFilterUrsers.Interactable = Panel.PnlFilterUrsers.BlocksRaycasts = enable;
        Panel.TxtHint.Host.Active = !enable;
        Panel.AddMoreButton.Interactable = Panel.OnDeckDropdown.Interactable = Panel.AssignGunButton.Interactable = enable;
    }

    protected virtual void UpdateListRowTeams(GamePlayerListItem row, PlayerProxy playerProxy)
    {
        foreach (var team in row.Teams!) team.IsAvailable = true;
    }

    protected virtual void UpdateListRowSelection(GamePlayerListItem row, PlayerProxy playerProxy)
    {
        // Null means that the row is not up for selection at all, while false is an empty box and
        // true a ticked one.
        playerProxy.IsSelected = null;
        row.Interactable = true;
    }

    protected virtual void OnUpdateModel() => Users.Strategy!.OnUpdateModel(Panel, Users);

    protected virtual void OnBtnActionClicked() => StateMachine.ApplyState(Users.Strategy!.GetActionStateType());

    /// <summary>
    /// Negating null gives null, so a tap outside a selection ticks nobody; during one, false
    /// becomes true and true becomes false.
    /// </summary>
    protected virtual void OnPlayerChoosed(PlayerProxyWithUpsells player) => player.IsSelected = !player.IsSelected;

    protected virtual void OnPlayerEdit(PlayerProxyWithUpsells player)
    {
        // The pop-up gets a copy of the gun assignments as they are now. What the operator changes
        // in it comes back through the three events and goes into the model as pending changes.
        var popUp = Open<PlayerStatsPopupController>(null, new PlayerStatsPopupController.Parameters(
            player, Model.Weapons, [.. Users.Result.PlayersGunAssignment.Values], Users.UnassignedGunIds,
            PlayerIsAddedAndApplied: !Users.Result.IsNewcomer(player.Id)));
        Listen(popUp.OnDeckTabSelected, Users.AddPlayerToPool);
        Listen(popUp.OnUpsellPackageChanged, Users.ChangeUpsellAssignment);
        Listen(popUp.OnGunAssignmentChanged, Users.ChangeGunAssignment);
    }

    protected void GoToReady() => StateMachine.ApplyState<GameActiveManagePlayersReadyState>();

    private void OnTabBtnFilterUsersClick(AdminUsersFilterType filter)
    {
        // Set before UpdateTabs, which reads it to mark the tab and pick the strategy.
        Users.FilterType = filter;
        UpdateTabs();
        Panel.LstUsers.MoveToPage(0);
    }

    private void OnOnDeckDropdownValueChanged(int value)
    {
        // The index counts in OnDeckMap, from whose keys the layout made the choices, so 0 is the
        // first deck there.
        Users.OnDeckFilterType = OnDeckExtensions.OnDeckMap[value].Value;
        ApplySort();
        Panel.LstUsers.MoveToPage(0);
    }

    private void UpdateTabs()
    {
        foreach (var (filter, tab) in Panel.TabBtnsFilterUsers) tab.IsChosen = filter == Users.FilterType;
        // Chosen before the view and the sorting are updated, since a notice from the list calls
        // the strategy. A filter without a case throws here.
        Users.Strategy = Users.FilterType switch
        {
            AdminUsersFilterType.OnDeck => new PlayerManagerInPoolStrategy(),
            AdminUsersFilterType.InGame => new PlayerManagerInGameStrategy(),
            AdminUsersFilterType.Deferred => new PlayerManagerDeferredStrategy(),
            AdminUsersFilterType.Finished => new PlayerManagerFinishedTabStrategy(),
            var filter => throw new NotSupportedException($"Filter '{filter}' is not supported"),
        };
        Users.Strategy.UpdateView(Panel);
        ApplySort();
    }

    /// <summary>
    /// Reads the search text and order from the panel, but filter and deck from the model, where
    /// they outlive a change of state.
    /// </summary>
    private void ApplySort() =>
        Players.ApplySort(Panel.InptSearch.Value, Users.FilterType, Users.OnDeckFilterType, (AdminUsersSortType)Panel.DrpSort.Value);
}
