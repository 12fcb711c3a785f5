namespace Zorvex.CorranCustomer.UI;

/// <summary>Takes the team and the last squad from the operator's set-up. Without a game both are empty.</summary>
public sealed class SquadSettingsInitState : SquadSettingsCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.Follow(new SquadSettingsModel(ScoreboardBrowserUIManager.Instance.Scoreboard));
        StateMachine.ApplyState<SquadSettingsReadyState>();
    }
}
