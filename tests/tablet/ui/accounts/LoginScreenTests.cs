/*
 * Checks the sign-in screen while the arena is connected but has not said which one it is. The
 * constructor holds back that answer before it opens the screen, and each test then starts from
 * there. The tests cover a profile that cannot be loaded, typed secrets that undo must not
 * restore, and the notice after a declined waiver.
 */
using Engine;
using Engine.UI;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

public sealed class LoginScreenTests : ScriptedTest
{
    public LoginScreenTests()
    {
        // connected, but it has not said yet which arena it is
        Arena.Hold(CorranCustomerRequestType.GET_ARENA_INFO);
        OpenSignIn();
    }

    [Fact]
    public void A_player_whose_arena_has_gone_reads_so_and_can_go_on()
    {
        // Enters the loading state directly with a card credential, as no scan takes place here.
        Driver.Stage.Find<LoginSceneController>()!.StateMachine.ApplyState<LoginLoadProfileState>(new PlayerCredential.Card("1", "token"));
        Settle();
        Assert.True(Shows("Not connected to Corran"));
        Assert.False(UIManager.IsShowedBlocker);
        Tap("Login as Admin");
        // Being able to type into the field shows that no dialog or blocker is left in the way.
        Assert.True(Driver.Find<InputField>("operator field").IsEditing);
    }

    [Fact]
    public void The_next_visitor_cannot_bring_back_what_the_operator_typed_and_deleted()
    {
        Tap("Login as Admin");
        Retype("operator field", "operator");
        Retype("password field", "secret");
        var password = Driver.Find<InputField>("password field");
        while (password.Value.Length > 0) Press(Key.Backspace);
        Tap("back");

        Tap("Login as Admin");
        Tap("password field");
        // Undo is tried in the password field, whose text was deleted key by key. The operator's
        // name was never deleted by hand, so leaving the screen must have cleared it.
        Driver.Press(Key.Z, KeyModifiers.Control);
        Settle();
        Assert.Equal(("", ""), (Driver.Find<InputField>("operator field").Value, password.Value));
    }

    [Fact]
    public void Whoever_declined_a_waiver_reads_why_there_is_no_way_in()
    {
        Open<LoginSceneController>(true);
        Assert.True(Shows("Unable to login. Signing the waiver is required"));
        Tap("Ok");
        Tap("Login as Admin");
    }
}
