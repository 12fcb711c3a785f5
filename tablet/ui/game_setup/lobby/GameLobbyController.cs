using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Sets the rules of a new game.</summary>
[UISceneName("GameLobby")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class GameLobbyController : UICorranCustomerSceneController;
