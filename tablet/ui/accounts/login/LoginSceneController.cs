using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The way in for players and operators.</summary>
[UISceneName("Login")]
[ScreenAutoOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DecorCorranConnection]
public sealed class LoginSceneController : UICorranCustomerSceneController;
