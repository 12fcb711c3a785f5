/*
 * Runs the add page until the operator confirms or cancels. A new text, a new order or a change of
 * the model starts a search over the whole team, and its result fills both lists. Add makes the
 * marked players the squad, Cancel leaves the squad alone, and both lead back to the squad page.
 */
using System.Linq;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator searches the team and marks who is to be in the squad.</summary>
public sealed class SquadAddPlayersReadyState : SquadSettingsCommand
{
    private readonly Lifetime _search = new();

    private SquadAddPlayersSubView Page => View.AddPlayersSubView;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        AtRelease(_search.End);
        Listen(Page.Add.Clicked, AddPlayers);
        Listen(Page.Cancel.Clicked, ShowSquad);
        Listen(Page.SearchSortControl.SortMenu.ValueChanged, SearchFromTheTop);
        Listen(Page.SearchSortControl.SearchInput.ValueChanged, SearchFromTheTop);
        // Unlike a new text or order, a change of the team leaves the lists scrolled where they
        // are.
        Listen(Model, Search);
        foreach (var (index, tab) in Page.TabBtnsFilterUsers.Index())
            Listen(tab.Clicked, () => Page.ShowKind(Model.PlayerKindFilterType = (PlayerKindFilterType)index));
        Search();
    }

    private void SearchFromTheTop()
    {
        Page.ScrollAdapterVelkan.List.ScrollTo(0);
        Page.ScrollAdapterGuests.List.ScrollTo(0);
        Search();
    }

    private void Search()
    {
        var control = Page.SearchSortControl;
        var search = new PlayerModelSortAndFilterCommand.Params(
            control.SearchInput.Value, (PlayersSortType)control.SortMenu.Value, Model.PlayersInTeam);
        // Lets go of the search before, so that its late result cannot replace a newer one.
        _search.Clear();
        _search.Own(ExecuteOn<PlayerModelSortAndFilterCommand>(Host, search), ShowFound, ShowFound);
    }

    private void ShowFound(PlayerModelSortAndFilterCommand search)
    {
        // Items can be null, and both lists are then shown empty.
        Model.FilteredPlayerModels = [.. (search.Items ?? []).Cast<ManagePlayerInSquadListItemModel>()];
        Page.ShowRows(Model.FilteredPlayerModels);
    }

    private void AddPlayers()
    {
        // Reads the marks of the whole team, so players hidden by the search or the other tab
        // count too. Of 10 marked, the first 8 by nickname are taken.
        Model.UpdatePlayersInSquadList();
        ShowSquad();
    }

    private void ShowSquad() => StateMachine.ApplyState<SquadSettingsReadyState>();
}
