/*
 * Unlocks the address field and opens the link to what was typed, whether by the button or by
 * submitting the field. A well-formed address leads on to the processing state, a malformed one
 * only to a warning.
 */
using System.Net;
using Vorbelkantis;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

/// <summary>Lets the address be changed and the link be opened.</summary>
public sealed class ConnectToCorranOfflineState : ConnectToCorranState
{
    public const string kWrongIpOrPortMessage = "Wrong format of ip.";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        PopUp.TxtIncompatibleVersion.Host.Active = false;
        PopUp.InptIp.Interactable = true;
        Listen(PopUp.InptIp.Submitted, OnSubmit);
        ShowButton("Connect", OnConnectClick);
    }

    private void OnSubmit(string text) => OnConnectClick();

    private void OnConnectClick()
    {
        var ip = PopUp.InptIp.Value;
        // CurrentIp is the address the processing state last put into the field. The flag reaches
        // the strategy when the pop-up closes.
        if (ip != PopUp.CurrentIp) PopUp.IpHasChanged = true;
        if (ArenaIp.Parse(ip) is not { } address)
        {
            // No state is applied here, so the field stays open for another try.
            Warn(kWrongIpOrPortMessage, () => PopUp.InptIp.Value = Connection.CorranIp);
            return;
        }

        Connection.Choose(ip);
        AppModel.Instance.SetChanged();
        CorranClientAdapter.Instance.Connect(new IPEndPoint(address, AppConfig.CorranPort));
        PopUp.StateMachine.ApplyState<ConnectToCorranProcessingState>();
    }
}
