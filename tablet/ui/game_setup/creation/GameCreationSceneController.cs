using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Chooses the type of a new game.</summary>
[UISceneName("GameCreation")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class GameCreationSceneController : UICorranCustomerSceneController;
