using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of each team with their scores.</summary>
[UISceneName("PlayersScoreboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
[ActivateScoreboardBrowserWithGameViewer(ScoreboardType.PlayersScore)]
public sealed class PlayersScoreboardSceneController : ScoreboardSceneController
{
    public PlayersScoreboardSceneView View { get; set; } = null!;

    /// <summary>Null while there is no game to show.</summary>
    public PlayersScoreboardSceneModel? Model { get; set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<PlayersScoreboardReadyState>();
    }
}
