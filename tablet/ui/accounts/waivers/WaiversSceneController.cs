using System.Collections.Generic;
using Trevano.UI;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Lets a player sign the arena's waivers.</summary>
[UISceneName("Waivers")]
[PublicScene]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class WaiversSceneController : UICorranCustomerSceneController
{
    /// <param name="WaiverSettingsList">The waivers to sign.</param>
    /// <param name="VelkanPlayer">Who is to sign them.</param>
    /// <param name="AccountConfirmed">The player has confirmed the account's mail address.</param>
    /// <param name="Username">Signs the player in again, together with the PIN.</param>
    /// <param name="Pin">None after a sign-in with a code.</param>
    /// <param name="SigningQrCode">The code that the player signed in with, if it was one.</param>
    public sealed record Params(
        List<WaiverSettings> WaiverSettingsList, VelkanPlayer VelkanPlayer, bool AccountConfirmed,
        string? Username, string? Pin, string? SigningQrCode) : RecordWithSecret;
}
