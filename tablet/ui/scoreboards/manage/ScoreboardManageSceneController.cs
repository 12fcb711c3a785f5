using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Chooses the scoreboard to show.</summary>
[UISceneName("ScoreboardsManage")]
[WaitForAppReadyTrigger]
[DecorCorranConnection]
[DetectCorranReachability]
[ScreenAutoOrientation]
[ActivateScoreboardBrowserWithBuilder]
[ActivateScene]
public sealed class ScoreboardManageSceneController : UICorranCustomerSceneController;
