/*
 * Starts the application without a server and measures two loads on the main thread: a sorted list
 * of players kept up to date by notifications, and a sorting search through a large register. Run
 * first points folders and settings at harmless places, then creates the stage that MeasureFrames
 * steps. Each measurement does its work at the start of a frame, steps the stage and sleeps for
 * what remains, so that work on other threads can go on in between.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using Engine;
using Microsoft.Extensions.Configuration;
using Trevano.Core;
using Vorbelkantis;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Benchmarks;

/// <summary>What many players cost the main thread: in a list that follows a game, and in a search of the whole register.</summary>
internal static class PlayersBenchmark
{
    private const int PlayersInList = 600;
    private const int NewsPerSecond = 200;
    private const int PlayersInArena = 25_000;
    private const int RowsOnScreen = 20;
    private const int FramesOfStart = 90;

    /// <summary>
    /// Addresses on the machine itself, so that starting the application contacts no arena or file
    /// server elsewhere.
    /// </summary>
    private static readonly Dictionary<string, string?> NobodyThere = new()
    {
        ["ArenaAddress"] = "127.0.0.1",
        ["ArenaPort"] = "9",
        ["FileHost"] = "http://127.0.0.1:9",
        ["FileFolder"] = "none",
        ["CipherSalt"] = "FourteenLetter",
        ["ResetCodePassPhrase"] = "none",
    };

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("benchmark");
        Log.Sink = null;
        // The folder and the settings have to be in place before AppController.Instance is first
        // touched below, as that starts the application.
        Folders.PersistentData = folder.FullName;
        DeploymentSettings.Current = new DeploymentSettings(new ConfigurationBuilder().AddInMemoryCollection(NobodyThere).Build());
        using (new Stage())
        {
            // behind the splash, and no part of what a list costs
            MeasureFrames("start of the application", FramesOfStart, static frame => _ = AppController.Instance);
            // or the first collection would charge the list with moving all that the start has made
            GC.Collect();
            MeasureList();
            MeasureSearch();
        }

        folder.Delete(recursive: true);
    }

    private static void MeasureList()
    {
        // The fixed seed picks the same players in each run, which keeps runs comparable.
        var chance = new Random(1);
        var players = Enumerable.Range(0, PlayersInList).Select(id => new PlayerInPoolDto { Profile = Profile(id) }).ToList();
        // The key 1 matches the first argument, and the game id "g" is the one that the
        // notifications below carry.
        var list = new AdminSortedUsersProxy(1, new Dictionary<int, List<PlayerInPoolDto>> { [1] = players }) { GameId = "g" };
        list.ApplySort("", AdminUsersFilterType.All, OnDeckUsersFilterType.OnDeck1, AdminUsersSortType.Nickname);
        MeasureFrames($"first sort of {PlayersInList} players", 1, _ => list.GetValue<PlayerProxy>(0));
        MeasureFrames($"{NewsPerSecond} notifications a second for {PlayersInList} players", 600, frame =>
        {
            // Whole-number bounds spread 200 items over 60 frames without drift: frames 0, 1 and 2
            // send 3, 3 and 4, ten in all, and each frame begins where the last one ended.
            for (var news = frame * NewsPerSecond / 60; news < (frame + 1) * NewsPerSecond / 60; news++)
                CorranClientAdapter.Instance.FireNotification(
                    new PlayerStateChangedNotification { GameId = "g", PlayerId = chance.Next(PlayersInList) });
            // Reads as many rows as a screen would show, so that the frame pays for bringing the
            // list up to date.
            for (var row = 0; row < RowsOnScreen; row++) list.GetValue<PlayerProxy>(row);
        });
    }

    private static void MeasureSearch()
    {
        var rows = Enumerable.Range(0, PlayersInArena).Select(id => new Row(Profile(id).ConvertToArenaInfo())).ToList();
        foreach (var text in new[] { "", "a1" })
        {
            var start = Stopwatch.StartNew();
            var search = Command.Execute<PlayerModelSortAndFilterCommand>(
                new PlayerModelSortAndFilterCommand.Params(text, PlayersSortType.Nickname, rows));
            // No limit on frames: the search alone decides when to stop. The frames do nothing but
            // step the stage, so what they cost is the search's share of the main thread.
            MeasureFrames($"search of {PlayersInArena} players for '{text}'", int.MaxValue, _ => { }, () => search.IsFinishing);
            // This is waiting time on the clock, with the sleep between frames included, so it
            // moves in steps of about a frame.
            Console.WriteLine($"  {search.Items!.Count} found after {start.ElapsedMilliseconds} ms");
        }
    }

    /// <summary>
    /// Asks isDone before each frame, and ends at count frames or when it says yes, whichever comes
    /// first.
    /// </summary>
    private static void MeasureFrames(string title, int count, Action<int> work, Func<bool>? isDone = null)
    {
        var times = new FrameTimes();
        for (var frame = 0; frame < count && isDone?.Invoke() != true; frame++)
            times.AddPaced(() =>
            {
                work(frame);
                Stage.Current.Step();
            });
        Console.WriteLine($"{title}: {times}");
    }

    /// <summary>
    /// Scatters the names so that sorting by nickname has work to do. Id 27 gives the letter b and
    /// 27 * 7919 % 1000 = 813, hence "b813 Player 27". The largest product, 24,999 * 7919, still
    /// fits an int.
    /// </summary>
    private static PlayerArenaProfileDto Profile(int id) =>
        new GuestArenaProfileDto { Id = id, Nickname = $"{(char)('a' + id % 26)}{id * 7919 % 1000} Player {id}" };

    private sealed record Row(ArenaPlayerInfo Player) : IFilterAndSortPlayerModel;
}
