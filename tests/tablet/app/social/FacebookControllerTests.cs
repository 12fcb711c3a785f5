/*
 * Drives the social network commands of the controller against the practice cloud, with a played
 * browser for the pages a user would see. The constructor applies the settings and collects the
 * log, which tests search for warnings and for secrets. Run starts from a command's token and
 * gives its outcome, while Browser.Follow and Browser.Return end the open page. Allow signs in for
 * the tests that need a user, and Answer and Refuse make the cloud give a set answer on one path.
 */
using System;
using System.Collections.Concurrent;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Http;
using System.Net.Sockets;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

/// <summary>Signing in to the social network of the practice cloud, and posting to its pages.</summary>
public sealed class FacebookControllerTests : SocialTest
{
    private static readonly byte[] Picture = File.ReadAllBytes(Path.Combine(Folders.Assets, "Textures/scoreboard_screenshot.png"));

    /// <summary>
    /// A concurrent queue, so that records can be added from other threads while a test reads them.
    /// </summary>
    private readonly ConcurrentQueue<string> _log = new();

    public FacebookControllerTests()
    {
        // The value is discarded: the property is read for its effect alone, before the settings
        // are taken.
        _ = Cloud;
        TakeSettings();
        Logger.RecordRegistered += record => _log.Enqueue(record.Record);
    }

    [Fact]
    public void An_operator_signs_in_and_posts_to_his_page_while_no_secret_is_logged()
    {
        Assert.False(Controller.IsInited);
        var code = "";
        var (signedIn, login) = Run(Controller.Login(new LoginParams([ReadPermissions.PublicProfile, ReadPermissions.PagesShowList])), () =>
        {
            // The strangers come while the sign-in is still open, so its success below also shows
            // that they did not end it.
            LetStrangersTry();
            // The code is kept only to search the log for it at the end.
            code = Browser.Follow("Allow")["code"]!;
        });
        Assert.Equal((true, "7001", false), (signedIn, login.CommandResult, login.IsCanceled));

        var user = Run(Controller.LoadUser(new FacebookLoadUserCommandParams("me", 100))).Command.CommandResult!;
        Assert.Equal(
            ("Robin Marsh", "me", $"{Cloud.Address}/social/7001/picture"), (user.UserName, user.FacebookID, user.FacebookPictureUrl));

        var pages = LoadPages();
        Assert.Equal(
            [("501", "Practice Arena", true), ("502", "Arena Fan Club", false), ("503", "Friday Night League", true)],
            pages.Select(page => (page.Id, page.Name, page.Permissions.Contains(PagePermissionType.CREATE_CONTENT))));

        Assert.True(Run(Post(pages[0])).Success);
        Assert.Contains("result.png", Encoding.UTF8.GetString(Cloud.Read("/practice/posts")));
        // The error repeats the token of the page, so the log must show "..." in its place.
        Refuse("/social/503/photos", $"Malformed access token {pages[2].AccessToken}");
        Assert.False(Run(Post(pages[2])).Success);
        Assert.Contains(_log, record => record.Contains("Post image to page fault. Cancelled: False. Error: Malformed access token ..."));

        // The secrets are gathered while the user is still signed in, and the log is searched
        // after the sign-out so that its records count too.
        string[] secrets = [code, Controller.Network.AccessToken!.Text, .. pages.Select(page => page.AccessToken)];
        Assert.True(Run(Controller.LogOut()).Success);
        Assert.False(Controller.IsLoggedIn);
        Assert.DoesNotContain(_log, record => secrets.Any(record.Contains));
    }

    [Fact]
    public void Posts_at_the_same_time_keep_their_tokens_apart_and_the_user_his()
    {
        Allow(ReadPermissions.PagesShowList);
        var (user, pages) = (Controller.Network.AccessToken, LoadPages());
        // The path is the common beginning of pages 501 and 503, and two delays serve the two
        // posts. Both are meant to be still under way when the pages are loaded below.
        Cloud.Tell("trouble", new { kind = "Slow", path = "/social/50", times = 2, seconds = 0.3 });
        var posted = 0;
        // The page in between, 502, is left out because it does not permit creating content.
        foreach (var page in new[] { pages[0], pages[2] })
            Post(page).AddResponder(new Responder<FacebookPostImageToPage>(_ => posted++, _ => { }));

        // the network refuses each of the three calls with the token of another
        Assert.Equal(3, LoadPages().Length);
        Await(() => posted == 2);
        // Posting uses the tokens of the pages, and this must not replace the token object of the
        // user.
        Assert.Same(user, Controller.Network.AccessToken);
    }

