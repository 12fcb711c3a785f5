/*
 * Opens the builder by wrapping the browser's set-up in a new model and applying the ready state;
 * going back loads the admin scene.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Chooses the scoreboard to show.</summary>
[UISceneName("ScoreboardsManage")]
[WaitForAppReadyTrigger]
[DecorCorranConnection]
[DetectCorranReachability]
[ScreenAutoOrientation]
[ActivateScoreboardBrowserWithBuilder]
[ActivateScene]
public sealed class ScoreboardManageSceneController : UICorranCustomerSceneController
{
    public ScoreboardManageSceneView View { get; set; } = null!;
    public ScoreboardManageSceneModel Model { get; private set; } = null!;

    /// <summary>Scoreboards are in no history, and before them was the menu.</summary>
    public override void GotoBack()
    {
        // While a blocker is shown, going back does nothing.
        if (!UIManager.IsShowedBlocker) LoadScene<AdminSceneController>();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Both are set before the state is applied, since it draws from them as it starts; the
        // layout must have set View by then.
        View.Model = Model = new ScoreboardManageSceneModel(ScoreboardBrowserUIManager.Instance.Scoreboard);
        StateMachine.ApplyState<ScoreboardManageReadyState>();
    }
}
