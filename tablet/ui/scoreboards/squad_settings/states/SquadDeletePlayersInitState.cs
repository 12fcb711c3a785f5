namespace Zorvex.CorranCustomer.UI;

/// <summary>Opens the squad with nobody marked: here a mark means that the player is to leave it.</summary>
public sealed class SquadDeletePlayersInitState : SquadSettingsCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        foreach (var row in Model.PlayersInTeam) row.IsSelected = false;
        View.ViewStack.SelectedView = View.DeletePlayersSubView;
        View.DeletePlayersSubView.Model = Model;
        StateMachine.ApplyState<SquadDeletePlayersReadyState>();
    }
}
