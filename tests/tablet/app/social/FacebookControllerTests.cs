using System;
using System.Collections.Generic;
using System.Linq;
using System.Net.Http;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Engine;
using Microsoft.Extensions.Configuration;
using Trevano;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

public sealed class FacebookControllerTests : ScriptedTest
{
    private readonly SocialNetworkHost _host;
    private readonly List<string> _log = [];

    public FacebookControllerTests()
    {
        _host = Driver.Keep(new SocialNetworkHost());
        Configure("12345");
        Device.Links = _host;
        Logger.RecordRegistered += record => { lock (_log) _log.Add(record.Record); };
    }

    private static FacebookController Controller => FacebookController.Instance;

    [Fact]
    public void An_operator_signs_in_and_posts_to_his_page_while_no_secret_is_logged()
    {
        _host.Granted.AddRange(["pages_manage_posts", "pages_show_list"]);
        _host.Answers["GET /me?fields=name,picture.height(100).width(100).redirect(false).fields(url)"] =
            """{"name":"Ann","picture":{"data":{"url":"http://pictures/ann"}}}""";
        _host.Answers["GET /me/accounts"] =
            """{"data":[{"id":"5","name":"Arena","category":"Sport","access_token":"token-of-page-5","tasks":["CREATE_CONTENT","DANCE"]},{"id":"6"}],"paging":{}}""";
        _host.Answers["POST /5/photos"] = """{"id":"1"}""";
        _host.Answers["POST /6/photos"] = "!Malformed access token token-of-page-6";

        Assert.False(Controller.IsInited);
        var (signedIn, login) = SignIn(ReadPermissions.PublicProfile, ReadPermissions.ManagePosts);
        Assert.Equal((true, "77", false), (signedIn, login.CommandResult, login.IsCanceled));
        Assert.Contains(_host.Calls, call => call is ("stranger", "400", _));

        var user = Run(Controller.LoadUser(new FacebookLoadUserCommandParams("me", 100))).Command.CommandResult!;
        Assert.Equal(("Ann", "me", "http://pictures/ann"), (user.UserName, user.FacebookID, user.FacebookPictureUrl));

        var pages = Run(Controller.GetPages()).Command.Pages.Select(page => new FBPageInfo(page)).ToList();
        Assert.Equal([("5", "Arena", "token-of-page-5"), ("6", "", "")], pages.Select(page => (page.Id, page.Name, page.AccessToken)));
        Assert.Equal([PagePermissionType.CREATE_CONTENT], pages[0].Permissions);
        Assert.Empty(pages[1].Permissions);

        Assert.True(Run(Post("5")).Success);
        var (_, _, form) = _host.Calls.Last();
        Assert.Contains("name=\"image\"; filename=\"result.png\"", form);
        Assert.Contains("bytes of the picture", form);
        Assert.False(Run(Post("6")).Success);
        Assert.Contains(_log, record => record.Contains("Post image to page fault. Cancelled: False. Error: Malformed access token ..."));

        Assert.True(Run(Controller.LogOut()).Success);
        Assert.False(Controller.IsLoggedIn);
        Assert.DoesNotContain(_log, record => record.Contains("token-of") || record.Contains(SocialNetworkHost.Code));
    }

    [Fact]
    public void Posts_at_the_same_time_keep_their_tokens_apart_and_the_user_his()
    {
        _host.Answers["POST /5/photos"] = _host.Answers["POST /6/photos"] = "{}";
        _host.Answers["GET /me/accounts"] = """{"data":[]}""";
        SignIn();
        var user = Controller.Network.AccessToken;
        _host.HoldsPhotos = new TaskCompletionSource();
        var ended = 0;
        foreach (var page in new[] { "5", "6" })
            Post(page).AddResponder(new Responder<FacebookPostImageToPage>(_ => ended++));
        Await(() => _host.Calls.Count(call => call.Call.EndsWith("/photos", StringComparison.Ordinal)) == 2);

        Assert.Empty(Run(Controller.GetPages()).Command.Pages);
        _host.HoldsPhotos.SetResult();
        Await(() => ended == 2);

        Assert.Equal(
            [("GET /me/accounts", SocialNetworkHost.UserToken),
                ("POST /5/photos", "token-of-page-5"), ("POST /6/photos", "token-of-page-6")],
            _host.Calls.TakeLast(3).Select(call => (call.Call, call.Token)).Order());
        Assert.Same(user, Controller.Network.AccessToken);
    }

