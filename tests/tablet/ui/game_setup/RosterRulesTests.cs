/*
 * Holds back the arena's answer about the pool, sends news of moved players in the meantime, and
 * checks that the roster finally shows them where the news has put them.
 */
using System.Linq;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>What the team assignment does when the arena is late and has news of its own.</summary>
public sealed class RosterRulesTests : ScriptedTest
{
    [Fact]
    public void Who_moves_between_the_answers_of_game_and_pool_is_shown_at_his_new_place()
    {
        SampleLatecomers.Script(Arena, waiting: 2);
        Arena.Game!.State = GameStateDto.Initiated;
        OpenMenu();
        Arena.Hold(GET_PLAYERS_IN_POOL);
        Open<AdminUsersSceneController>();
        Await(() => Arena.Count(GET_PLAYERS_IN_POOL) > 0);

        // Player 11 goes from the pool to team Red, and player 1 from the game to deck 2. The pool
        // is refilled before Reply, so that the late answer can already agree with the news: it
        // lists player 1, and player 11 has to come from the notification alone.
        var joined = new JoinedPlayerDto { Profile = SampleRoster.MakeProfile(10), PlayerSessions = [new PlayerSessionDto()] };
        Notify(new PlayerRemovedFromPoolNotification { PlayerId = 11 });
        Notify(new PlayerAddedToGameNotification { GameId = "game", Player = joined, NewTeamId = "Red" });
        Notify(new PlayerRemovedFromGameNotification { GameId = "game", PlayerId = 1 });
        SampleRoster.FillPool(Arena, [0, 11], static _ => 2);
        Reply(GET_PLAYERS_IN_POOL);

        var players = Current<AdminUsersSceneController>().Model!.CurrentUsersProxy;
        Assert.Equal([("Red", null), (null, 2)], new[] { 11, 1 }.Select(players.Find).Select(static row => (row?.TeamId, row?.DeckId)));
    }
}
