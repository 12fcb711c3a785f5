/*
 * Checks that the list of an arena's players is fetched once and shared among queries until the
 * admin part is deactivated. Queries return a result at once, which ends later when the test plays
 * the arena's answer; Follow writes each ending into _heard. So a test can tell both who was
 * served and in which order.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.App;

public sealed class ArenaPlayersServiceTests : ServiceTest
{
    private readonly List<string> _heard = [];

    private static IArenaPlayersService Service => AppController.Instance.Admin.ArenaPlayersService;

    private IGetPlayersResult Follow(IGetPlayersResult result, string name)
    {
        result.AsyncToken.AddResponder(new AsyncResponder<IGetPlayersResult>(ended => _heard.Add($"{name} {Describe(ended)}")));
        return result;
    }

    /// <summary>
    /// A result without players yet gives its status alone, such as "Loading"; Trim takes off the
    /// space left behind it.
    /// </summary>
    private static string Describe(IGetPlayersResult result) =>
        $"{result.Status} {string.Join(" ", (result.Players ?? []).Select(player => player.Id))}".Trim();

    /// <summary>
    /// Even numbers become guests and odd ones Velkan players, so the ids alone choose the kinds in
    /// an answer.
    /// </summary>
    private void AnswerWith(params int[] ids)
    {
        const string domain = "Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players";
        var players = ids.Select(id => id % 2 == 0
            ? $"{{'$type':'{domain}.GuestArenaProfileDto, ArenaCorranMessaging','PlayerKind':'Guest','Id':{id}}}"
            : $"{{'$type':'{domain}.VelkanArenaProfileDto, ArenaCorranMessaging','PlayerKind':'Velkan','Id':{id},'Level':4,'Member':true,'AvatartUrl':'a.jpg'}}");
        Reply(GET_PLAYERS_IN_ARENA, $"'Players':[{string.Join(",", players)}]");
    }

    [Fact]
    public void One_request_serves_every_query_until_the_next_visit_to_the_menu()
    {
        var all = Follow(Service.GetAllPlayers(), "all");
        Assert.Same(all, Service.GetAllPlayers());
        Follow(Service.GetPlayersById([5, 7]), "some");

        AnswerWith(9, 5, 6);
        // 7 was asked for but is not in the answer, and is left out without an error. The next
        // query gets 6 before 9 although the arena sent 9 first: the order is that of the ids
        // asked for.
        Assert.Equal(["all Loaded 9 5 6", "some Loaded 5"], _heard);
        Assert.Equal("Loaded 6 9", Describe(Service.GetPlayersById([6, 9])));
        Assert.Equal(
            [new ArenaPlayerInfo(PlayerKind.Velkan, 5, "", "", "", 4, 0, 0, true, "a.jpg"),
                new(PlayerKind.Guest, 6, "", "", "", 0, 0, 0, false, null)],
            all.Players![1..]);
        Assert.Equal("", Arena.TakeRequests());

        AppController.Instance.Admin.Deactivate();
        Assert.Equal("Loading", Describe(Service.GetAllPlayers()));
        Assert.Equal("GET_PLAYERS_IN_ARENA", Arena.TakeRequests());
    }

    /// <summary>
    /// An error is not kept as the list, so the next query sends a new request. Asking for no ids
    /// at all throws at once, even when the list is loaded.
    /// </summary>
    [Fact]
    public void A_failure_ends_all_that_wait_and_the_next_query_tries_again()
    {
        Follow(Service.GetAllPlayers(), "all");
        Follow(Service.GetPlayersById([5]), "some");
        Fail(GET_PLAYERS_IN_ARENA);
        Assert.Equal(["all Error", "some Error"], _heard);

        Service.GetPlayersById([5]);
        AnswerWith(5);
        Assert.Equal("Loaded 5", Describe(Service.GetAllPlayers()));
        Assert.Throws<ArgumentOutOfRangeException>("playerIds", () => Service.GetPlayersById([]));
    }

    [Fact]
    public void An_answer_from_before_does_not_end_a_new_query()
    {
        Follow(Service.GetAllPlayers(), "old");
        Follow(Service.GetPlayersById([1]), "old");
        AppController.Instance.Admin.Deactivate();
        Follow(Service.GetAllPlayers(), "new");

        // Two requests are open, and the first answer belongs to the one from before Deactivate.
        // It must end neither the old results nor the new one; the second answer serves the new
        // query.
        AnswerWith(1);
        Assert.Empty(_heard);
        AnswerWith(1, 2);
        Assert.Equal(["new Loaded 1 2"], _heard);
    }
}
