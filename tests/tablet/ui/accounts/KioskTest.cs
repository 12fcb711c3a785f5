using System;
using Engine;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer.GlobalServer;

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
