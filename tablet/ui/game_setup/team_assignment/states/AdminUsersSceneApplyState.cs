using System.Linq;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Sends all changes to the arena at once. They are kept until it has taken them.</summary>
public sealed class AdminUsersSceneApplyState : AdminUsersSceneState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Model.Progress = new ProgressInfo();
        View.SldrApplyProgress.Value = 0;
        View.SldrApplyProgress.Host.Active = true;
        When(Send(Model.Result), OnApplied, OnFault);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        View.SldrApplyProgress.Host.Active = false;
        Controller.Model?.Progress = null;
    }

    private AsyncCall<ManagePlayersResponse> Send(AdminUsersSceneResult changes)
    {
        var moves = changes.PlayersMovedToTeam.Where(move => move.Value.OldTeam != move.Value.NewTeam).ToList();
        return CorranGateway.Instance.PlayersPool.ManagePlayers(
            Model.GameId,
            changes.PlayersRemovedFromPool,
            changes.PlayersRemovedFromGame,
            changes.PlayersAddedToPool,
            changes.PlayersMovedInPool,
            moves.Where(move => move.Value.OldTeam == "").ToDictionary(move => move.Key, move => move.Value.NewTeam!),
            moves.Where(move => move.Value.OldTeam != "").ToDictionary(move => move.Key, move => Convert(move.Value)),
            changes.PlayersUpsellsAssignment,
            changes.PlayersGunAssignment);
    }

    private static ChangeTeamPropertiesDto Convert(ChangeTeamProperties move) => new() { OldTeam = move.OldTeam, NewTeam = move.NewTeam };

    private void OnApplied(ManagePlayersResponse response)
    {
        Model.Result.Clear();
        Controller.StateMachine.ApplyState<AdminUsersSceneInitGameState>();
        PendingChanges.WarnOfRefusedPackages(response);
    }

    private void OnFault() => Warn(PendingChanges.UnableToApplyChanges, GoToReady);
}