    [Theory]
    [InlineData("error=access_denied&error_reason=user_denied", true, null)]
    [InlineData("error=server_error&error_description=Try+later", false, "Facebook authorization fault: Try later")]
    [InlineData("code=wrong", false, "Facebook authorization fault: bad code")]
    [InlineData("", false, "Requested permissions: public_profile,email. Actually got permissions: public_profile.")]
    [InlineData(null, true, null)]
    public void A_sign_in_that_brings_less_than_asked_for_fails(string? page, bool isCancelled, string? warning)
    {
        _host.PageReports = page;
        var login = Controller.Login(new LoginParams([ReadPermissions.PublicProfile, ReadPermissions.Email]));

        // somebody who closed the browser is waited for, but not for ever
        var (success, command) = Run(login, speed: page is null ? 10_000 : 1);

        Assert.Equal((false, isCancelled), (success, command.IsCanceled));
        Assert.True(warning is null ? !_log.Exists(record => record.Contains("fault")) : _log.Exists(record => record.Contains(warning)));
    }

    [Fact]
    public void Who_closed_the_browser_gets_a_page_when_he_asks_again()
    {
        _host.PageReports = null;
        var login = Controller.Login(new LoginParams());
        Await(() => _host.Pages.Count == 1);
        _host.PageReports = "";
        Assert.Same(login, Controller.Login(new LoginParams()));
        Assert.Equal(2, _host.Pages.Count);
        Assert.True(Run(login).Success);

        var answers = new List<SocialAnswer>();
        foreach (var report in new[] { null, "" })
        {
            _host.PageReports = report;
            Controller.Network.ShowDialog(new("dialog/share", HttpMethod.Get), answers.Add, CancellationToken.None);
        }
        Await(() => answers.Count == 2);
        Assert.Equal((1, 1), (answers.Count(answer => answer.IsCancelled), answers.Count(answer => answer.IsSuccess)));
    }

    [Fact]
    public void Without_an_application_id_everything_fails_at_once()
    {
        Configure("");
        var initialization = Controller.InitFacebook();
        Assert.Same(initialization, Controller.InitFacebook());
        Assert.False(Run(initialization).Success);
        Assert.NotSame(initialization, Controller.InitFacebook());

        Assert.False(SignIn().Success);
        Assert.False(Run(Controller.LoadEmail()).Success);
        Assert.False(Run(Controller.GetPages()).Success);
        Assert.False(Run(Post("5")).Success);
        Assert.Empty(_host.Pages);
    }

    [Fact]
    public void A_command_asks_for_the_permissions_it_lacks_but_signs_nobody_in()
    {
        _host.Answers["GET /me?fields=email"] = """{"email":"ann@example.com"}""";
        Assert.False(Run(Controller.LoadEmail()).Success);
        Assert.Empty(_host.Pages);

        SignIn();
        Assert.True(FacebookController.HasPermissions([ReadPermissions.PublicProfile]));
        Assert.False(FacebookController.HasPermissions([ReadPermissions.PublicProfile, ReadPermissions.Email]));
        _host.Granted.Add("email");

        Assert.Equal("ann@example.com", Run(Controller.LoadEmail()).Command.CommandResult);
        Assert.Equal(2, _host.Pages.Count);

        Driver.Time.Advance(3601);
        Assert.False(Controller.IsLoggedIn || FacebookController.HasPermissions(Array.Empty<string>()));
    }

    [Theory]
    [InlineData("""{"data":null}""", "Empty result data")]
    [InlineData("""{"data":5}""", "Unable to handle the answer")]
    [InlineData("no answer", "can not be read")]
    [InlineData("!too many calls", "too many calls")]
    public void A_useless_list_of_pages_is_a_failure(string answer, string record)
    {
        Log.Allow(record);
        SignIn();
        _host.Answers["GET /me/accounts"] = answer;
        Assert.False(Run(Controller.GetPages()).Success);
        Assert.Contains(_log, line => line.Contains(record));
    }

