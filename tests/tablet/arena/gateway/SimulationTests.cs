/*
 * Plays a whole game and reads the player list through the gateway's stub endpoints. Get and Do
 * turn an asynchronous call into a plain value by adding a listener, stepping the driver two
 * frames and insisting on a single outcome. The steps of the game test build on each other: set-up
 * comes before the start, and the end before the results.
 */
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Tablet.Tests.Arena.Gateway;

public sealed class SimulationTests : ScriptedTest
{
    /// <summary>
    /// A call that stays silent for two frames fails here, and so does one that answers twice.
    /// </summary>
    private T Get<T>(AsyncCall<T> call)
    {
        var results = new List<T>();
        call.AddListener(new AsyncListener<T>(results.Add));
        Driver.Frames(2);
        return Assert.Single(results);
    }

    private bool Do(EmptyAsyncCall call)
    {
        var ends = new List<bool>();
        call.AddListener(new EmptyAsyncListener(() => ends.Add(true), () => ends.Add(false)));
        Driver.Frames(2);
        return Assert.Single(ends);
    }

    [Fact]
    public void A_game_can_be_played_without_an_arena()
    {
        CorranClientAdapter.FindServer = () => null;
        CorranGateway.Instance.CreateStubEndpoints();
        var games = CorranGateway.Instance.Games;
        var news = new List<GameNotification>();
        games.GameNotificationReceived.Add(news.Add);

        var type = Get(games.GetGameConfigurations()).GameTypes[^1].Id;
        var game = Get(games.CreateGame(type, null, 0, false, 0, false, false, false, 1, 1, 0, false, 0, false, false,
            null, null, null, null, null, null, [], 0)).Game!.Id;
        Assert.True(Do(games.SubscribeToGameNotifications(game)));
        // A game that is not set up answers with an error; the same call succeeds once SetupGame
        // has run.
        Assert.NotNull(Get(games.StartGame(game)).Error);
        Assert.Null(Get(games.SetupGame(game)).Error);
        Assert.Null(Get(games.StartGame(game)).Error);
        Driver.Seconds(6.1);
        Assert.Equal(3, Get(games.GetActiveGame()).Message!.Teams.Sum(team => team.Score));
        Assert.Contains(news, change => change is GameStateChangedNotification { Game.State: GameStateDto.Playing });

        Assert.True(Do(games.EndGame(game)));
        // Ending can leave the game in ManualEnd, where it takes results by hand; otherwise this
        // step is passed over.
        if (Get(games.GetActiveGame()).Message!.State == GameStateDto.ManualEnd)
            Assert.True(Do(games.SetManualEndGameResults(game, "Draw", [])));
        Driver.Seconds(2.1);
        Assert.Null(Get(games.GetActiveGame()).Message);
        Assert.False(Do(games.Pause(game)));
    }

    [Fact]
    public void The_arena_has_players()
    {
        CorranGateway.Instance.CreateStubEndpoints();
        var arena = CorranGateway.Instance.Arena;

        // Range takes a start and a count, so the ids run from 100 to 153, and their order counts
        // too.
        Assert.Equal(
            Enumerable.Range(100, 54).Select(id => $"Player {id}"), Get(arena.GetPlayersInArena()).Select(player => player.Nickname));
    }
}
