using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Makes a new player account.</summary>
[UISceneName("ProfileRegistration")]
[PublicScene]
[WaitForAppReadyTrigger]
[ScreenPortraitOrientation]
[DetectInternetReachabilityTrigger]
[DecorCorranConnection]
public sealed class ProfileRegistrationSceneController : UICorranCustomerSceneController;
