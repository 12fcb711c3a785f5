using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Puts players into the teams of the next game.</summary>
[UISceneName("AdminUsers")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class AdminUsersSceneController : UICorranCustomerSceneController;
