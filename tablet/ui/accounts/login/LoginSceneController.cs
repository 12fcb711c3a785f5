using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The way in for players and operators.</summary>
[UISceneName("Login")]
[PublicScene]
[ScreenAutoOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DecorCorranConnection]
[IdleTimeOut]
public sealed class LoginSceneController : UICorranCustomerSceneController, IVisitorScreen
{
    public LoginView View { get; set; } = null!;
    public LoginModel Model { get; set; } = new();

    /// <summary>How the start view stands; the PIN view is always upright.</summary>
    public ScreenOrientation Orientation { get; private set; }

    /// <summary>The check of the version may stand at a warning, below the cover.</summary>
    public bool IsSubmitting => View.LoadingFader.Active && !Host.GetAll<CheckAppVersionCompatibility>().Exists(static c => c.IsRunning);

    /// <summary>There is nothing before this screen.</summary>
    public override void GotoBack()
    {
        if (!UIManager.IsShowedBlocker) Host.Stage!.Quit();
    }

    protected override void OnInitialize()
    {
        base.OnInitialize();
        // the states begin some frames later, and no late request for an operator's screen may pass meanwhile
        if (AppController.Instance.IsReady) OperatorGate.SignOut();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Orientation = Host.Stage!.Screen.Orientation;
        if (args is [true, ..])
            OpenPopUp<ConfirmPopUpController>(new ConfirmPopUpController.Params(
                "Message", "Unable to login. Signing the waiver is required", "Ok", "Cancel"));
        StateMachine.ApplyState<LoginInitState>();
    }
}
