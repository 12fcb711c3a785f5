using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A signed-in player's own page.</summary>
[UISceneName("Profile")]
[PublicScene]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DecorCorranConnection]
public sealed class ProfileSceneController : UICorranCustomerSceneController
{
    public sealed record InputParams(VelkanPlayer VelkanPlayer, bool AccountConfirmed);
}
