/*
 * Checks how a player's profile is put together from the cloud and from an arena server, and when
 * the player is registered in the arena on the way. The cloud is a practice server shared by the
 * class, which can be told to answer a path differently; the arena is a small fake that notes its
 * requests. A test sets up both, runs the command through Obtain, and compares the result or the
 * error text with the requests noted. The order of those requests is part of what is checked.
 */
using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests.App;

public sealed class PlayerProfileTests : ScriptedTest, IClassFixture<PracticeCloud>
{
    private const string ArenaProfile = "/api/v1/velkan/arenas/1/profile";

    private readonly PracticeCloud _cloud;
    private readonly Accounts _arena = new();

    public PlayerProfileTests(PracticeCloud cloud)
    {
        _cloud = cloud;
        // The cloud outlives each test and so would the troubles told to it; it is told before the
        // sign-in, which needs the cloud's proper answers.
        cloud.Tell("peace");
        DeploymentSettings.Current = cloud.Settings;
        GlobalServerConfig.Instance.UpdateServerEndpoint(cloud.Address);
        CorranGateway.Instance.Accounts = _arena;
        var signedIn = false;
        GlobalServerSecurityController.Instance.Authenticate("kim", "1111").AddListener(_ => signedIn = true);
        Await(() => signedIn);
    }

    /// <summary>An arena server that notes what it is asked and refuses one thing.</summary>
    private sealed class Accounts : IAccountsEndpoint
    {
        public List<string> Requests { get; } = [];
        public bool KnowsPlayer { get; set; }
        public string? Refused { get; set; }
        public RegisterPlayerRequest? Registered { get; private set; }

        public AsyncCall<GetPlayerProfileResponse> GetPlayerProfile(int playerId)
        {
            var call = new AsyncCall<GetPlayerProfileResponse>();
            Answer("profile", () => call.FireSuccess(new GetPlayerProfileResponse { Id = "", Level = 7, Accuracy = 50 }), call.FireFault);
            return call;
        }

        public AsyncCall<bool> GetPlayerRegistration(int playerId)
        {
            var call = new AsyncCall<bool>();
            Answer("known?", () => call.FireSuccess(KnowsPlayer), call.FireFault);
            return call;
        }

        public EmptyAsyncCall RegisterPlayer(RegisterPlayerRequest request)
        {
            var call = new EmptyAsyncCall();
            Registered = request;
            Answer($"register {request.Nickname}", call.FireSuccess, call.FireFault);
            return call;
        }

        /// <summary>
        /// The request is noted even if it is refused. The outcome is posted instead of fired at
        /// once, so that the caller gets the call back and can attach its listeners first. Refused
        /// is compared with the start of the request: "register" also refuses "register Kim", and
        /// null refuses nothing.
        /// </summary>
        private void Answer(string request, Action success, Action fault)
        {
            Requests.Add(request);
            Stage.Post(Refused is { } refused && request.StartsWith(refused, StringComparison.Ordinal) ? fault : success);
        }
    }

    /// <summary>
    /// Comes back once the command has ended, well or badly; callers then read Out or ErrorMessage.
    /// A null arenaId means that no arena is involved.
    /// </summary>
    private ObtainPlayerProfileCommand Obtain(int? arenaId)
    {
        var command = Command.ExecuteOn<ObtainPlayerProfileCommand>(SceneObject.OnStage("sign-in"),
            new ObtainPlayerProfileCommand.Input(AppController.Instance.StateMachine, arenaId));
        Await(() => command.IsFinishing);
        return command;
    }

    private void Trouble(int status, string path, string body = "{}") =>
        _cloud.Tell("trouble", new { kind = "Answer", path, status, body });

    [Fact]
    public void Without_an_arena_the_cloud_alone_is_asked()
    {
        var found = Obtain(null).Out!;
        Assert.Equal(("Kim", true), (found.VelkanPlayer.Global.Nickname, found.VelkanPlayer.Arena!.IsEmpty));
        Assert.Empty(_arena.Requests);
    }

    /// <summary>
    /// The cloud's word comes first. If the player is visible there, the arena is asked whether it
    /// knows him, and he is registered only if not. If he is hidden or the cloud answers 404, he is
    /// registered without that question, so isKnown has no effect in the third case. A 404 counts
    /// as missing, not as a fault.
    /// </summary>
    [Theory]
    [InlineData(200, "{\"visible\":true}", true, "known? profile")]
    [InlineData(200, "{\"visible\":true}", false, "known? register Kim profile")]
    [InlineData(200, "{\"visible\":false}", true, "register Kim profile")]
    [InlineData(404, "{}", false, "register Kim profile")]
    public void Whoever_is_missing_somewhere_is_registered_there(int status, string profile, bool isKnown, string requests)
    {
        _arena.KnowsPlayer = isKnown;
        Trouble(status, ArenaProfile, profile);

        var found = Obtain(1).Out!;

        // 7 and 50 are what the fake arena answers, so these figures come from the arena and not
        // from the cloud.
        Assert.Equal(
            (7, 50, requests), (found.VelkanPlayer.Arena!.Level, found.VelkanPlayer.Arena.Accuracy, string.Join(" ", _arena.Requests)));
    }

    /// <summary>
    /// Eight different numbers, so that two figures mixed up on the way would show. KnowsPlayer is
    /// left false, without which nothing would be registered and there would be nothing to compare.
    /// </summary>
    [Fact]
    public void The_arena_gets_each_figure_as_the_cloud_has_it()
    {
        Trouble(200, ArenaProfile,
            """{"visible":true,"level":1,"experience":2,"wins":3,"loses":4,"kills":5,"deaths":6,"shots":7,"outHits":8}""");

        Obtain(1);

        var sent = _arena.Registered!;
        Assert.Equal((1, 2, 3, 4, 5, 6, 7, 8),
            (sent.Level, sent.Experience, sent.Wins, sent.Loses, sent.Kills, sent.Deaths, sent.Shots, sent.OutHits));
    }

    /// <summary>
    /// The cloud does answer with status 200, but a profile without a userId counts as not loaded,
    /// and the command stops before the arena hears of it.
    /// </summary>
    [Fact]
    public void Nobody_without_a_number_gets_into_the_arena()
    {
        Trouble(200, "/api/v1/velkan/profile", """{"userId":null,"nickname":"Kim"}""");
        Assert.Equal("Unable to load global player profile", Obtain(1).ErrorMessage);
        Assert.Empty(_arena.Requests);
    }

    /// <summary>
    /// One step fails in each case, in the order in which the command takes them. For the arena's
    /// faults the cloud must call the player visible, or "known?" would never be asked; as the fake
    /// does not know him, the registration is reached as well.
    /// </summary>
    [Theory]
    [InlineData("/api/v1/velkan/profile", null, "Unable to load global player profile")]
    [InlineData(ArenaProfile, null, "Unable to check registration of player in arena")]
    [InlineData(null, "known?", "Unable to validate player registration in Corran")]
    [InlineData(null, "register", "Unable to register velkan account in Corran")]
    [InlineData(null, "profile", "Unable to load profile of player from Corran")]
    public void Every_fault_has_its_text(string? cloud, string? arena, string text)
    {
        _arena.Refused = arena;
        if (cloud is not null) Trouble(500, cloud);
        else Trouble(200, ArenaProfile, "{\"visible\":true}");

        var command = Obtain(1);

        Assert.Equal((text, false), (command.ErrorMessage, command.FinishedWithSuccess));
    }
}
