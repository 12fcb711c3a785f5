/*
 * Checks which news a PlayerChangeEventController passes on about the players it watches, and what
 * it requests from the arena for that. The constructor follows game "g" with players 1 and 2 in
 * one team. Watch adds a watcher under the shared scene object, turns its signals into text in
 * _events and registers the players. The tests then send notifications or compare the requests
 * that the arena has received.
 */
using System.Collections.Generic;
using Engine;
using Trevano.Utils;
using Xunit;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Vorbelkantis.Tests.App.GameRecords;
using State = Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.JoinedPlayerInGameStateDto;

namespace Vorbelkantis.Tests.UI;

public sealed class PlayerEventTests : ServiceTest
{
    private readonly SceneObject _screen;
    private readonly List<string> _events = [];

    public PlayerEventTests()
    {
        Follow(Game("g", GameStateDto.Ready, Team("red", Player(1), Player(2))));
        _screen = SceneObject.OnStage("watcher");
    }

    /// <summary>
    /// The handlers are added before Register, so nothing told from then on is missed. A watcher
    /// can be destroyed through its Host without ending the others.
    /// </summary>
    private PlayerChangeEventController Watch(params List<int> players)
    {
        var watcher = _screen.AddChildComponent<PlayerChangeEventController>();
        watcher.OnPlayerChanged.Add(player => _events.Add($"changed {player.MainInfo.Id}"));
        watcher.OnPlayerFinished.Add(() => _events.Add("finished"));
        watcher.OnPlayerStateChanged.Add(state => _events.Add($"{state}"));
        watcher.OnPlayerRemovedFromGame.Add(id => _events.Add($"removed {id}"));
        watcher.OnPlayerAddedToGame.Add(id => _events.Add($"added {id}"));
        Settle();
        watcher.Register(players);
        return watcher;
    }

    /// <summary>
    /// The player's id is set twice: the notification carries it, and the "changed" text reads it
    /// from MainInfo.
    /// </summary>
    private static PlayerEntityChangedNotification Entity(string game, int player) => new()
    {
        GameId = game,
        PlayerId = player,
        PlayerEntity = new PlayerGameEntityDto
        {
            MainInfo = new PlayerMainInfoDto { Id = player },
            WeaponSettings = new PlayerWeaponSettingsDto()
        },
    };

    private static PlayerStateChangedNotification Now(int player, State state) =>
        new() { GameId = "g", PlayerId = player, NewState = state };

    private static GameStateChangedNotification Now(GameStateDto state) => new(Game("g", state, Team("red", Player(1), Player(2))));

    /// <summary>
    /// An empty text means that the watcher stays silent, as for player 2, who plays but is not
    /// watched, and for player 1 in another game. Ended and ManualEnd arrive as "finished" and not
    /// under their own names. A removal gives two events, in this order.
    /// </summary>
    public static TheoryData<GameNotification, string> News => new()
    {
        { Entity("g", 1), "changed 1" },
        { Entity("g", 2), "" },
        { Entity("other", 1), "" },
        { Now(1, State.DeferredReady), "DeferredReady" },
        { Now(1, State.DeferredStarting), "DeferredStarting" },
        { Now(1, State.Disconnected), "Disconnected" },
        { Now(1, State.Ended), "finished" },
        { Now(2, State.Ended), "" },
        { Now(GameStateDto.Paused), "" },
        { Now(GameStateDto.Pausing), "" },
        { Now(GameStateDto.ManualEnd), "finished" },
        { new PlayerRemovedFromGameNotification { GameId = "g", PlayerId = 1 }, "removed 1, finished" },
        { new PlayerAddedToGameNotification { GameId = "g", Player = Player(1), NewTeamId = "red" }, "added 1" },
    };

    /// <summary>
    /// Discovery does not list the single cases, so the notifications need not be serializable.
    /// </summary>
    [Theory]
    [MemberData(nameof(News), DisableDiscoveryEnumeration = true)]
    public void News_of_watched_players_are_told(GameNotification news, string expected)
    {
        Watch(1);
        Notify(news);
        Assert.Equal(expected, string.Join(", ", _events));
    }

    [Fact]
    public void The_arena_sends_only_what_is_watched()
    {
        // Empties the list of requests, so that those from the setup do not count below.
        Arena.TakeRequests();
        var watcher = Watch(1);
        // Registering again replaces the watched players: 1 is dropped and 2 is asked for.
        watcher.Register([2]);
        // a pop-up above the screen shows the same player for a while
        Watch(2).Host.Destroy();
        Driver.Frames();
        watcher.Register([]);
        watcher.Host.Destroy();
        Driver.Frames();

        const string subscribe = "SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS", unsubscribe = "UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS";
        // The whole traffic is compared as one string, so a surplus, missing or misplaced request
        // fails the test.
        Assert.Equal($"{subscribe} {unsubscribe} {subscribe} {subscribe} {unsubscribe} {subscribe}", Arena.TakeRequests());
        // Both watchers are destroyed by now, so even the end of the game may not reach _events.
        Notify(Now(GameStateDto.GameOver));
        Assert.Empty(_events);
    }
}
