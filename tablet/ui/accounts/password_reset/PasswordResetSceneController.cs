using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Sets a new PIN for the login that is its argument; in the operator's flow it changes the code that this takes.</summary>
[UISceneName("PasswordReset")]
[PublicScene]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DecorCorranConnection]
[IdleTimeOut(seconds: 120)]
public sealed class PasswordResetSceneController : UICorranCustomerSceneController, IVisitorScreen
{
    public PasswordResetSceneView View { get; set; } = null!;
    public bool IsSubmitting => View.LoadingFader.Active;
}
