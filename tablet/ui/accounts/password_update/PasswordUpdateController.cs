using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Changes a letters password into a PIN.</summary>
[UISceneName("PasswordUpdate")]
[PublicScene]
[ScreenPortraitOrientation]
[DetectInternetReachabilityTrigger]
[DecorCorranConnection]
public sealed class PasswordUpdateController : UICorranCustomerSceneController
{
    public sealed record Parameters(string Login);
}
