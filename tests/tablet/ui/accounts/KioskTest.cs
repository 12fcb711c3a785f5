using System;
using System.IO;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.PopUps.BarcodeScanner;
using Zorvex.CorranCustomer.UI.PopUps.HandSignature;
using ZXing;

namespace Vorbelkantis.Tests.UI;

/// <summary>A tablet at its sign-in, as a player finds it.</summary>
public abstract class KioskTest : PracticeTest
{
    protected KioskTest() => SwitchOn();

    protected void EnterLogin(string login)
    {
        Retype("login field", login);
        Tap("Log In");
    }

    protected void EnterPin(string title, string pin)
    {
        Await(() => Shows(title) && CanTap("1"), what: title);
        foreach (var digit in pin) Tap($"{digit}");
        Tap("Proceed");
    }

    protected void SignInPlayer(string login, string pin)
    {
        EnterLogin(login);
        EnterPin("Enter your PIN", pin);
    }

    /// <summary>Fills in the first step of a sign-up.</summary>
    protected void FillInSignUp(string nickname, string email = "")
    {
        Retype("nickname field", nickname);
        Retype("e-mail field", email);
        Tap("Ready");
    }

    /// <summary>The photo of the first step of a sign-up.</summary>
    protected void ChoosePhoto()
    {
        Await("nickname field");
        var form = Current<ProfileRegistrationSceneController>().View.RegisterLoginSubView;
        TakeFromAlbum(form.BtnPlayerIcon);
        Await(() => form.PlayerIcon.OverrideSprite is not null);
    }

    protected void ChoosePin()
    {
        EnterPin("Enter Pin", "2468");
        EnterPin("Verify your Pin", "2468");
    }

    protected void TakeFromAlbum(Button icon)
    {
        using (var photo = new Texture(40, 40)) File.WriteAllBytes(Path.Combine(Folders.Pictures, "me.png"), photo.EncodePng());
        Tap(icon);
        Tap("Use album");
        Tap("me.png");
    }

    protected void AnswerWaiver()
    {
        Tap("I have read the rules and will keep to them");
        Tap("From friends");
        Retype("answer field", "Mum");
    }

    protected void SignWaiver(string nickname)
    {
        Tap("Sign");
        Assert.Equal($"Signing as {nickname}", Driver.Stage.Find<HandSignaturePopUpView>()!.Signer.Value);
        SampleWaivers.Sign(Driver);
        Tap("Apply");
    }

    protected void Scan(string text, BarcodeFormat format)
    {
        Tap("Scan code");
        Await("No camera found");
        var scanner = Driver.Stage.Find<BarcodeScannerPopUpController>()!;
        scanner.Decoded.Raise(new BarcodeMessage(text, format));
        scanner.Close();
        Settle();
    }

    /// <summary>Waits for the screen, and checks whom the cloud takes the tablet for there.</summary>
    protected void AwaitSignedIn<TScreen>(string nickname) where TScreen : UISceneController
    {
        Await<TScreen>();
        string? caller = null;
        GlobalServerSecurityController.Instance.VelkanClient.GetProfile()
            .AddListener(answer => caller = answer.Response?.Nickname ?? $"{answer.HttpStatus}");
        Await(() => caller is not null);
        Assert.Equal(nickname, caller);
    }

    /// <summary>Nobody touches the tablet, while the link stays up.</summary>
    protected void Idle(double seconds)
    {
        for (var end = Clock.RealTime + seconds; Clock.RealTime < end; AwaitArena()) Driver.Seconds(Math.Min(2, end - Clock.RealTime));
    }

    /// <summary>The cloud's next answer on that path.</summary>
    protected void CloudAnswers(string path, int status, string body = "{}") =>
        Cloud.Tell("trouble", new { kind = "Answer", path, status, body });

    /// <summary>The cloud does the next thing asked of it on that path, and the tablet never hears so.</summary>
    protected void CloudLosesAnswer(string path) => Cloud.Tell("trouble", new { kind = "LostAnswer", path });
}
