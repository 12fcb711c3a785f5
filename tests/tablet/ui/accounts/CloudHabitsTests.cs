/*
 * Takes one visitor through sign-up, waiver, PIN reset, sign-in and a scanned card while the
 * cloud's answers are reworded in a different way for each case. The trouble is told to the cloud
 * before the first tap, so the whole path runs under it, and AwaitSignedIn checks at each stop
 * whom the cloud takes the tablet for.
 */
using Engine;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using ZXing;

namespace Vorbelkantis.Tests.UI;

/// <summary>What a cloud may do in its own way without a visitor noticing.</summary>
public sealed class CloudHabitsTests : KioskTest
{
    /// <summary>
    /// The first pattern matches an empty body or one that mentions a missing profile, even across
    /// line breaks; the second matches digits alone.
    /// </summary>
    private const string NothingToTell = "(?s)^(.*has no profile.*)?$", NothingButAnId = "^\\d*$";
    /// <summary>
    /// With the bodies given below, "level":0 becomes "level":null under Zeros, and "level":7
    /// becomes "level":"7" under Numbers.
    /// </summary>
    private const string Zeros = "\"(\\w+)\":(0|false)", Numbers = "\"(\\w+)\":(\\d+|true)";

    [Theory]
    [InlineData(NothingToTell, 204, "")]
    [InlineData(NothingButAnId, 200, "Saved")]
    [InlineData(Zeros, null, "\"$1\":null")]
    [InlineData(Numbers, null, "\"$1\":\"$2\"")]
    [InlineData("^$", null, "", true)]
    public void A_visitor_signs_up_signs_the_waiver_and_gets_a_new_PIN(string replaces, int? status, string body, bool wantsToken = false)
    {
        Cloud.Tell("trouble", new { kind = "Reword", times = 99, replaces, status, body });
        Cloud.Tell($"sign-up?wantsToken={wantsToken}");

        Tap("Join the ranks");
        ChoosePhoto();
        FillInSignUp("Nightjar");
        ChoosePin();
        AwaitSignedIn<WaiversSceneController>("Nightjar");
        AnswerWaiver();
        SignWaiver("Nightjar");
        AwaitSignedIn<ProfileSceneController>("Nightjar");
        Tap("Add to game");

        AppModel.Instance.ResetCode = "2580";
        EnterLogin("Nightjar");
        Tap("Forgot PIN");
        Retype("reset code field", "2580");
        EnterPin("Enter new pin", "1357");
        EnterPin("Confirm pin", "1357");
        Await<LoginSceneController>();
        SignInPlayer("Nightjar", "1357");
        Await("Photos");
        Press(Key.Escape);

        // The card is new to the cloud, so it leads to the waiver, under a nickname that ends in
        // the last four digits scanned.
        Scan("5901234123457", BarcodeFormat.EAN_13);
        AwaitSignedIn<WaiversSceneController>("card3457");
        AssertNoBreaches();
    }
}
