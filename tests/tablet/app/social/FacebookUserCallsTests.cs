/*
 * Checks friends, requests, dialogs and the wall against a host that gives only the answers each
 * test has written down. The constructor points the application to that host, and SignInWith has
 * to come before the commands of a test. The host finds an answer by the exact method, path and
 * query and refuses whatever it does not know, so the keys also check how the controller builds
 * its calls.
 */
using System;
using System.Linq;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

/// <summary>A user's friends, wall and dialogs.</summary>
public sealed class FacebookUserCallsTests : SocialTest
{
    private readonly ScriptedAnswersHost _host;

    public FacebookUserCallsTests()
    {
        _host = Driver.Keep(new ScriptedAnswersHost());
        // The address is set first, because TakeSettings then builds the settings in use.
        UseSocialNetwork(_host.Address);
        TakeSettings();
    }

    [Fact]
    public void Friends_come_by_name_and_requests_only_with_a_sender()
    {
        SignInWith("user_friends");
        // The 50 and the 9 come from the parameters below: the picture is 50 high and wide, and at
        // most 9 friends are asked for.
        const string query = ".fields(name,id,picture.fields(url).height(50).width(50).redirect(false)).limit(9)";
        _host.Answers["GET /me/?fields=friends" + query] =
            """{"friends":{"data":[{"name":"Zoe","id":"2"},{"name":"Bob","id":"1","picture":{"data":{"url":"http://pictures/bob"}}}]}}""";
        _host.Answers["GET /me/?fields=invitable_friends" + query] = "{}";
        // The first request has no sender and is dropped, so only the one with id 2 is expected.
        _host.Answers["GET /me/apprequests?fields=from,data,id"] = """{"data":[{"id":"1"},{"id":"2","data":"x","from":{"id":"3"}}]}""";
        var friends = new LoadFriendsCommandParams(50, 9);

        // Zoe comes first in the answer but Bob in the result, which is sorted by name. Her
        // missing picture becomes an empty string.
        Assert.Equal(
            [("Bob", "1", "http://pictures/bob"), ("Zoe", "2", "")],
            Run(Controller.LoadAppFriends(friends)).Command.CommandResult!.Select(
                user => (user.UserName, user.FacebookID, user.FacebookPictureUrl)));
        // An answer without the list gives an empty result and not a null one.
        Assert.Empty(Run(Controller.LoadNonAppFriends(friends)).Command.CommandResult!);
        Assert.Equal([new AppRequest("x", "2", "3")], Run(Controller.LoadAppRequests()).Command.CommandResult!);
    }

    [Fact]
    public void Who_closes_a_dialog_has_not_shared_but_may_invite_nobody()
    {
        SignInWith("publish_actions");
        var link = new ShareParams("Result", "We won", new Uri("http://arena/result"), null);
        Assert.True(Run(Controller.Share(link), () => Browser.Return("post_id=1")).Success);
        Assert.Equal("http://arena/result", Browser.Query["link"]);

        // Both commands get this same report. Sharing fails on it, while the game request succeeds
        // with the result false.
        void CloseDialog() => Browser.Return("error_code=4201&error_message=closed");
        Assert.False(Run(Controller.Share(link), CloseDialog).Success);
        var (success, invitation) = Run(Controller.SendGameRequest(new GameRequestParams("Play", "Come", "", ["1", "2"])), CloseDialog);
        Assert.Equal((true, false), (success, invitation.CommandResult));
    }

    [Fact]
    public void A_user_writes_on_his_wall_and_deletes_it_again()
    {
        SignInWith("publish_actions");
        _host.Answers["GET /me?fields=first_name"] = """{"first_name":"Ann"}""";
        _host.Answers["POST /me/feed"] = """{"id":"9"}""";
        _host.Answers["DELETE /9"] = "true";

        Assert.Equal("Ann", Run(Controller.LoadFirstName(new FacebookLoadUserCommandParams("me", 0))).Command.CommandResult);
        Assert.True(Run(Controller.Post(new PostParams("We won", "http://arena", "", "Result", "", "Arena"))).Success);
        // The empty values are left out of the form. The others are encoded, with "+" for the
        // space in "We won".
        Assert.Equal("message=We+won&link=http%3A%2F%2Farena&name=Result&caption=Arena", _host.LastBody);
        Assert.True(Run(Controller.DeleteObject("9")).Success);

        // The "!" makes the host answer with status 400, and the text after it becomes the result
        // of the failed command.
        _host.Answers["POST /me/feed"] = "!not now";
        var (success, post) = Run(Controller.Post(new PostParams("http://arena", "", "", "", "")));
        Assert.Equal((false, "not now"), (success, post.CommandResult));
    }

    /// <summary>
    /// Both answers must be ready before the login, which redeems the code and then reads the
    /// permissions. The host does not look at the code, so "any" will do.
    /// </summary>
    private void SignInWith(string permission)
    {
        _host.Answers["POST /oauth/access_token"] = """{"access_token":"token"}""";
        _host.Answers["GET /me?fields=id,permissions"] = $$$"""
            {"permissions":{"data":[{"permission":"public_profile","status":"granted"},
                {"permission":"{{{permission}}}","status":"granted"}]}}
            """;
        Assert.True(Run(Controller.Login(new LoginParams()), () => Browser.Return("code=any")).Success);
    }
}
