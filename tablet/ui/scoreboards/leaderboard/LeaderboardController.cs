using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The best players of a period.</summary>
[UISceneName("Leaderboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
public sealed class LeaderboardController : UILandscapeSceneController;
