/*
 * Replaces a forgotten PIN with the help of a reset code, through mistyped digits, a refused token
 * and a lost answer, and checks that a refusal by the cloud can be left with back. The code in
 * AppModel is set before each test, because the tablet is given the same one.
 */
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

public sealed class PinResetTests : KioskTest
{
    private const string Code = "2580";

    public PinResetTests() => AppModel.Instance.ResetCode = Code;

    [Fact]
    public void A_forgotten_PIN_is_replaced_with_the_staffs_code()
    {
        EnterLogin("kim");
        Tap("Forgot PIN");
        Retype("reset code field", Code);
        EnterPin("Enter new pin", "1357");
        Assert.True(Shows("for kim"));
        // 1375 differs from 1357, so the entry starts over at the new PIN.
        EnterPin("Confirm pin", "1375");
        Await(LoginFault.PinsDiffer);
        EnterPin("Enter new pin", "1357");

        CloudAnswers("/oauth/token", 401);
        EnterPin("Confirm pin", "1357");
        Tap("OK");
        // The cloud saves the PIN but the tablet gets no answer. Only the later sign-in with 1357
        // proves that it was saved.
        CloudLosesAnswer("/api/v1/corran-terminal/velkans/password");
        Tap("Proceed");
        Await<LoginSceneController>();

        EnterLogin("kim");
        EnterPin("Enter your PIN", "1357");
        AwaitSignedIn<ProfileSceneController>("Kim");
    }

    [Fact]
    public void The_clouds_refusal_is_shown_and_leaves_the_way_back_open()
    {
        EnterLogin("operator");
        Tap("Forgot password");
        Retype("reset code field", Code);
        EnterPin("Enter new pin", "1357");
        EnterPin("Confirm pin", "1357");

        Await("There is no such player");
        Tap("back");
        Await<LoginSceneController>();
    }
}