    [Fact]
    public void Friends_come_by_name_and_requests_only_with_a_sender()
    {
        _host.Granted.Add("user_friends");
        SignIn();
        const string query = ".fields(name,id,picture.fields(url).height(50).width(50).redirect(false)).limit(9)";
        _host.Answers["GET /me/?fields=friends" + query] =
            """{"friends":{"data":[{"name":"Zoe","id":"2"},{"name":"Bob","id":"1","picture":{"data":{"url":"http://pictures/bob"}}}]}}""";
        _host.Answers["GET /me/?fields=invitable_friends" + query] = "{}";
        _host.Answers["GET /me/apprequests?fields=from,data,id"] = """{"data":[{"id":"1"},{"id":"2","data":"x","from":{"id":"3"}}]}""";
        var friends = new LoadFriendsCommandParams(50, 9);

        Assert.Equal(
            [("Bob", "1", "http://pictures/bob"), ("Zoe", "2", "")],
            Run(Controller.LoadAppFriends(friends)).Command.CommandResult!.Select(
                user => (user.UserName, user.FacebookID, user.FacebookPictureUrl)));
        Assert.Empty(Run(Controller.LoadNonAppFriends(friends)).Command.CommandResult!);
        Assert.Equal([new AppRequest("x", "2", "3")], Run(Controller.LoadAppRequests()).Command.CommandResult!);
    }

    [Fact]
    public void Who_closes_a_dialog_has_not_shared_but_may_invite_nobody()
    {
        _host.Granted.Add("publish_actions");
        SignIn();
        var link = new ShareParams("Result", "We won", new Uri("http://arena/result"), null);
        _host.PageReports = "post_id=1";
        Assert.True(Run(Controller.Share(link)).Success);
        Assert.Contains("link=http%3A%2F%2Farena%2Fresult", _host.Pages.Last().Query);

        _host.PageReports = "error_code=4201&error_message=closed";
        Assert.False(Run(Controller.Share(link)).Success);
        var (success, invitation) = Run(Controller.SendGameRequest(new GameRequestParams("Play", "Come", "", ["1", "2"])));
        Assert.Equal((true, false), (success, invitation.CommandResult));
    }

    [Fact]
    public void A_user_writes_on_his_wall_and_deletes_it_again()
    {
        _host.Granted.Add("publish_actions");
        SignIn();
        _host.Answers["GET /me?fields=first_name"] = """{"first_name":"Ann"}""";
        _host.Answers["POST /me/feed"] = """{"id":"9"}""";
        _host.Answers["DELETE /9"] = "true";

        Assert.Equal("Ann", Run(Controller.LoadFirstName(new FacebookLoadUserCommandParams("me", 0))).Command.CommandResult);
        Assert.True(Run(Controller.Post(new PostParams("We won", "http://arena", "", "Result", "", "Arena"))).Success);
        Assert.Equal("message=We+won&link=http%3A%2F%2Farena&name=Result&caption=Arena", _host.Calls.Last().Body);
        Assert.True(Run(Controller.DeleteObject("9")).Success);

        _host.Answers["POST /me/feed"] = "!not now";
        var (success, post) = Run(Controller.Post(new PostParams("http://arena", "", "", "", "")));
        Assert.Equal((false, "not now"), (success, post.CommandResult));
    }

    [Fact]
    public void Only_named_values_with_a_description_have_one()
    {
        Assert.Equal("pages_manage_posts", ReadPermissions.ManagePosts.GetDescription());
        Assert.Null(PagePermissionType.MANAGE.GetDescription());
        Assert.Null(((ReadPermissions)99).GetDescription());
    }

    private void Configure(string appId) =>
        DeploymentSettings.Current = new DeploymentSettings(new ConfigurationBuilder().AddInMemoryCollection(
    [
        new("Facebook:AppId", appId), new("Facebook:GraphAddress", _host.Address),
        new("Facebook:PagesAddress", _host.Address), new("Facebook:ReturnPort", _host.ReturnPort.ToString()),
    ]).Build());

    private (bool Success, FacebookLoginCommand Command) SignIn(params ReadPermissions[] permissions) =>
        Run(Controller.Login(new LoginParams(permissions)));

    private static AsyncToken<FacebookPostImageToPage> Post(string page) => Controller.PostImageToPage(
        new FacebookPostImageToPage.PostParams(
            Encoding.ASCII.GetBytes("bytes of the picture"), "result.png", page, "token-of-page-" + page));

    private (bool Success, T Command) Run<T>(AsyncToken<T> token, double speed = 1)
    {
        (bool, T)? outcome = null;
        token.AddResponder(new Responder<T>(command => outcome = (true, command), command => outcome = (false, command)));
        Await(() => outcome is not null, speed);
        return outcome!.Value;
    }
}
