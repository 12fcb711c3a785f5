using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Says that the application is outdated.</summary>
[UISceneName("IncompatibleAppVersion")]
[ScreenPortraitOrientation]
public sealed class IncompatibleAppVersionSceneController : UICorranCustomerSceneController;
