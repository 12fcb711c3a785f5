/*
 * Picks the way the game leaderboard ranks: the arcade state for a continuous game, the standard
 * state for another one.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The best players of the game.</summary>
[UISceneName("LeaderboardScoreboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
[ActivateScoreboardBrowserWithGameViewer(ScoreboardType.OnGameLeaderBoard)]
public sealed class LeaderboardScoreboardSceneController : ScoreboardSceneController
{
    public LeaderboardScoreboardSceneView View { get; set; } = null!;
    /// <summary>
    /// Null until the applied state sets its own model.
    /// </summary>
    public LeaderboardScoreboardSceneModel? Model { get; set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Null only if there is neither a current nor a previous game, as the manager falls back
        // from one to the other.
        if (ScoreboardBrowserUIManager.Instance.Game is not { } game) LoadScene<PregameScreenSceneController>();
        else if (game.EnableContinuousDurationMode) StateMachine.ApplyState<ArcadeLeaderboardScoreboardReadyState>();
        else StateMachine.ApplyState<StandardLeaderboardScoreboardReadyState>();
    }
}
