/*
 * Drives the sharing of a game's result to a social network page, from the tap on the post button
 * through the sign-in in the browser and the choice of a page to the closing message. The
 * constructor runs before each test and leaves a practice game with its winner on screen, so the
 * tests begin with the tap. Troubles are arranged in the practice cloud before that tap, and what
 * arrived there is read back through Posts. Besides the successful course, the tests cover
 * failures, giving up half-way and the return of the scoreboard's settings.
 */
using System.Linq;
using System.Text.Json.Nodes;
using SkiaSharp;
using Trevano.Core;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>The result of a game of the practice arena goes to a page of the practice cloud's social network.</summary>
public sealed class PostingTests : PracticeTest
{
    private const string Post = "Post the result", Page = "Friday Night League";
    private const string Success = "Game results has been successfully shared to Facebook";
    private const string Cancelled = "Share to Facebook has been canceled";

    public PostingTests()
    {
        // Read for its effect alone, before the menu opens; the value is dropped.
        _ = Cloud;
        OpenMenu();
        Tell("create button-verdict");
        Tell("state ManualEnd");
        Tap("Manage active games");
        Tap("Red");
        Tap("Apply");
        Await("Game Over");
        // The game is over but its winner is not announced yet, so the result can not be posted;
        // the tests may tap only after step 5 has brought the winner.
        Assert.False(CanTap(Post));
        Tell("step 5");
        Await("Red WINS");
    }

    /// <summary>
    /// Downloads the list anew at each use, so an assertion sees the posts as they are at that
    /// moment.
    /// </summary>
    private JsonArray Posts => JsonNode.Parse(Browser.Download($"{Cloud.Address}/practice/posts"))!.AsArray();

    [Fact]
    public void The_chosen_page_receives_the_scoreboard_and_nothing_that_lay_over_it()
    {
        Tap(Post);
        Await<PlayersScoreboardSceneController>();
        // Raised while the scoreboard is up and before the browser opens, so that it lies over the
        // scoreboard when the picture for the post is made.
        UIManager.ShowWarningDialog("Not for the public");
        Await(() => Browser.IsOpen);
        CloseWarning("Not for the public");
        // The sign-in notice and the sign of the back button are on screen now but must be missing
        // from the post, so both are hidden before the reference picture is taken.
        Driver.Find("Sign in to Facebook in your browser").Parent!.Active = false;
        Current<PlayersScoreboardSceneController>().View.BackButton.Sign!.Enabled = false;
        // Has to be taken before the sign-in goes on, because the page chooser then covers the
        // scoreboard.
        using var scoreboard = Driver.TakePicture(0.75f);

        Browser.Follow("Allow");
        Await("Practice Arena");
        Assert.False(Shows("Arena Fan Club"));
        Tap(Page);
        CloseWarning(Success);
        Await<AdminSceneController>();

        var post = Assert.Single(Posts)!;
        Assert.Equal((Page, "Vorbelkantis.png"), ($"{post["page"]}", $"{post["file"]}"));
        using var posted = SKBitmap.Decode(Browser.Download($"{post["picture"]}"));
        // Compares pixel by pixel, so even a small remnant of the warning or the notice fails the
        // test.
        Assert.True(scoreboard.Pixels.SequenceEqual(posted.Pixels), "the posted picture is not the scoreboard");
        AssertNoBreaches();
    }

    /// <summary>
    /// A trouble that begins with a slash is a path that answers with status 500; another one is a
    /// value for the cloud's managed pages. The choice is what is tapped in the page chooser, and
    /// null means that the post fails before a choice is made.
    /// </summary>
    [Theory]
    [InlineData("Cancel", null, null, "Login to Facebook has been canceled")]
    [InlineData("Allow", "/social/oauth", null, "Can not login to Facebook")]
    [InlineData("Allow", "/social/me/accounts", null, "Can not load available Facebook Pages")]
    [InlineData("Allow", "None", null, "No Facebook Page found. Please create a Facebook Page for your business")]
    [InlineData("Allow", "ReadOnly", null,
        "You have no Facebook Page with permission to publish posts. Please configure required Facebook Page")]
    [InlineData("Allow", null, "Cancel", "Facebook Page not selected")]
    [InlineData("Allow", "/social/503/photos", Page, "Can not share to Facebook")]
    public void Each_failure_has_its_text_and_leaves_the_scoreboard_usable(string signIn, string? trouble, string? choice, string text)
    {
        if (trouble is ['/', ..]) Cloud.Tell("trouble", new { kind = "Answer", path = trouble, status = 500, body = "{}" });
        else if (trouble is not null) Cloud.Tell($"pages?managed={trouble}");
        Tap(Post);
        Await(() => Browser.IsOpen);
        Browser.Follow(signIn);
        if (choice is not null) Tap(choice);

        CloseWarning(text);
        Current<PlayersScoreboardSceneController>();
        // After the message is closed nothing may go on blocking the screen: no blocker, no
        // progress view, and nothing has reached the cloud.
        Assert.False(UIManager.IsShowedBlocker);
        Assert.Null(Driver.Stage.Find<PostProgressView>());
        Assert.Empty(Posts);
    }

