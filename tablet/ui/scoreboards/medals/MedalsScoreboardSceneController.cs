using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The medals of the game.</summary>
[UISceneName("MedalsScoreboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
[ActivateScoreboardBrowserWithGameViewer(ScoreboardType.Medals)]
public sealed class MedalsScoreboardSceneController : UILandscapeSceneController;
