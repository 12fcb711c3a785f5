using System;
using Engine;
using Engine.UI;
using Tablet.Tests.Arena.Gateway;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

public sealed class LoginScreenTests : IDisposable
{
    private readonly TabletDriver _tablet = new();

    public LoginScreenTests()
    {
        // connected, but it has not said yet which arena it is
        CorranClientAdapter.MakeClient = static _ => new TestClient();
        _tablet.OpenSignIn();
    }

    private StageDriver Driver => _tablet.Driver;

    public void Dispose() => _tablet.Dispose();

    [Fact]
    public void A_player_whose_arena_has_gone_reads_so_and_can_go_on()
    {
        Driver.Stage.Find<LoginSceneController>()!.StateMachine.ApplyState<LoginLoadProfileState>();
        Driver.Frames(3);
        Assert.True(Driver.Shows("Not connected to Corran"));
        Assert.False(UIManager.IsShowedBlocker);
        Driver.Tap("Login as Admin");
        Driver.Frames(2);
        Assert.True(Driver.Find<InputField>("operator field").IsEditing);
    }

    [Fact]
    public void Whoever_declined_a_waiver_reads_why_there_is_no_way_in()
    {
        CorranCustomerUIManager.LoadScene(typeof(LoginSceneController), true);
        Driver.Frames(8);
        Assert.True(Driver.Shows("Unable to login. Signing the waiver is required"));
        Driver.Tap("Ok");
        Driver.Frames(2);
        Driver.Tap("Login as Admin");
    }
}
