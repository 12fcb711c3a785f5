using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The score of each team.</summary>
[UISceneName("TotalTeamScoreboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
[ActivateScoreboardBrowserWithGameViewer(ScoreboardType.TotalTeamScore)]
public sealed class TotalTeamScoreboardSceneController : UILandscapeSceneController;
