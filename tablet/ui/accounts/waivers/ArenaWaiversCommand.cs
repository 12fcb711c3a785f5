using System.Collections.Generic;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Reads the waivers that the arena wants a player to sign. Only the tablet itself may ask the cloud for them, so the
/// player is signed out for that moment, and in again afterwards.
/// </summary>
public abstract class ArenaWaiversCommand<T> : UICorranCustomerCommand<T> where T : UICorranCustomerSceneController
{
    private VelkanPlayer _player = null!;
    private CorranTerminalClient _terminal = null!;
    private bool _isListRead;

    /// <summary>Empty when the list could not be read.</summary>
    public List<WaiverSettings> WaiverSettingsList { get; private set; } = [];

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _player = (VelkanPlayer)args[0]!;
        GlobalServerSecurityController.Instance.LogOut();
        _terminal = new CorranTerminalClient(GlobalServerSecurityController.Instance.Client);
        When(_terminal.Authorize(), OnTerminalAuthorized);
    }

    /// <summary>The screen may show itself again.</summary>
    protected virtual void HideLoading() { }

    /// <summary>Signs the player in as before and ends with <see cref="Finish"/>, whether that worked or not.</summary>
    protected abstract void SignInAgain();

    protected void SignInAgain(string? login, string? secret) =>
        Run<GlobalServerAuthenticateCommand>(_ => Finish(), _ => Finish(), login, secret);

    protected void Finish() => FinishCommand(_isListRead);

    private void OnTerminalAuthorized(IWebServiceResult<WebCallEmptyRequest, GetAccessTokenResponse, WebCallEmptyFault> answer)
    {
        HideLoading();
        if (!answer.IsSuccessful)
        {
            ViewModeService.ShowWebErrorMessage(answer.Error!, ViewModeService.NotConnected);
            FinishCommand(false);
        }
        else if (AppModel.Instance.Arena is { } arena) When(_terminal.GetActiveArenaWaivers(arena.Id, _player.PlayerId), OnListRead);
        else SignInAgain();
    }

    private void OnListRead(IWebServiceResult<WebCallEmptyRequest, List<WaiverSettings>, WebCallEmptyFault> answer)
    {
        _isListRead = answer is { IsSuccessful: true, Response: not null };
        if (_isListRead) WaiverSettingsList = answer.Response!;
        SignInAgain();
    }
}
