using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of each team with their scores.</summary>
[UISceneName("PlayersScoreboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
[ActivateScoreboardBrowserWithGameViewer(ScoreboardType.PlayersScore)]
public sealed class PlayersScoreboardSceneController : UILandscapeSceneController
{
    public PlayersScoreboardSceneView View { get; set; } = null!;

    /// <summary>None while there is no game to show.</summary>
    public PlayersScoreboardSceneModel? Model { get; set; }

    /// <summary>Scoreboards are in no history: the browser knows where they were opened.</summary>
    public override void GotoBack()
    {
        if (!UIManager.IsShowedBlocker) ScoreboardBrowserUIManager.Instance.Back();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<PlayersScoreboardReadyState>();
    }
}
