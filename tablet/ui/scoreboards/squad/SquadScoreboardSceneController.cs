using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The scores of a chosen squad.</summary>
[UISceneName("SquadScoreboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
[ActivateScoreboardBrowserWithGameViewer(ScoreboardType.SquadScore)]
public sealed class SquadScoreboardSceneController : UILandscapeSceneController;
