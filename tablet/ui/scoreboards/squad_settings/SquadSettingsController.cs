using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Chooses the players of a squad scoreboard.</summary>
[UISceneName("SquadScoreboardSettings")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[DetectCorranReachability]
[DecorCorranConnection]
public sealed class SquadSettingsController : UICorranCustomerSceneController;
