using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players waiting on the decks.</summary>
[UISceneName("OnDeckUsers")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
public sealed class OnDeckUsersSceneController : UICorranCustomerSceneController;
