using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Chooses the players and the colour of a squad scoreboard.</summary>
[UISceneName("SquadScoreboardSettings")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[DetectCorranReachability]
[DecorCorranConnection]
public sealed class SquadSettingsController : UICorranCustomerSceneController
{
    public SquadSettingsView View { get; set; } = null!;
    public SquadSettingsModel Model { get; private set; } = null!;

    public static void GoBack() => ScoreboardBrowserUIManager.Instance.Back();

    public override void GotoBack()
    {
        if (!UIManager.IsShowedBlocker) GoBack();
    }

    /// <summary>Keeps the model in step with the game for all three views, so that no news is missed between two of them.</summary>
    public void Follow(SquadSettingsModel model)
    {
        Model = model;
        AtRelease(model.ClearRows);
        Run<UpdatePlayersInTeamCommand>();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<SquadSettingsInitState>();
    }
}
