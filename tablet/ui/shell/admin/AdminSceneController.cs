using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator's main menu.</summary>
[UISceneName("Admin")]
[WaitForAppReadyTrigger]
[ScreenAutoOrientation]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class AdminSceneController : UICorranCustomerSceneController;
