using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of each team with their scores.</summary>
[UISceneName("PlayersScoreboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
[ActivateScoreboardBrowserWithGameViewer(ScoreboardType.PlayersScore)]
public sealed class PlayersScoreboardSceneController : UILandscapeSceneController;
