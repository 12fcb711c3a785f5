/*
 * Opens the medals scoreboard, or loads the pregame screen when the scoreboard browser has no
 * game. The layout supplies the view, and the ready state, applied here, creates the model and
 * fills the view.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The medals of the game.</summary>
[UISceneName("MedalsScoreboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
[ActivateScoreboardBrowserWithGameViewer(ScoreboardType.Medals)]
public sealed class MedalsScoreboardSceneController : ScoreboardSceneController
{
    public MedalsScoreboardSceneView View { get; set; } = null!;
    public MedalsScoreboardSceneModel? Model { get; set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (ScoreboardBrowserUIManager.Instance.Game is null) LoadScene<PregameScreenSceneController>();
        else StateMachine.ApplyState<MedalsScoreboardReadyState>();
    }
}