    /// <summary>
    /// The report is what the browser brings back; "Allow" follows the real page and null means
    /// that nobody returns. A denial by the user and a missing return both count as cancelled and
    /// bring no warning. The other three are failures with a warning: the "+" in "Try+later" is
    /// read as a space, a wrong code is refused, and the last one lacks email, which was asked for
    /// but declined.
    /// </summary>
    [Theory]
    [InlineData("error=access_denied&error_reason=user_denied", true, null)]
    [InlineData("error=server_error&error_description=Try+later", false, "Facebook authorization fault: Try later")]
    [InlineData("code=wrong", false, "Facebook authorization fault: Invalid verification code")]
    [InlineData("Allow", false, "Requested permissions: public_profile,email. Actually got permissions: public_profile.")]
    [InlineData(null, true, null)]
    public void A_sign_in_that_brings_less_than_asked_for_fails(string? report, bool isCancelled, string? warning)
    {
        Answer("/social/me", """
            {"id":"7","permissions":{"data":[{"permission":"public_profile","status":"granted"},
                {"permission":"email","status":"declined"}]}}
            """);
        var login = Controller.Login(new LoginParams([ReadPermissions.PublicProfile, ReadPermissions.Email]));

        // somebody who closed the browser is waited for, but not for ever
        var (success, command) = report switch
        {
            null => Run(login, speed: 10_000),
            "Allow" => Run(login, () => Browser.Follow(report)),
            _ => Run(login, () => Browser.Return(report)),
        };

        Assert.Equal((false, isCancelled), (success, command.IsCanceled));
        // Where no warning is expected, no record may contain the word "fault" at all.
        Assert.Equal(warning is not null, _log.Any(record => record.Contains(warning ?? "fault")));
    }

    [Fact]
    public void Who_closed_the_browser_gets_a_page_when_he_asks_again()
    {
        var login = Controller.Login(new LoginParams());
        // Closing makes sense only once the page is open, and the login is still waiting after it.
        Await(() => Browser.IsOpen);
        Browser.Close();
        // Asking again while the first login waits gives the same token back, but opens the page
        // anew; Run waits for that page.
        Assert.Same(login, Controller.Login(new LoginParams()));
        Assert.True(Run(login, () => Browser.Follow("Allow")).Success);

        var answers = new ConcurrentQueue<SocialAnswer>();
        for (var time = 0; time < 2; time++)
        {
            Browser.Close();
            Controller.Network.ShowDialog(new("dialog/share", HttpMethod.Get), answers.Enqueue, CancellationToken.None);
        }
        // Two dialogs were shown but the browser returns only once. Still both are answered: one
        // succeeds and the other is cancelled, so no caller is left waiting.
        Browser.Return("");
        Await(() => answers.Count == 2);
        Assert.Equal((1, 1), (answers.Count(answer => answer.IsCancelled), answers.Count(answer => answer.IsSuccess)));
    }

    [Fact]
    public void Without_an_application_id_everything_fails_at_once()
    {
        Settings["Facebook:AppId"] = "";
        // The current settings were built in the constructor, so they are built again after the
        // change.
        TakeSettings();
        var initialization = Controller.InitFacebook();
        // While the initialization is running, a second call shares its token. After the failure a
        // further call starts a new attempt.
        Assert.Same(initialization, Controller.InitFacebook());
        Assert.False(Run(initialization).Success);
        Assert.NotSame(initialization, Controller.InitFacebook());

        Assert.False(Run(Controller.Login(new LoginParams())).Success);
        Assert.False(Run(Controller.LoadEmail()).Success);
        Assert.False(Run(Controller.GetPages()).Success);
        Assert.False(Run(Controller.PostImageToPage(new(Picture, "result.png", "501", "token"))).Success);
        Assert.False(Browser.IsOpen);
    }

