/*
 * Runs the tablet's session against a practice cloud in a process of its own: signing in and out,
 * renewing tokens, signing up, rankings and the choice of the cloud's address. A test starts a web
 * call and hands it to End, which drives the tablet until the result is there; Success also
 * asserts that it went well and unwraps the response. The tablet and the cloud have separate
 * clocks: Pass and Driver.Time move the first, the "advance" command moves the second. The cloud
 * is a class fixture, so what a test changes there is still changed for the tests after it.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Net;
using Engine.UI;
using Trevano.Core;
using Vorbelkantis;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.Cloud.Velkan.Rankings.Rewards;
using Zorvex.Network.RestClient;

namespace Tablet.Tests.Cloud;

public sealed class SessionTests : TabletTest, IClassFixture<PracticeCloud>
{
    private readonly PracticeCloud _cloud;

    /// <summary>
    /// The settings come first because GlobalServerConfig takes its usual address from them. The
    /// update then points the tablet at the port on which this cloud really listens.
    /// </summary>
    public SessionTests(PracticeCloud cloud)
    {
        _cloud = cloud;
        DeploymentSettings.Current = cloud.Settings;
        GlobalServerConfig.Instance.UpdateServerEndpoint(cloud.Address);
    }

    /// <summary>
    /// Looked up at each use instead of being kept in a field, as Instance is static state.
    /// </summary>
    private static GlobalServerSecurityController Session => GlobalServerSecurityController.Instance;

    [Fact]
    public void The_operators_token_is_renewed_when_it_has_run_out()
    {
        Success(Session.Authenticate("operator", "practice"));
        var first = Session.SessionKey;
        Assert.False(End(Session.Authenticate("kim", "0000")).IsSuccessful); // whoever could not sign in gets no token later either
        Assert.Equal(AccountType.BusinessOwner, Success(Session.Client.GetAccountAccessInfo())!.Type);

        // One step short of the renewal: after 3599 seconds the first token must still be in use.
        // The later Pass(3) brings the tablet to 3602.
        Pass(3599);
        Assert.Equal(first, Session.SessionKey);
        // Puts the cloud's clock forward as well, so that the account request further down shows
        // the new token to be good at a time when the first has run out there too.
        _cloud.Tell("advance?seconds=3601");
        Pass(3);
        // The key is null while a renewal is under way, so being different from the first is not
        // enough.
        Driver.Await(() => Session.SessionKey is not null && Session.SessionKey != first);
        Assert.Equal(AccountType.BusinessOwner, Success(Session.Client.GetAccountAccessInfo())!.Type);

        // After signing out, a wait longer than the token's life must not bring a key back.
        Session.LogOut();
        Pass(4000);
        Assert.Null(Session.SessionKey);
    }

    [Fact]
    public void A_renewal_never_takes_the_place_of_a_player_who_signed_in_since()
    {
        Success(Session.Authenticate("operator", "practice"));
        Success(Session.VelkanClient.AuthorizeViaBarcode("4006381333931"));

        // Well past the 3602 seconds at which the operator alone would have been renewed.
        Pass(3610);

        Assert.NotNull(Session.SessionKey); // a renewal would have begun by signing out
        Assert.Equal("Cardinal", Success(Session.VelkanClient.GetProfile())!.Nickname);
    }

    [Fact]
    public void A_player_who_signs_in_while_a_renewal_is_on_its_way_stays_signed_in()
    {
        // Only the result is kept here. The operator's sign-in on the next line takes over the
        // client, and the player's token is put back once the renewal has begun.
        var player = End(Session.VelkanClient.AuthorizeViaBarcode("4006381333931"));
        Success(Session.Authenticate("operator", "practice"));
        var isRenewed = false;
        // Subscribed after both sign-ins have ended, so the flag stands for the renewal's success
        // and not for theirs.
        Session.Client.WebCallSucceed += _ => isRenewed = true;

        Driver.Time.Advance(3602);
        // A null key shows that the renewal has signed out and still waits for its answer. The
        // player has to come in during this gap, which is why the clock is moved without the
        // frames that Pass would add.
        Driver.Await(() => Session.SessionKey is null);
        Session.Client.SetAccessToken(player);
        Driver.Await(() => isRenewed);

        // The renewal did succeed, yet its token was not taken over.
        Assert.Null(Session.SessionKey);
        Assert.Equal("Cardinal", Success(Session.VelkanClient.GetProfile())!.Nickname);
    }

    [Fact]
    public void Signing_out_during_a_renewal_holds_when_its_answer_comes()
    {
        Success(Session.Authenticate("operator", "practice"));
        var old = Session.SessionKey;
        var hasEnded = false;
        // Either outcome ends the wait, since the test does not depend on whether signing out lets
        // the call finish or makes it fail.
        Session.Client.WebCallSucceed += _ => hasEnded = true;
        Session.Client.WebCallFaulted += _ => hasEnded = true;

        Driver.Time.Advance(3602);
        Driver.Await(() => Session.SessionKey is null);
        Session.LogOut();
        Driver.Await(() => hasEnded);

        Assert.Null(Session.SessionKey);
        Assert.True(Session.Client.IsAuthorizedWith(old));
    }

    [Fact]
    public void A_token_without_a_lifetime_is_not_renewed()
    {
        // The planted answer has a token but says nothing of when it runs out. If that counted as
        // zero seconds, a renewal would be due within the ten that pass below.
        _cloud.Tell("trouble", new { kind = "Answer", path = "/oauth", body = """{"access_token":"t"}""" });
        Success(Session.Authenticate("operator", "practice"));
        Pass(10);

        Assert.Equal("t", Session.SessionKey);
    }

    [Fact]
    public void A_new_player_signs_up_and_signs_the_waiver_at_the_tablet()
    {
        var velkan = Session.VelkanClient;
        Assert.True(Success(velkan.CheckLoginUniqueness(new("Rookie"))));
        var id = Success(Session.RegisterVelkanAccount(new("Rookie", "1234", "", "", "", true, false)));
        // Differs from the first login in case only and is still refused as a duplicate.
        var taken = End(Session.RegisterVelkanAccount(new("rookie", "1234", "", "", "", true, false)));
        Assert.Equal("DuplicateLogin", Assert.IsType<WebCallConflictFault>(taken.Error!.Fault).Code);
        Assert.Equal(VelkanPasswordFormatByLoginStatus.Pin, Success(velkan.GetPasswordFormat(new("Rookie"))));

        Success(Session.Authenticate("Rookie", "1234"));
        Assert.Equal(id, Success(velkan.GetProfile())!.UserId);
        // An account alone has no profile in an arena: this is 404 until the player is registered
        // in arena 1. End is used because Success would fail the test.
        Assert.Equal(HttpStatusCode.NotFound, End(velkan.LoadArenaUserProfile(new(1, id))).HttpStatus);
        Success(velkan.RegisterPlayerInArena(new(1)));
        Assert.True(Success(velkan.LoadArenaUserProfile(new(1, id)))!.Visible);

        var terminal = new CorranTerminalClient(Session.Client);
        // The terminal shares the session's client, so the player is signed out before the
        // terminal authorizes itself.
        Session.LogOut();
        Success(terminal.Authorize());
        var waiver = Success(terminal.GetActiveArenaWaivers(1, id))![0];
        // Gives the first answer of each question: text where the question is a customized one, a
        // tick elsewhere. A question without answers adds nothing.
        var answers = waiver.QuestionDto!.SelectMany(question => question.Answers!.Take(1), (question, answer) =>
            question.Type == WaiverQuestionType.CustomizedQuestion
                ? new PopulatedAnswer(answer.Id, null, "text")
                : new PopulatedAnswer(answer.Id, true, null));
        var session = Success(terminal.PopulateWaiverAnswers(waiver.Id, id, new([.. answers])))!.WaiverResultSessionId;
        Success(terminal.UploadSignatureImage(session, id, new(FileOf("Signature.png", [0x89, 0x50, 0x4E, 0x47]))));
        Success(terminal.ResetVelkanPassword(new("Rookie", "4321", 1, "device", "tablet")));

        // Signing in with 4321 proves the terminal's reset; the same password is then needed as
        // the old one for the change to 1111.
        Success(Session.Authenticate("Rookie", "4321"));
        Success(velkan.UpdateAccountPassword(new("4321", "1111")));
        Success(Session.UpdateProfileAvatar(FileOf("face.jpg", [0xFF, 0xD8])));
        var picture = Success(velkan.GetProfile())!.AvatarUrl!;
        Assert.Equal([0xFF, 0xD8], Success(Session.DownloadProfileAvatar("", picture)));
    }

    /// <summary>
    /// The rewards arrive in one list but must be read as their own subclasses. A weapon reward
    /// holds only an id, which has to be found among the weapon types of the same rankings.
    /// </summary>
    [Fact]
    public void Rewards_come_as_what_they_are()
    {
        Success(Session.VelkanClient.AuthorizeViaBarcode("4006381333931"));
        var rankings = Success(Session.GetArenaRankings(1))!;

        var rewards = rankings.Levels!.SelectMany(level => level.Rewards!).ToList();
        Assert.Contains(rewards, reward => reward is CustomLevelReward { Label: "Free drink" });
        Assert.Contains(
            rewards.OfType<WeaponLevelReward>(), reward => rankings.WeaponTypes!.Any(weapon => weapon.Id == reward.WeaponTypeId));
    }

    [Fact]
    public void The_list_of_an_arenas_levels_fills_in_one_go_and_tries_again_after_a_failure()
    {
        Success(Session.VelkanClient.AuthorizeViaBarcode("4006381333931"));
        var list = new ArenaRankingsPagingProxy(1, currentLevel: 2);
        // Planted before Count is first read. It is not withdrawn, yet the second load succeeds,
        // so the test relies on it being used up by the first.
        _cloud.Tell("trouble", new { kind = "Answer", path = "/api/v1/velkan/arenas", status = 503, body = "" });
        // Count does not wait for the load: it gives 0 until the data is there.
        Assert.Equal((0, 0), (list.Count, list.Count));
        Driver.Await(() => !list.IsLoading);
        Driver.Frames(2);
        Assert.Contains(
            Driver.Stage.FindAll<Text>(), text => text.Value.StartsWith("Can not load arena rankings\n", StringComparison.Ordinal));

        // Asking for the count again after the failure is what the retry follows from; it still
        // gives 0 at first.
        Assert.Equal(0, list.Count);
        Driver.Await(() => list.IsAllDataDownload);
        Assert.Equal(10, list.Count);
        // Indexes start at 0 and levels at 1, so indexes 1 and 2 are levels 2 and 3. With a
        // current level of 2, the reward of level 2 is open and that of level 3 locked.
        Assert.Equal(
            ["2 Free drink False", "3 Rifle True"],
            Enumerable.Range(1, 2).Select(index => list.GetValue<ArenaLevelRankingInfo>(index)!)
                .Select(level => $"{level.Level} {level.Rankings.Single().Name} {level.Rankings.Single().IsLocked}"));
        Assert.False(list.IsLoading);
    }

    /// <summary>
    /// Plain http is taken for this machine only, and text that is no web address is refused. An
    /// address that is taken is kept as it came, even with the line break at its end.
    /// </summary>
    [Theory]
    [InlineData("https://new.example.com\n", true)]
    [InlineData("http://127.0.0.1:81", true)]
    [InlineData("http://new.example.com", false)]
    [InlineData("ftp://new.example.com", false)]
    [InlineData("/etc", false)]
    [InlineData("<html>Not found</html>", false)]
    [InlineData("", false)]
    public void Only_a_safe_address_becomes_the_clouds(string address, bool isTaken)
    {
        var old = GlobalServerConfig.Instance.ServicesEndpoint;
        Assert.Equal(isTaken, GlobalServerConfig.Instance.UpdateServerEndpoint(address));

        // Makes the configuration start afresh, so the comparison shows what was saved and not
        // what was in memory.
        Restart();
        Assert.Equal(isTaken ? address : old, GlobalServerConfig.Instance.ServicesEndpoint);
    }

    [Theory]
    [InlineData("<GlobalServerConfig><Services")]
    [InlineData("<GlobalServerConfig><ServicesEndpoint>http://plain.example.com</ServicesEndpoint></GlobalServerConfig>")]
    public void A_broken_or_unsafe_settings_file_gives_the_usual_address(string file)
    {
        // The constructor has already used the configuration, so the file has an effect only
        // through the restart that follows.
        File.WriteAllText(Path.Combine(Folder, "global-server-config.xml"), file);
        Restart();

        Assert.Equal(_cloud.Settings.CloudAddress, GlobalServerConfig.Instance.ServicesEndpoint);
        // The bad file is also replaced by one with an empty address.
        Assert.Contains("<ServicesEndpoint />", File.ReadAllText(Path.Combine(Folder, "global-server-config.xml")));
    }

    /// <summary>
    /// Imitates a new start of the tablet in the same folder. The settings are static and must be
    /// set again after the reset; the endpoint is left alone, so that it comes from the saved file
    /// or from the settings.
    /// </summary>
    private void Restart()
    {
        Statics.Reset();
        DeploymentSettings.Current = _cloud.Settings;
    }

    private string FileOf(string name, byte[] content)
    {
        var path = Path.Combine(Folder, name);
        File.WriteAllBytes(path, content);
        return path;
    }

    /// <summary>
    /// The response may be null even when the call succeeded, which is why callers that need it add
    /// an exclamation mark.
    /// </summary>
    private TResponse? Success<TRequest, TResponse, TFault>(IWebCall<TRequest, TResponse, TFault> call)
    {
        var result = End(call);
        Assert.True(
            result.IsSuccessful, $"{result.Error?.Status} {result.HttpStatus} {result.RestResponse.Content} {result.Error?.Exception}");
        return result.Response;
    }

    /// <summary>
    /// Asserts nothing about the outcome, so it also serves calls that are meant to fail.
    /// </summary>
    private IWebServiceResult<TRequest, TResponse, TFault> End<TRequest, TResponse, TFault>(IWebCall<TRequest, TResponse, TFault> call)
    {
        var results = new List<IWebServiceResult<TRequest, TResponse, TFault>>();
        call.AddListener(results.Add);
        Driver.Await(() => results.Count > 0);
        return results[0];
    }

    /// <summary>
    /// Moves the tablet's clock in one jump, then runs three frames so that what has come due can
    /// start. The cloud's clock stays where it is.
    /// </summary>
    private void Pass(double seconds)
    {
        Driver.Time.Advance(seconds);
        Driver.Frames(3);
    }
}
