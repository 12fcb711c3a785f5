/*
 * Checks what follows a scan on the start view: a player signed in by a QR code or a card, a new
 * account for a card, or a text that explains the refusal. Codes come in by two ways: ScanPicture
 * holds a picture before a simulated camera and taps the button, while ScanAction encrypts an
 * action and hands it to Scan. Failures of the cloud are arranged before the scan that is to meet
 * them.
 */
using System;
using System.IO;
using Engine;
using Trevano.Encryption;
using Xunit;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;
using ZXing;

namespace Vorbelkantis.Tests.UI;

public sealed class ScanTests : KioskTest
{
    private const string CardRoute = "/api/v1/velkan/account-ostrel", InvalidCard =
        "Scanned bar code is invalid. Please check if it is correct and try again";

    /// <summary>Holds one of the practice pictures up to the camera.</summary>
    private void ScanPicture(string name)
    {
        var folder = Path.Combine(Folder, name);
        PracticeProgram.WritePictures(folder);
        // The folder receives all the pictures, so the others are deleted to leave the camera just
        // the wanted one, whose file name ends in "-code-of-kim.png" for example.
        foreach (var other in Directory.GetFiles(folder))
            if (!other.EndsWith($"-{name}.png", StringComparison.Ordinal)) File.Delete(other);
        Device.Cameras = new FolderCameras(folder) { TimeToFocus = TimeSpan.Zero };
        Tap("Scan code");
    }

    /// <summary>
    /// Encrypted with the key from the cloud's settings, so that the action itself gets judged and
    /// not a failure to decrypt it.
    /// </summary>
    private void ScanAction(string json) => Scan(new AESEncryption().Encrypt(json, Cloud.Settings.QrKey), BarcodeFormat.QR_CODE);

    [Fact]
    public void A_code_that_is_good_once_leaves_its_player_signed_in()
    {
        ScanPicture("code-of-kim");
        AwaitSignedIn<ProfileSceneController>("Kim");

        Open<LoginSceneController>();
        // The camera still holds kim's picture, so this is the same code a second time, and it has
        // to be used up by now.
        Tap("Scan code");
        Await("User with such QR code not found");

        ScanPicture("code-of-newcomer");
        AwaitSignedIn<WaiversSceneController>("Newcomer");
    }

    [Fact]
    public void A_code_whose_player_could_not_be_loaded_can_be_scanned_again()
    {
        // Two rounds show that the code survives repeated failures. Each must also end with no
        // authorization left over, or a player without a profile would count as signed in.
        foreach (var _ in (int[])[1, 2])
        {
            CloudAnswers("/api/v1/velkan/profile", 500);
            ScanPicture("code-of-kim");
            Await("Unable to load global player profile");
            Assert.False(GlobalServerSecurityController.Instance.Client.IsAuthorized);
        }
        ScanPicture("code-of-kim");
        AwaitSignedIn<ProfileSceneController>("Kim");
    }

    [Fact]
    public void A_card_signs_in_its_holder_and_not_whoever_typed_a_PIN_before()
    {
        EnterLogin("kim");
        Await("Enter your PIN");
        // The whole PIN is typed and then abandoned, so the card that follows must not pick up
        // anything of kim's.
        foreach (var digit in "1111") Tap($"{digit}");
        Tap("back");

        ScanPicture("card-of-cardinal");
        AwaitSignedIn<ProfileSceneController>("Cardinal");
        Assert.False(Log.Has("4006381333931"));
    }

    [Fact]
    public void Only_a_card_that_the_partner_knows_gets_an_account()
    {
        ScanPicture("unknown-card");
        CloseWarning(InvalidCard);

        CloudLosesAnswer(CardRoute);
        ScanPicture("unclaimed-card");
        // The account gets its name although the cloud's answer was lost. The name ends in the
        // last four digits of the bar code: 5901234123457 gives card3457.
        AwaitSignedIn<WaiversSceneController>("card3457");
        var opened = Assert.IsType<WaiversSceneController.Params>(Current<WaiversSceneController>().Args[0]);
        Assert.Equal("5901234123457", Assert.IsType<PlayerCredential.Card>(opened.Credential).Barcode);
    }

    [Fact]
    public void After_a_refused_scan_staff_still_reach_the_link()
    {
        ScanPicture("unknown-card");
        CloseWarning(InvalidCard);
        Tap("arena wifi");
        Assert.NotNull(Driver.Stage.Find<ConnectToCorranPopUpController>());
    }

    [Fact]
    public void A_card_is_registered_once_and_every_failure_leads_back_to_the_start()
    {
        CloudAnswers(CardRoute, 409, """{"errorType":"Conflict","code":"DuplicateBardcode"}""");
        Scan("123", BarcodeFormat.CODE_128);
        // A bar code that is already taken is no failed registration: the program goes on to sign
        // in with it, and the text is that of the failed sign-in.
        Await("Unable to authorize Velkan via barcode");

        CloudAnswers(CardRoute, 500);
        Scan("123", BarcodeFormat.CODE_128);
        CloseWarning("Unable to register Velkan account");

        // Comes last because the cloud stays stopped for the rest of the test.
        Cloud.Stop();
        Scan("123", BarcodeFormat.CODE_128);
        Await("Server is unreachable");
        AwaitButton("Log In");
    }

    [Fact]
    public void A_QR_code_that_signs_nobody_in_ends_in_a_text()
    {
        Scan("a partner's code", BarcodeFormat.QR_CODE);
        CloseWarning(InvalidCard);
        // All three decrypt well and fail later: a bare number, broken JSON, and an object whose
        // action is not known. The text scanned before them was not encrypted at all.
        foreach (var unreadable in (string[])["5", "{", """{"actionType":"Other"}"""])
        {
            ScanAction(unreadable);
            CloseWarning(InvalidCard);
        }

        // A known action without its data gets a text of its own.
        ScanAction("""{"actionType":0}""");
        Await("Unsupported QR Code");

        Settings["QrKey"] = "";
        ScanAction("""{"actionType":0,"data":{"token":"kim-signs-in"}}""");
        Await("Unable to authorize Velkan via QR code");
    }

    [Fact]
    public void A_profile_that_cannot_be_loaded_after_a_scan_is_told_on_the_start_view()
    {
        // The card itself is accepted and only the profile fails, so the authorization already
        // gained has to be given up again.
        CloudAnswers("/api/v1/velkan/profile", 500);
        Scan("4006381333931", BarcodeFormat.EAN_13);

        Await("Unable to load global player profile");
        AwaitButton("Scan code");
        Assert.False(GlobalServerSecurityController.Instance.Client.IsAuthorized);
    }
}
