namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator marks who is to leave the squad.</summary>
public sealed class SquadDeletePlayersReadyState : SquadSettingsCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.DeletePlayersSubView.Delete.Clicked, DeletePlayers);
        Listen(View.DeletePlayersSubView.Cancel.Clicked, ShowSquad);
    }

    private void DeletePlayers()
    {
        RevertSelection();
        Model.UpdatePlayersInSquadList();
        ShowSquad();
    }

    /// <summary>Marks those who stay, in place of those who go.</summary>
    private void RevertSelection()
    {
        foreach (var row in Model.PlayersInSquad) row.IsSelected = !row.IsSelected;
    }

    private void ShowSquad() => StateMachine.ApplyState<SquadSettingsReadyState>();
}
