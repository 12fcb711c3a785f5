/*
 * Starts the application against a client that records its requests, so that a test can play the
 * arena by hand. The constructor puts the client in place, starts and connects the application,
 * and drops what was asked meanwhile. A test then causes a request and settles it with Answer,
 * AnswerText or Fail; these share TakeRequest, which fails the test if nothing of that type is
 * open. Notify and NotifyText bring news that nobody asked for. Frames run after each of these
 * steps, because the application reacts while frames pass.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Tablet.Tests.Arena.Gateway;
using Trevano;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.App;

/// <summary>A started application whose arena says what a test wants.</summary>
internal sealed class GameTablet : IDisposable
{
    private readonly TabletDriver _tablet = new();
    private readonly TestClient _client = new();

    public GameTablet()
    {
        // The factory is replaced before the application starts, so that the Connect call below is
        // served by the recording client.
        CorranClientAdapter.MakeClient = _ => _client;
        Layouts.AddScene("Followed", () => new SceneObject("screen").With(new FollowedScreen()));
        Layouts.AddScene("Other", () => new SceneObject("screen").With(new OtherScreen()));
        _tablet.StartApplication();
        CorranGateway.Instance.Activate();
        CorranClientAdapter.Instance.Connect(new(System.Net.IPAddress.Loopback, 27012));
        Logger.RecordRegistered += record => Log.Add(record.Record);
        Driver.Frames(3);
        // Requests made during the start are dropped here, so TakeRequests and TakeRequest see
        // just what the test itself brings about.
        _client.Requests.Clear();
    }

    public StageDriver Driver => _tablet.Driver;
    public GameController Controller => (GameController)GameController.Instance;
    public List<string> Log { get; } = [];

    /// <summary>What the arena was asked since the last look, in order.</summary>
    public string TakeRequests()
    {
        // The cast throws if another kind of request was recorded, so a stray one is not passed
        // over in silence.
        var types = _client.Requests.Select(sent => ((CorranCustomerRequest)sent.Request).Type.ToString());
        var text = string.Join(" ", types);
        _client.Requests.Clear();
        return text;
    }

    /// <summary>Without frames, the state that follows has not begun yet.</summary>
    public void Answer(CorranCustomerRequestType type, ActiveGameDto? game, int frames = 2)
    {
        // Only GET_PREVIOUS_GAME gets its own kind of response; any other type is answered as a
        // request for the active game.
        CorranCustomerResponse response = type == GET_PREVIOUS_GAME
            ? new GetPreviousGameResponse { Id = "", Game = game }
            : new GetActiveGameResponse { Id = "", Game = game };
        TakeRequest(type).response(new Report(response, Clock.Now));
        Driver.Frames(frames);
    }

    /// <summary>Answers as the arena would write it, with ' for ".</summary>
    public void AnswerText(CorranCustomerRequestType type, string payload)
    {
        // Unlike Answer, which hands over a ready object, this passes text to the client, so
        // reading the payload is part of what is tested.
        _client.Answer(TakeRequest(type), type.ToString(), payload);
        Driver.Frames(2);
    }

    public void NotifyText(string type, string payload)
    {
        _client.Notify(type, payload);
        Driver.Frames(2);
    }

    public void Fail(CorranCustomerRequestType type)
    {
        // A request with an Unanswered callback fails through it; one without gets its fault
        // callback with Timeout, which must then be set.
        var asked = TakeRequest(type);
        (asked.Unanswered ?? (() => asked.fault!(RequestFault.Timeout)))();
        Driver.Frames(2);
    }

    public void Notify(CorranCutomerNotification notification)
    {
        // The ready notification goes straight to the adapter and passes by the client, while
        // NotifyText enters through the client.
        CorranClientAdapter.Instance.FireNotification(notification);
        Driver.Frames(2);
    }

    /// <summary>Follows a game from a screen that shows it.</summary>
    public ActiveGameInfo Follow(ActiveGameDto game)
    {
        Show<FollowedScreen>();
        Controller.Activate();
        Driver.Frames(2);
        Answer(GET_PREVIOUS_GAME, null);
        // The active game has to be answered twice, because two such requests follow the
        // activation; were one of them not made, TakeRequest would fail the test here. Whatever is
        // asked beyond that is cleared before the game is returned.
        Answer(GET_ACTIVE_GAME, game);
        Answer(GET_ACTIVE_GAME, game);
        TakeRequests();
        return Controller.CurrentGame!;
    }

    public void Show<T>() where T : UISceneController
    {
        UIManager.Load(typeof(T));
        Driver.Frames(3);
    }

    public void Dispose() => _tablet.Dispose();

    private RequestResponder TakeRequest(CorranCustomerRequestType type)
    {
        // The oldest open request of the type is taken and removed, so a second call with the same
        // type settles the next one.
        var index = _client.Requests.FindIndex(sent => ((CorranCustomerRequest)sent.Request).Type == type);
        Assert.True(index >= 0, $"{type} was not asked");
        var responder = _client.Requests[index].Responder;
        _client.Requests.RemoveAt(index);
        return responder;
    }

    [UISceneName("Followed"), ActivateScene]
    internal sealed class FollowedScreen : UISceneController;

    [UISceneName("Other")]
    internal sealed class OtherScreen : UISceneController;
}
