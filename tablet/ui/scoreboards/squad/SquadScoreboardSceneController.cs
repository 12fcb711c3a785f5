/*
 * Wires the back button and starts the watch on the connection before it enters the init state,
 * from which the scoreboard goes on. View begins as null and must be set before OnStart, which
 * reads its back button.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A plate for each player of a chosen squad, and their total.</summary>
[UISceneName("SquadScoreboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
[ActivateScoreboardBrowserWithGameViewer(ScoreboardType.SquadScore)]
public sealed class SquadScoreboardSceneController : ScoreboardSceneController
{
    public SquadScoreboardSceneView View { get; set; } = null!;
    public SquadScoreboardSceneModel Model { get; set; } = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.BackButton.Clicked, OnBackClick);
        Run<ObserveCorranConnectionStatusCommand>();
        StateMachine.ApplyState<SquadScoreboardInitState>();
    }
}
