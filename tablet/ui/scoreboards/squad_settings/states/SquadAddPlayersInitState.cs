/*
 * Readies the add page and passes on to its ready state, which runs the first search. The search
 * field is cleared before that state listens to it, and the lists are emptied before the page is
 * shown, so no old rows appear.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Opens the team's players with just the squad marked, whatever was marked before.</summary>
public sealed class SquadAddPlayersInitState : SquadSettingsCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var page = View.AddPlayersSubView;
        foreach (var row in Model.PlayersInTeam) row.IsSelected = Model.PlayersInSquad.Contains(row);
        page.SearchSortControl.Clear();
        page.ScrollAdapterVelkan.Reset();
        page.ScrollAdapterGuests.Reset();
        page.ShowKind(Model.PlayerKindFilterType);
        View.ViewStack.SelectedView = page;
        StateMachine.ApplyState<SquadAddPlayersReadyState>();
    }
}
