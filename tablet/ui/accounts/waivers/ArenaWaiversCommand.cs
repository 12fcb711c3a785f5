using System.Collections.Generic;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Reads the waivers that the arena wants a player to sign; started with the player and his <see cref="PlayerCredential"/>.
/// Only the tablet itself may ask the cloud for them, so the player is signed out for that moment, and in again afterwards.
/// </summary>
public abstract class ArenaWaiversCommand<T> : UICorranCustomerCommand<T> where T : UICorranCustomerSceneController
{
    private VelkanPlayer _player = null!;
    private PlayerCredential _credential = null!;
    private CorranTerminalClient _terminal = null!;

    /// <summary>Empty when the list could not be read.</summary>
    public List<WaiverSettings> WaiverSettingsList { get; private set; } = [];

    /// <summary>Ends a sign-in on the waivers screen or on the profile. Waivers that could not be read keep nobody out.</summary>
    public void OpenNextScreen(bool accountConfirmed)
    {
        if (WaiverSettingsList.Count == 0)
            Controller.LoadScene<ProfileSceneController>([new ProfileSceneController.InputParams(_player, accountConfirmed)]);
        else
            Controller.LoadScene<WaiversSceneController>(
                [new WaiversSceneController.Params(WaiverSettingsList, _player, accountConfirmed, _credential)]);
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        (_player, _credential) = ((VelkanPlayer)args[0]!, (PlayerCredential)args[1]!);
        GlobalServerSecurityController.Instance.LogOut();
        _terminal = new CorranTerminalClient(GlobalServerSecurityController.Instance.Client);
        When(_terminal.Authorize(), OnTerminalAuthorized);
    }

    private void OnTerminalAuthorized(IWebServiceResult<WebCallEmptyRequest, GetAccessTokenResponse, WebCallEmptyFault> answer)
    {
        if (!answer.IsSuccessful)
        {
            ViewModeService.ShowWebErrorMessage(answer.Error!, ViewModeService.NotConnected);
            FinishCommand(false);
        }
        else if (AppModel.Instance.Arena is { } arena)
            When(_terminal.GetActiveArenaWaivers(arena.Id, _player.PlayerId), OnListRead, _ => SignInAgain(isListRead: false));
        else SignInAgain(isListRead: false);
    }

    private void OnListRead(List<WaiverSettings> waivers)
    {
        WaiverSettingsList = waivers;
        SignInAgain(isListRead: true);
    }

    private void SignInAgain(bool isListRead) =>
        Run<RenewPlayerSessionCommand>(_ => FinishCommand(isListRead), _ => FinishCommand(isListRead), _credential);
}
