using Engine;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Sends all changes at once and loads the pool anew: after a time-out only that tells what the arena has done.</summary>
public sealed class OnDeckUsersSceneApplyState : OnDeckUsersSceneState
{
    private const float Easing = (float)Stage.FixedStepLength * 10;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var (model, slider) = (Model, MainSubview.SldrApplyProgress);
        (model.Progress, slider.Value, slider.Host.Active) = (new ProgressInfo(), 0, true);
        AtRelease(() => (model.Progress, slider.Host.Active) = (null, false));
        FollowModel();
        // nobody tells this screen who has joined the game from home
        When(CorranGateway.Instance.Games.GetActiveGame(), report => ApplyPlayerChanges(report.Message),
            () => Warn(PendingChanges.UnableToApplyChanges, Reload));
    }

    protected override void HandleFrame()
    {
        base.HandleFrame();
        var slider = MainSubview.SldrApplyProgress;
        if (IsRunning && Model.Progress is { } progress) slider.Value += (progress.Value - slider.Value) * Easing;
    }

    private void ApplyPlayerChanges(ActiveGameDto? game)
    {
        if (!Model.LeaveToGame(game)) Warn(PendingChanges.SomeChangesLost);
        // copies, since the arena's news go on changing the record while the request waits to be written
        var changes = Model.Result;
        var call = CorranGateway.Instance.PlayersPool.ManageOnDeckPlayers(
            changes.PlayersRemovedFromPool, changes.PlayersAddedInDeck, changes.PlayersMovedInDeck,
            new(changes.PlayersUpsellsAssignment), new(changes.PlayersGunAssignment));
        When(call, _ => OnSuccess(), null);
        call.TellOutcome(isDone: () => IsRunning && changes.IsEmpty, afterFault: Lifetime.Guard(Reload));
    }

    private void OnSuccess()
    {
        Model.Result.Clear();
        Reload();
    }

    private void Reload() => Controller.StateMachine.ApplyState<OnDeckUsersSceneInitState>();
}
