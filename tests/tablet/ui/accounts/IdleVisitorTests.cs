/*
 * Walks off at many points of the kiosk and checks that the tablet returns to a clean sign-in once
 * the idle time is over. GoTo brings the tablet to a named place, Idle lets time pass without a
 * touch, and the asserts look for traces of the visitor. The other tests cover what restarts the
 * time, what an unused sign-in does and how a running submission delays the return.
 */
using System.IO;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.PopUps.HandSignature;

namespace Vorbelkantis.Tests.UI;

/// <summary>Somebody walks off, and the next person steps up.</summary>
public sealed class IdleVisitorTests : KioskTest
{
    /// <summary>
    /// Each case names a place for GoTo, the idle limit there in seconds, and a text that shows
    /// while the visitor's traces remain.
    /// </summary>
    [Theory]
    [InlineData("login", 60, "kim")]
    [InlineData("scanner", 60, "No camera found")]
    [InlineData("PIN", 60, "Enter your PIN")]
    [InlineData("operator at a warning", 60, "Application compatible version is unknown.")]
    [InlineData("PIN update", 60, "Password accepted")]
    [InlineData("PIN reset", 120, "Enter new pin")]
    [InlineData("sign-up", 60, "Use camera")]
    [InlineData("waiver", 120, "Sign with your finger")]
    [InlineData("declined waiver", 60, "Unable to login. Signing the waiver is required")]
    [InlineData("warning from the screen before", 60, "Please tell the staff")]
    [InlineData("profile in view mode", 60, "Add to game")]
    public void Nothing_stays_of_a_visitor_who_has_left(string place, int seconds, string trace)
    {
        GoTo(place);
        Await(trace);
        // For a limit of 60 the trace must still show after 50 seconds and be gone after 61, which
        // pins the limit from both sides.
        Idle(seconds - 10);
        Assert.True(Shows(trace));

        Idle(11);
        Current<LoginSceneController>();
        // The sign-in screen alone proves little: a dialog, the blocker or a signature on disk
        // could outlast the change of screen.
        Assert.False(Shows(trace) || UIManager.IsShowedBlocker || File.Exists(SignatureFile.Path));
        Assert.False(GlobalServerSecurityController.Instance.Client.IsAuthorized);
        Assert.Equal("", Driver.Find<InputField>("login field").Value);
        Assert.NotNull(Driver.FindTappable("Scan code"));
    }

    [Fact]
    public void Touches_and_keys_begin_the_time_anew_and_an_unused_sign_in_is_left_alone()
    {
        EnterLogin("kim");
        Await("Enter your PIN");
        // Three waits of 40 seconds make 120, twice the limit, but the tap and the key each start
        // the count again. The 21 seconds after the last wait bring it to 61.
        Idle(40);
        Tap("1");
        Idle(40);
        Press(Key.Other);
        Idle(40);
        Assert.True(Shows("Enter your PIN"));

        Idle(21);
        var start = Current<LoginSceneController>();
        Idle(61);
        // The same controller object means that an idle sign-in was not opened again.
        Assert.Same(start, UIManager.CurrentSceneController);
    }

    [Fact]
    public void A_submission_under_way_is_finished_first()
    {
        GoTo("PIN reset");
        EnterPin("Enter new pin", "1357");
        // The cloud keeps silent on the password request, so the submission is still open when the
        // limit of 120 seconds has passed, and the screen must stay.
        Cloud.Tell("trouble", new { kind = "Silence", path = "/api/v1/corran-terminal/velkans/password" });
        EnterPin("Confirm pin", "1357");
        Driver.Seconds(121);
        Assert.True(Shows("Confirm pin"));

        // Stopping the cloud ends the open request. Once the blocker is gone the idle limit
        // applies again.
        Cloud.Stop();
        Await(() => !UIManager.IsShowedBlocker);
        Idle(121);
        Current<LoginSceneController>();
    }

    /// <summary>
    /// Leaves the visitor's work unfinished at each place, such as a login that is typed but not
    /// sent. A name without a case does nothing.
    /// </summary>
    private void GoTo(string place)
    {
        switch (place)
        {
            case "login":
                Retype("login field", "kim");
                break;
            case "scanner":
                Tap("Scan code");
                break;
            case "PIN":
                EnterLogin("kim");
                // The digits are typed, but Proceed is not tapped, so no sign-in is sent.
                foreach (var digit in "1111") Tap($"{digit}");
                break;
            case "operator at a warning":
                Tap("Login as Admin");
                // This sets the cloud's next answer, so it has to come before the sign-in that is
                // to receive it.
                CloudAnswers("/", 500);
                SignIn();
                break;
            case "PIN update":
                EnterLogin("falcon");
                Retype("password field", "falconry");
                Tap("Continue");
                break;
            case "PIN reset":
                EnterLogin("kim");
                Tap("Forgot PIN");
                Retype("reset code field", AppModel.Instance.ResetCode);
                break;
            case "sign-up":
                Tap("Join the ranks");
                Retype("nickname field", "Nightjar");
                Tap(Current<ProfileRegistrationSceneController>().View.RegisterLoginSubView.BtnPlayerIcon);
                break;
            case "waiver":
                SignInPlayer("newcomer", "4444");
                Tap("I have read the rules and will keep to them");
                Tap("From friends");
                Retype("answer field", "Mum");
                Tap("Sign");
                SampleWaivers.Sign(Driver);
                break;
            case "declined waiver":
                Open<LoginSceneController>(true);
                break;
            case "warning from the screen before":
                UIManager.ShowWarningDialog("Please tell the staff");
                break;
            case "profile in view mode":
                AppModel.Instance.IsViewModeEnabled = true;
                SignInPlayer("kim", "1111");
                break;
        }
    }
}
