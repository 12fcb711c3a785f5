using System.Collections.Generic;
using Trevano.Core;
using Trevano.UI;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Gets the profile of the player who signed in, and the waivers still to be signed. A sign-in code may be its argument.</summary>
public sealed class LoginLoadProfileState : LoginState
{
    private string? _signingQrCode;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        UIManager.ShowBlocker(true);
        _signingQrCode = args is [string code, ..] ? code : null;
        var arena = AppModel.Instance.Arena;
        if (arena is null && !AppModel.Instance.IsViewModeEnabled)
        {
            View.LoginInitView.TxtLoginFaultState.Value = ViewModeService.NotConnected;
            StateMachine.ApplyState<LoginReadyState>();
            return;
        }

        Run<ObtainPlayerProfileCommand>(profile => ReadWaivers(profile.Out!), profile => OnProfileFault(profile.ErrorMessage),
            new ObtainPlayerProfileCommand.Input(StateMachine, arena?.Id));
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        UIManager.HideBlocker();
    }

    private void OnProfileFault(string? message)
    {
        View.VelkanLoginView.TxtLoginFaultState.Value = message ?? "Unable to login";
        StateMachine.ApplyState<LoginAsVelkanState>();
    }

    private void ReadWaivers(ObtainPlayerProfileCommand.Output player) => Run<GetActiveArenaWaiversCommand>(
        waivers => GoOn(player, waivers.WaiverSettingsList), _ => GoOn(player, []), player.VelkanPlayer, _signingQrCode);

    /// <summary>Waivers that could not be read keep nobody out.</summary>
    private void GoOn(ObtainPlayerProfileCommand.Output player, List<WaiverSettings> waivers)
    {
        var model = Controller.Model;
        if (waivers.Count == 0)
            Controller.LoadScene<ProfileSceneController>([new ProfileSceneController.InputParams(player.VelkanPlayer, player.AccountConfirmed)]);
        else
            Controller.LoadScene<WaiversSceneController>([new WaiversSceneController.Params(
                waivers, player.VelkanPlayer, player.AccountConfirmed, model.UserLogin, model.Pin, _signingQrCode)]);
    }
}
