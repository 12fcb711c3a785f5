/*
 * Times the Add more panel of the team-assignment sample while its arena answers with 25,000
 * generated players. The answer is put in place first, then six steps run in a fixed order, twice
 * over on the same panel. Each step acts in its first frame and goes on for 90 frames, so work
 * that spreads over later frames is counted too. The order matters: the search is cleared before
 * all are selected, and the panel is closed at the end so that the next round can open it.
 */
using System;
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Benchmarks;

/// <summary>What Add more costs per frame in an arena that knows 25,000 players, without drawing.</summary>
internal static class RegisterBenchmark
{
    private const int PlayersInArena = 25_000, FirstId = 1000;

    /// <summary>Long enough for a search of them all.</summary>
    private const int FramesPerStep = 90;

    public static void Run()
    {
        Log.Sink = null;
        using var driver = new StageDriver();
        var assembly = typeof(AdminUsersSceneController).Assembly;
        Layouts.AddFrom(assembly);
        Samples.Show(assembly, "team-assignment", driver);
        // the link reads an answer on a thread of its own
        var players = Enumerable.Range(FirstId, PlayersInArena).Select(Profile).ToList();
        // Each request gets the same list of players; just the Id is taken from the request, so
        // that the answer belongs to it.
        SampleTablet.Current.Arena.Answers[CorranCustomerRequestType.GET_PLAYERS_IN_ARENA] =
            request => new GetPlayersInArenaResponse { Id = request.Id, Players = players };
        // The panel has not been opened yet, so inactive objects are searched too. Single throws
        // unless there is exactly one.
        var panel = driver.Stage.FindAll<AddPlayersComponent>(includeInactive: true).Single();
        var search = panel.View.SearchSortControl;

        foreach (var use in new[] { "first use", "second use" })
        {
            Console.WriteLine(use);
            // The button is looked up before Measure is entered, so the lookup is not part of the
            // times.
            Measure("opens", driver.Find<Button>("Add more").Click);
            Measure("searches", () => search.SearchInput.Value = "a1");
            Measure("shows all again", search.Clear);
            Measure("selects all", () => panel.View.SelectAllToggleVelkans.IsOn = true);
            Measure("shows the guests", driver.Find<Button>("Guests").Click);
            Measure("closes", panel.Cancel);
        }

        void Measure(string title, Action act)
        {
            var times = new FrameTimes();
            for (var frame = 0; frame < FramesPerStep; frame++)
                times.AddPaced(() =>
                {
                    if (frame == 0) act();
                    driver.Frames();
                });
            // Counted after the last frame of the step and outside the timed action, so the
            // figures show where the step ended.
            var found = panel.View.ScrollAdapterVelkan.List.Count + panel.View.ScrollAdapterGuests.List.Count;
            var ticked = panel.Model.AllPlayerModels.Count(static row => row.IsSelected);
            Console.WriteLine($"  {title}, {found} found, {ticked} ticked: {times}");
        }
    }

    private static PlayerArenaProfileDto Profile(int id)
    {
        // Id 1001 gives "n919 Player 1001": 1001 % 26 is 13, and 1001 * 7919 ends in 919. The
        // highest id, 25,999, still keeps the product within an int. Ids that end in 0 become
        // guests, 2,500 in all.
        var nickname = $"{(char)('a' + id % 26)}{id * 7919 % 1000} Player {id}";
        return id % 10 == 0
            ? new GuestArenaProfileDto { Id = id, Nickname = nickname }
            : new VelkanArenaProfileDto { Id = id, Nickname = nickname, FirstName = "Player", LastName = $"{id}" };
    }
}
