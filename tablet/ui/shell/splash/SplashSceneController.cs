using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows a picture until the application is ready.</summary>
[UISceneName("Splash")]
[WaitForAppReadyTrigger]
[ScreenPortraitOrientation]
public sealed class SplashSceneController : UICorranCustomerSceneController;
