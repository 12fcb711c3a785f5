using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows a picture until the application is ready, then the sign-in screen.</summary>
[UISceneName("Splash")]
[PublicScene]
[WaitForAppReadyTrigger]
[ScreenPortraitOrientation]
public sealed class SplashSceneController : UICorranCustomerSceneController
{
    /// <summary>Nobody has signed in yet, so there is no way back from here.</summary>
    public override void GotoBack() { }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        LoadScene<LoginSceneController>();
    }
}
