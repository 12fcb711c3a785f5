/*
 * Follows an operator's sign-in while the tablet moves between arena addresses. ConnectTo chooses
 * an address and connects to it, and the tests then look at the current screen, the operator gate
 * or the trust in the connection.
 */
using System.Net;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran;

namespace Vorbelkantis.Tests.App;

/// <summary>What an operator's sign-in is worth once the tablet is connected to another server.</summary>
public sealed class OtherArenaTests : ScriptedTest
{
    private const string Home = "192.168.0.10", Other = "10.0.0.7", Third = "10.0.0.8";

    private static CorranConnectionModel Connection => AppModel.Instance.CorranConnection;

    [Fact]
    public void A_sign_in_counts_for_one_address_and_outlives_a_lost_link_and_a_slip()
    {
        OpenMenu();
        LinkGoesDown();
        LinkComesBack();
        // The attempt at the other address gets no further than Connecting. Such a slip must not
        // cost the sign-in, so returning home still shows the operator's menu.
        Arena.StateWhenCalled = CorranClientState.Connecting;
        ConnectTo(Other);
        Arena.StateWhenCalled = CorranClientState.Connected;
        ConnectTo(Home);
        Current<AdminSceneController>();

        ConnectTo(Other);
        Current<LoginSceneController>();
        Assert.False(OperatorGate.IsOpen);
    }

    [Fact]
    public void Without_the_cloud_the_operator_can_go_on_where_he_took_the_tablet_and_return()
    {
        OpenMenu();
        ConnectTo(Other);
        Assert.True(Connection.IsTrusted);
        // Signing in at the second address makes it a place to return to: it is still trusted
        // after the detour to the third.
        OperatorGate.SignIn();
        ConnectTo(Third);
        Assert.True(Connection.IsTrusted);
        ConnectTo(Other);
        Assert.True(Connection.IsTrusted);

        // with the cloud he needs no way back, and the server that he leaves may have been a visitor's own
        OperatorGate.SignIn();
        // The access token stands for a working cloud. Leaving for the third address is still
        // trusted, but the way back is not.
        GlobalServerSecurityController.Instance.Client.SetAccessToken("granted");
        ConnectTo(Third);
        Assert.True(Connection.IsTrusted);
        ConnectTo(Other);
        Assert.False(Connection.IsTrusted);
    }

    private void ConnectTo(string ip)
    {
        // The address is chosen before connecting, and settling lets the screens react before the
        // caller asserts.
        Connection.Choose(ip);
        CorranClientAdapter.Instance.Connect(new IPEndPoint(IPAddress.Parse(ip), AppConfig.CorranPort));
        Settle();
    }
}
