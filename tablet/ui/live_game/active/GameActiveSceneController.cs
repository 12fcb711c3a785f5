using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Follows the running game up to its result.</summary>
[UISceneName("GameActive")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class GameActiveSceneController : UICorranCustomerSceneController;
