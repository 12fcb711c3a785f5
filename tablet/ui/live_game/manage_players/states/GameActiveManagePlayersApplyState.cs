using Zorvex.CorranCustomer.UI.GameActive.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Sends all changes to the arena at once. They are kept until it has taken them, and no more are taken meanwhile: those would be
/// forgotten together with the ones that have arrived.
/// </summary>
public sealed class GameActiveManagePlayersApplyState() : GameActiveManagePlayersProcessingState("Applying the changes...")
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Panel.BtnAction.MakeInteractable(false);
        Panel.BtnCancel.MakeInteractable(false);
        var users = Users;
        ShowProgress(users, new ProgressInfo());
        RestoreAtEnd(() => ShowProgress(users, null));

        var call = users.Result.Send(users.GameId);
        When(call, _ => OnApplied(), () => ShowProgress(users, null));
        call.TellOutcome(isDone: () => IsRunning && users.Result.IsEmpty, afterFault: Lifetime.Guard(GoToReady));
    }

    protected override void UpdateListRowSelection(GamePlayerListItem row, PlayerProxy playerProxy)
    {
        base.UpdateListRowSelection(row, playerProxy);
        row.Interactable = false;
    }

    private void ShowProgress(GameUsersModel users, ProgressInfo? progress)
    {
        users.Progress = progress;
        Panel.SldrApplyProgress.Value = 0;
        Panel.SldrApplyProgress.Host.Active = progress is not null;
    }

    private void OnApplied()
    {
        Users.Result.Clear();
        StateMachine.ApplyState<GameActiveManagePlayersInitState>();
    }
}
