using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Lets a player sign the arena's waivers.</summary>
[UISceneName("Waivers")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class WaiversSceneController : UICorranCustomerSceneController;
