/*
 * Follows a player whose account still has a password of letters to the choice of a four-digit
 * PIN. EnterLogin and EnterPassword lead to the two PIN entries, and the tests then make the cloud
 * refuse, lose an answer or stop. Whether a PIN was really saved is judged by signing in again or
 * by which screen the login leads to.
 */
using Engine;
using Xunit;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

public sealed class PinUpdateTests : KioskTest
{
    private const string First = "Set new 4 digit pin", Second = "Verify your new pin";

    private void EnterPassword(string password)
    {
        Retype("password field", password);
        Tap("Continue");
    }

    [Fact]
    public void A_password_of_letters_becomes_a_PIN()
    {
        EnterLogin("falcon");
        EnterPassword("");
        Await("Password can't be empty");
        // A wrong password and an empty one get different messages, and neither keeps the next
        // attempt from being accepted.
        EnterPassword("eagle");
        Await(LoginFault.LoginFaultMessage);
        EnterPassword("falconry");
        Await("Password accepted");
        Assert.True(Shows("for falcon"));

        EnterPin(First, "1234");
        EnterPin(Second, "1243");
        Await(LoginFault.PinsDiffer);
        EnterPin(First, "2468");
        // The refusal applies to one answer only, so the second Proceed sends the PIN already
        // entered and succeeds.
        CloudAnswers("/api/v1/velkan/account/password", 500, """{"errorType":"Standard","message":"Not now"}""");
        EnterPin(Second, "2468");
        Await("Unable to set new pin\nNot now");
        Tap("Proceed");
        AwaitSignedIn<ProfileSceneController>("Falcon");
        Assert.NotNull(GlobalServerSecurityController.Instance.SessionKey); // renewed, so with the new PIN

        Open<LoginSceneController>();
        EnterLogin("falcon");
        EnterPin("Enter your PIN", "2468");
        AwaitSignedIn<ProfileSceneController>("Falcon");
    }

    /// <summary>
    /// In both cases the cloud has saved 2468 without the tablet hearing so. With false, the player
    /// must get in without another entry. With true, the token request fails too, so the player
    /// goes back and chooses 1357, although the cloud no longer knows the old password.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_PIN_that_was_saved_without_an_answer_counts(bool isAnotherChosenAfterwards)
    {
        EnterLogin("falcon");
        EnterPassword("falconry");
        EnterPin(First, "2468");
        CloudLosesAnswer("/api/v1/velkan/account/password");
        if (isAnotherChosenAfterwards) CloudAnswers("/oauth/token", 502);
        EnterPin(Second, "2468");
        if (isAnotherChosenAfterwards)
        {
            Await("Unable to set new pin\nServer is unreachable");
            // The first back leaves the message or the second entry behind, and after the next one
            // the first entry is open again.
            Tap("back");
            Tap("back");
            EnterPin(First, "1357");
            EnterPin(Second, "1357");
        }
        AwaitSignedIn<ProfileSceneController>("Falcon");
    }

    [Fact]
    public void Skip_keeps_the_password_even_after_a_first_PIN()
    {
        EnterLogin("falcon");
        EnterPassword("falconry");
        EnterPin(First, "1234");
        // Only the first entry was made, so 1234 must not reach the account.
        Tap("Skip");
        AwaitSignedIn<ProfileSceneController>("Falcon");
        Assert.NotNull(GlobalServerSecurityController.Instance.SessionKey); // renewed, so not with that PIN

        Open<LoginSceneController>();
        EnterLogin("falcon");
        // The login leads to the password screen and not to the PIN entry, so the account still
        // has its password.
        Await<PasswordUpdateController>();
    }

    [Fact]
    public void Without_the_cloud_the_password_is_not_called_wrong()
    {
        EnterLogin("falcon");
        Await<PasswordUpdateController>();
        // Stopped only after the login was looked up, so that it is the password check that finds
        // no cloud.
        Cloud.Stop();
        EnterPassword("falconry");
        Await("Server is unreachable");
    }

    [Fact]
    public void An_owner_is_refused_and_does_not_stay_signed_in()
    {
        EnterLogin("operator");
        EnterPassword("practice");
        Await(LoginFault.NotVelkanAccountMessage);
        // The password is right for this account, so the refusal must also drop the authorization
        // that came with it.
        Assert.False(GlobalServerSecurityController.Instance.Client.IsAuthorized);

        Press(Key.Escape);
        Press(Key.Escape);
        Await<LoginSceneController>();
    }
}
