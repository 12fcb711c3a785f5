using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits for the guns and starts the game.</summary>
[UISceneName("GameStarting")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class GameStaringSceneController : UICorranCustomerSceneController;