    [Fact]
    public void A_command_asks_for_the_permissions_it_lacks_but_signs_nobody_in()
    {
        // Without a signed-in user the command fails and opens no page.
        Assert.False(Run(Controller.LoadEmail()).Success);
        Assert.False(Browser.IsOpen);

        Allow(ReadPermissions.PublicProfile);
        Assert.True(FacebookController.HasPermissions([ReadPermissions.PublicProfile]));
        Assert.False(FacebookController.HasPermissions([ReadPermissions.PublicProfile, ReadPermissions.Email]));
        // Here a user is signed in but lacks the email permission, so the command itself opens the
        // page to ask for it and then goes on to load the address.
        Assert.Equal("robin@example.com", Run(Controller.LoadEmail(), () => Browser.Follow("Allow")).Command.CommandResult);

        Driver.Time.Advance(3601);
        // Once the sign-in has run out, not even an empty list of permissions counts as held.
        Assert.False(Controller.IsLoggedIn || FacebookController.HasPermissions(Array.Empty<string>()));
    }

    /// <summary>
    /// The first three cases are answers that arrive but can not be used: no data, data of the
    /// wrong type and text that is not JSON. With null the cloud refuses the call, and the expected
    /// record is then the message of that refusal.
    /// </summary>
    [Theory]
    [InlineData("""{"data":null}""", "Empty result data")]
    [InlineData("""{"data":5}""", "Unable to handle the answer")]
    [InlineData("no answer", "can not be read")]
    [InlineData(null, "too many calls")]
    public void A_useless_list_of_pages_is_a_failure(string? answer, string record)
    {
        Log.Allow(record);
        Allow();
        if (answer is null) Refuse("/social/me/accounts", record);
        else Answer("/social/me/accounts", answer);
        Assert.False(Run(Controller.GetPages()).Success);
        Assert.Contains(_log, line => line.Contains(record));
    }

    [Fact]
    public void A_page_may_come_with_missing_members_and_unknown_tasks()
    {
        Allow();
        Answer("/social/me/accounts", """{"data":[{"id":"5","tasks":["CREATE_CONTENT","DANCE"]},{"id":"6"}],"paging":{}}""");
        var pages = LoadPages();
        Assert.Equal([PagePermissionType.CREATE_CONTENT], pages[0].Permissions);
        // Missing names and tokens become empty strings and missing tasks an empty list, while the
        // unknown task DANCE is left out above.
        Assert.Equal(("6", "", "", 0), (pages[1].Id, pages[1].Name, pages[1].AccessToken, pages[1].Permissions.Count()));
    }

    [Fact]
    public void Only_named_values_with_a_description_have_one()
    {
        Assert.Equal("pages_manage_posts", ReadPermissions.ManagePosts.GetDescription());
        Assert.Null(PagePermissionType.MANAGE.GetDescription());
        // The cast makes a value without a name in the enumeration, which must give null and not
        // an exception.
        Assert.Null(((ReadPermissions)99).GetDescription());
    }

    private static AsyncToken<FacebookPostImageToPage> Post(FBPageInfo page) =>
        Controller.PostImageToPage(new(Picture, "result.png", page.Id, page.AccessToken));

    private void Allow(params ReadPermissions[] permissions) =>
        Assert.True(Run(Controller.Login(new LoginParams(permissions)), () => Browser.Follow("Allow")).Success);

    private FBPageInfo[] LoadPages() => [.. Run(Controller.GetPages()).Command.Pages.Select(page => new FBPageInfo(page))];

    private void Answer(string path, string body, int status = 200) => Cloud.Tell("trouble", new { kind = "Answer", path, status, body });

    /// <summary>
    /// The text goes into the JSON unescaped, so it must not contain quotes or backslashes.
    /// </summary>
    private void Refuse(string path, string error) => Answer(path, $$$"""{"error":{"message":"{{{error}}}"}}""", status: 400);

    /// <summary>Anybody can reach the return address: with a broken request, or to get an account of his own in.</summary>
    private void LetStrangersTry()
    {
        var back = new Uri(Browser.Query["redirect_uri"]!);
        // The calls run on another thread, while Await below keeps the test going until they are
        // answered.
        var refusal = Task.Run(async () =>
        {
            using var stray = new TcpClient(back.Host, back.Port);
            // Written to the socket by hand, because an HTTP client would not send a POST without
            // a length. Reading one line waits for the answer before the second stranger comes.
            await stray.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"POST / HTTP/1.1\r\nHost: {back.Authority}\r\n\r\n"));
            await new StreamReader(stray.GetStream()).ReadLineAsync();
            using var stranger = new HttpClient();
            // The state is not the one of the open sign-in, so the code must be refused with
            // status 400.
            return (await stranger.GetAsync($"{back}?state=guessed&code=code-of-a-stranger")).StatusCode;
        });
        Await(() => refusal.IsCompleted);
        Assert.Equal(HttpStatusCode.BadRequest, refusal.Result);
    }
}
