/*
 * Takes a new player through the form, the choice of a PIN and the creation of the account, up to
 * the waiver or back to the start view. The constructor opens the form for each test. The faults
 * strike at different steps, and what counts is whether the account already exists: before that, a
 * failure leads back to the form, and afterwards to a sign-in.
 */
using System.IO;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

public sealed class SignUpTests : KioskTest
{
    private const string AccountRoute = "/api/v1/velkan/account", TokenRoute = "/oauth/token";

    public SignUpTests() => Tap("Join the ranks");

    [Fact]
    public void A_new_player_is_stored_with_the_picture_of_the_first_step_and_asked_for_the_waiver()
    {
        ChoosePhoto();
        FillInSignUp("7up", "ilva@example");
        Tap("OK");
        CloseWarning("Please input valid email");
        FillInSignUp("Falcon");
        Await(LoginRegistrationState.NicknameTaken);
        FillInSignUp("Nightjar", "ilva@example.org");
        EnterPin("Enter Pin", "2468");
        Assert.True(Shows("for Nightjar"));
        // The last two digits are swapped, so the PINs differ and both have to be chosen again.
        EnterPin("Verify your Pin", "2486");
        Await(LoginFault.PinsDiffer);
        ChoosePin();

        AwaitSignedIn<WaiversSceneController>("Nightjar");
        var opened = Assert.IsType<WaiversSceneController.Params>(Current<WaiversSceneController>().Args[0]);
        Assert.NotEmpty(opened.VelkanPlayer.Global.AvatartUrl);
        Assert.Empty(Directory.GetFiles(Path.Combine(Folder, "Images")));
        AssertNoBreaches();
    }

    [Fact]
    public void Without_automatic_sign_in_the_new_player_signs_in_himself_and_hears_of_a_lost_picture()
    {
        // Without automatic sign-in the player lands on the start view, so the warning about the
        // lost picture has to appear there.
        AppModel.Instance.IsAutoLoginEnabled = false;
        CloudAnswers("/api/v1/velkan/avatar", 500);
        ChoosePhoto();
        FillInSignUp("Nightjar");
        ChoosePin();
        Await<LoginSceneController>();
        CloseWarning("Your photo could not be saved. You can add it on your profile.");

        EnterLogin("Nightjar");
        EnterPin("Enter your PIN", "2468");
        AwaitSignedIn<WaiversSceneController>("Nightjar");
    }

    [Fact]
    public void A_refused_account_leads_back_to_the_form_with_the_reason()
    {
        // With the check of the name failing, the taken name gets past the form, and the refusal
        // comes only when the account is created.
        CloudAnswers("/api/v1/user/login/check-uniqueness", 500);
        FillInSignUp("Falcon");
        ChoosePin();
        CloseWarning(LoginRegistrationState.NicknameTaken);

        FillInSignUp("Nightjar");
        CloudAnswers(AccountRoute, 400, """{"errorType":"Validation"}""");
        ChoosePin();
        CloseWarning("Unable to register account.\nNot a well-formed email address");

        // The form has kept its entries, so it can be sent again without being filled in.
        Tap("Ready");
        CloudAnswers(AccountRoute, 500);
        ChoosePin();
        CloseWarning("Unable to register account. Check you internet connection");

        Tap("back");
        Await<LoginSceneController>();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_account_made_without_an_answer_is_its_players(bool isCloudGoneMeanwhile)
    {
        FillInSignUp("Nightjar");
        // The account is made but its answer is lost, so the program must find out that the name
        // now belongs to this very player and not report it as taken.
        CloudLosesAnswer(AccountRoute);
        if (isCloudGoneMeanwhile) CloudAnswers(TokenRoute, 502);
        ChoosePin();
        if (isCloudGoneMeanwhile)
        {
            CloseWarning("Unable to register account. Check you internet connection");
            // Sending the form again is enough: neither the entries nor the PIN are asked for a
            // second time.
            Tap("Ready");
        }
        AwaitSignedIn<WaiversSceneController>("Nightjar");
    }

    [Fact]
    public void Once_the_account_exists_a_failed_sign_in_does_not_lead_back_to_the_form()
    {
        FillInSignUp("Nightjar");
        // Strikes after the account has been made. Going back to the form would invite the player
        // to register the same name twice.
        CloudAnswers(TokenRoute, 502);
        ChoosePin();
        Await<LoginSceneController>();
        CloseWarning("Your account is ready, please log in.\nServer is unreachable");
        SignInPlayer("Nightjar", "2468");
        AwaitSignedIn<WaiversSceneController>("Nightjar");
    }
}
