/*
 * Runs the log-in, the log-out and the posting of a social account through the options screen,
 * with a simulated browser and the practice cloud giving the answers. The constructor switches the
 * tablet on and opens the options, so both tests start logged out at the LogIn button. LogIn
 * drives the browser up to the operator's answer and returns at once, which leaves the caller to
 * wait for the outcome. Run does that waiting for direct calls to the controller.
 */
using System;
using Engine;
using SkiaSharp;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>The account card of the options, against the practice cloud's social network.</summary>
public sealed class SocialAccountTests : PracticeTest
{
    private const string Account = "Robin Marsh", PlayersCode = "kim-signs-in", PlayersPin = "1111";

    public SocialAccountTests()
    {
        Settings["DeveloperPanel"] = "true";
        SwitchOn();
        OpenOptions();
    }

    [Fact]
    public void The_operator_cancels_fails_logs_in_and_logs_out()
    {
        LogIn("Cancel");
        Await(() => Log.Has("The log-in was cancelled"));
        Settle();
        Assert.False(Shows("Can not login"));

        // With times = 1 the token request fails once, so the log-in after it meets a working
        // cloud.
        Cloud.Tell("trouble", new { kind = "Answer", path = "/social/oauth/access_token", times = 1, status = 500, body = "{}" });
        // a second tap only opens the page again
        Tap("LogIn");
        LogIn("Allow");
        CloseWarning("Can not login");
        // Closing one warning must leave none behind, although LogIn was tapped twice.
        Assert.False(Shows("Can not login"));

        LogIn("Allow");
        Await(Account);
        Await(static () => Current<AdminOptionsSceneController>().View.FacebookProfile.Avatar.Host.Active);
        Tap("LogOut");
        AwaitButton("LogIn");
        Assert.False(Shows(Account) || FacebookController.Instance.IsLoggedIn);

        // whoever comes back to the screen while the browser still asks
        Tap("LogIn");
        Await(() => Browser.IsOpen);
        // Leaves the options with the browser still open; the answer given after the return must
        // reach the screen that is open by then.
        Press(Key.Escape);
        Tap("Options");
        AwaitButton("LogIn");
        Browser.Follow("Allow");
        Await(Account);
        AwaitButton("LogOut");
    }

    [Fact]
    public void The_developer_panel_holds_no_secret_of_sign_ins_and_posts()
    {
        // Read before the player signs in, because the same property is read again below for the
        // player's token.
        var sessionKey = GlobalServerSecurityController.Instance.SessionKey!;
        var isPlayerIn = false;
        GlobalServerSecurityController.Instance.VelkanClient.AuthorizeViaSigninCode(PlayersCode).AddListener(_ => isPlayerIn = true);
        Await(() => isPlayerIn);
        LogIn("Allow");
        Await(Account);
        var social = FacebookController.Instance;
        var page = new FBPageInfo(Run(social.GetPages()).Pages[0]);
        using var picture = Driver.TakePicture(scale: 0.05f);
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        Run(social.PostImageToPage(new(png.ToArray(), "result.png", page.Id, page.AccessToken)));

        Press(Key.Escape);
        AwaitButton("Options");
        Press(Key.Escape);
        Tap("Ok");
        Retype("login field", "kim");
        Tap("Log In");
        Await("Enter your PIN");
        foreach (var digit in PlayersPin) Tap($"{digit}");
        Tap("Proceed");
        AwaitButton("Add to game");
        var playersToken = GlobalServerSecurityController.Instance.SessionKey!;
        Tap("Add to game");
        Cloud.Stop();
        OpenOptions();

        var kept = DebugPanel.Instance.Console.Log + DebugPanel.Instance.Protocol.Log;
        // This hit and the one on ENTER_PLAYER_TO_ARENA prove that the traffic was logged; on an
        // empty text the searches for secrets would pass too.
        Assert.Contains("\"AuthCode\":\"***\"", kept);
        Assert.DoesNotMatch("AuthCode\":\"[^*]", kept);
        Assert.Contains("ENTER_PLAYER_TO_ARENA", kept);
        // ids, times and port numbers may hold the same digits
        Assert.DoesNotMatch($@"(?<![\w.-]){PlayersPin}(?![\w-])", kept);
        var clientSecret = Cloud.Settings.ClientSecret("corranterminalbyuserclient");
        Assert.All(["practice", PlayersCode, playersToken, sessionKey, clientSecret, social.Network.AccessToken!.Text, page.AccessToken],
            secret => Assert.DoesNotContain(secret, kept, StringComparison.Ordinal));
    }

    /// <summary>
    /// Turns a callback into a return value: the responder fills done, and null stands for "not
    /// finished", so a step that hands over null would not end the wait.
    /// </summary>
    private T Run<T>(AsyncToken<T> step) where T : class
    {
        T? done = null;
        step.AddResponder(new Responder<T>(command => done = command));
        Await(() => done is not null || Browser.IsOpen);
        // it may ask for one more permission
        if (Browser.IsOpen) Browser.Follow("Allow");
        Await(() => done is not null);
        return done!;
    }

    private void OpenOptions()
    {
        Tap("Login as Admin");
        Await("password field");
        SignIn();
        Tap("Options");
    }

    private void LogIn(string answer)
    {
        Tap("LogIn");
        Await(() => Browser.IsOpen);
        Browser.Follow(answer);
    }
}
