using System.Collections.Generic;
using Trevano.UI;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Lets a player sign the arena's waivers.</summary>
[UISceneName("Waivers")]
[PublicScene]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[ActivateScene]
[IdleTimeOut(seconds: 120)]
public sealed class WaiversSceneController : UICorranCustomerSceneController, IVisitorScreen
{
    /// <param name="WaiverSettingsList">The waivers to sign.</param>
    /// <param name="VelkanPlayer">Who is to sign them.</param>
    /// <param name="AccountConfirmed">The player has confirmed the account's mail address.</param>
    /// <param name="Credential">Signs the player in again, through <see cref="RenewPlayerSessionCommand"/>.</param>
    public sealed record Params(
        List<WaiverSettings> WaiverSettingsList, VelkanPlayer VelkanPlayer, bool AccountConfirmed, PlayerCredential Credential);

    public WaiversPopUpView View { get; set; } = null!;
    public WaiversPopUpModel Model { get; private set; } = null!;
    public bool IsSubmitting => View.IsSending;

    public override void GotoBack()
    {
        if (!View.IsSending) LoadScene<LoginSceneController>();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Model = new WaiversPopUpModel((Params)args[0]!);
        StateMachine.ApplyState<WaiversInitState>();
    }
}
