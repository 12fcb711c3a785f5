/*
 * Holds the view and model of the team totals and, at its start, applies the ready state that
 * fills in the model.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The score of each team.</summary>
[UISceneName("TotalTeamScoreboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
[ActivateScoreboardBrowserWithGameViewer(ScoreboardType.TotalTeamScore)]
public sealed class TotalTeamScoreboardSceneController : ScoreboardSceneController
{
    /// <summary>
    /// Set by the layout; the ready state reads it as soon as it starts.
    /// </summary>
    public TotalTeamScoreboardSceneView View { get; set; } = null!;

    /// <summary>Null while there is no game to show.</summary>
    public TotalTeamScoreboardSceneModel? Model { get; set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<TeamsScoreboardSceneReadyState>();
    }
}
