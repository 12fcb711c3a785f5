using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The best players of the game.</summary>
[UISceneName("LeaderboardScoreboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
[ActivateScoreboardBrowserWithGameViewer(ScoreboardType.OnGameLeaderBoard)]
public sealed class LeaderboardScoreboardSceneController : UILandscapeSceneController;
