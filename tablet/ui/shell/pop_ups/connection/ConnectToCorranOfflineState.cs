using System.Net;
using System.Net.Sockets;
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
        if (ip != PopUp.CurrentIp) PopUp.IpHasChanged = true;
        if (Parse(ip) is not { } address)
        {
            Warn(kWrongIpOrPortMessage, () => PopUp.InptIp.Value = Connection.CorranIp);
            return;
        }

        Connection.Choose(ip, AppConfig.CorranPort);
        AppModel.Instance.SetChanged();
        CorranClientAdapter.Instance.Connect(new IPEndPoint(address, AppConfig.CorranPort));
        PopUp.StateMachine.ApplyState<ConnectToCorranProcessingState>();
    }

    /// <summary>
    /// The arena link speaks IPv4 only. To the parser "1" is an address and "010" an eight, but to nobody who types them.
    /// </summary>
    private static IPAddress? Parse(string text) =>
        IPAddress.TryParse(text, out var address) && address.AddressFamily == AddressFamily.InterNetwork && address.ToString() == text
            ? address
            : null;
}