    [Fact]
    public void Who_leaves_the_scoreboard_has_given_up()
    {
        Tap(Post);
        Await(() => Browser.IsOpen);
        Tap("back");
        CloseWarning(Cancelled);
        // The browser is still open after the post was given up, so the sign-in can succeed late.
        // It logs in, but must neither revive the command nor bring up the page chooser.
        Browser.Follow("Allow");
        Await(static () => FacebookController.Instance.IsLoggedIn);
        Assert.DoesNotContain(Driver.Stage.FindAll<ShareViaFacebookCommand>(), static post => post.IsRunning);
        Assert.False(Shows(Page));
    }

    [Fact]
    public void The_scoreboards_are_set_up_as_before_once_the_posted_one_is_left()
    {
        var setUp = ScoreboardBrowserUIManager.Instance.Scoreboard;
        // Set to true by hand, so that the last check can tell a restored value from one that the
        // post left behind.
        setUp.ShowAutoScroll = true;
        Tap(Post);
        Await<PlayersScoreboardSceneController>();
        // Posting switches the timer off for its own scoreboard; leaving has to switch it on
        // again, in the settings as well as in the toggle of the managing view.
        Assert.False(setUp.ShowTimer);
        Await(() => Browser.IsOpen);
        Tap("back");
        CloseWarning(Cancelled);
        Assert.Equal((ScoreboardType.TotalTeamScore, true, true), (setUp.Type, setUp.ShowTimer, setUp.ShowAutoScroll));
        Assert.True(Driver.Stage.Find<ScoreboardManageSceneView>()!.TglShowTime.isOn);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_next_game_has_the_usual_scoreboard_with_all_its_teams_though_a_post_failed_on_it(bool showsPregame)
    {
        ScoreboardBrowserUIManager.Instance.Scoreboard.ShowPregameScreen = showsPregame;
        Tap(Post);
        Await(() => Browser.IsOpen);
        Browser.Follow("Cancel");
        CloseWarning("Login to Facebook has been canceled");
        Tell("create button-trio");
        Tell("state Playing");
        Await<TotalTeamScoreboardSceneController>();
        Assert.True(Shows("Red") && Shows("Green"));
    }

    [Fact]
    public void A_chooser_that_goes_with_its_screen_ends_the_post()
    {
        Tap(Post);
        Await(() => Browser.IsOpen);
        Browser.Follow("Allow");
        Await(Page);
        // The change of state takes away the screen that holds the chooser, which counts as
        // cancelling and not as a failure.
        Tell("state Playing");
        CloseWarning(Cancelled);
    }

    [Fact]
    public void A_scoreboard_that_does_not_load_fails_the_post()
    {
        // in every frame from the tap on: it loads within a tenth of a second, and once more when a late record of the game comes
        AwaitButton(Post);
        Driver.Tap(Post);
        Await(() =>
        {
            // The condition works as well as checks: at each look it ends the running scene loads
            // as failed, until the message shows.
            foreach (var loading in Driver.Stage.FindAll<ObserveSceneLoadingCompletionCommand>()) loading.Terminate(false);
            return Shows("Can not share to Facebook");
        }, speed: 5);
        Tap("OK");
        Assert.False(UIManager.IsShowedBlocker || Browser.IsOpen);
    }

    [Fact]
    public void The_picture_that_comes_with_the_program_is_posted_from_any_screen()
    {
        // Started as a command, without the post button, while the ordinary game screen is up;
        // that same screen must be current again afterwards.
        Command.Execute<SharePictureViaFacebookCommand>();
        Await(() => Browser.IsOpen);
        Browser.Follow("Allow");
        Tap(Page);
        CloseWarning(Success);
        Current<GameActiveSceneController>();
        Assert.Single(Posts);
    }
}
