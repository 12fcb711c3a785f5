/*
 * Runs the roster in a window and measures it in one mode. Measure keeps the calling thread in the
 * window's loop while Run works as a task beside it, and Run hands its changes to the screen over
 * with Stage.Post. Run waits for the first rows, lets start-up settle, performs the mode between
 * Probe.Begin and Probe.End or with times of its own, and prints the result. When it ends, the
 * stage quits and Measure returns.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Threading.Tasks;
using Engine;
using Engine.UI;
using Engine.Window;

namespace Benchmarks.Roster;

/// <summary>Opens the roster in a real window and measures one thing; prints one line of JSON.</summary>
internal static class RosterRun
{
    public static void Measure(string mode)
    {
        Probe.WatchScreen();
        using var stage = new Stage();
        using var window = new StageWindow(stage, "Roster") { Painter = new Renderer(stage).Draw };
        Layouts.AddScene("Roster", RosterScreen.Make);
        stage.Scenes.Load("Roster");
        var run = Task.Run(async () =>
        {
            // The stage has to quit after a failure too, or window.Run would go on and the error
            // would never be reported.
            try { await Run(mode); }
            finally { Stage.Post(stage.Quit); }
        });
        window.Run();
        // Waits for the task and rethrows its exception as it was, not wrapped in an
        // AggregateException.
        run.GetAwaiter().GetResult();
    }

    private static async Task Run(string mode)
    {
        var rows = await Probe.RowsOnScreen;
        // Leaves before the settling delay, since here the start itself is what counts: from the
        // start of the process to the first rows.
        if (mode == "start")
        {
            Probe.Print(mode, new() { ["start_ms"] = Probe.Ms(Probe.ProcessStart(), rows), ["peak_mb"] = Probe.PeakMb });
            return;
        }
        // let start-up work settle
        await Task.Delay(3000);
        var screen = Stage.Current.Find<RosterScreen>()!;
        // An unknown mode gets this far before it throws. For "update-shown" the players in sight
        // are copied into a list once, so the changes stay with them.
        Probe.Print(mode, mode switch
        {
            "idle" => await Idle(),
            "spinner" => await Spin(screen),
            "scroll" => await Scroll(screen),
            "filter" => await Filter(screen),
            "update" => await Update(screen, screen.Players),
            "update-shown" => await Update(screen, screen.PlayersInSight.ToList()),
            _ => throw new ArgumentException($"There is no mode '{mode}'."),
        });
    }

    private static async Task<Dictionary<string, object>> Idle()
    {
        var mark = Probe.Begin();
        await Task.Delay(20_000);
        return Probe.End(mark);
    }

    /// <summary>Something is under way, and nothing else moves.</summary>
    private static async Task<Dictionary<string, object>> Spin(RosterScreen screen)
    {
        // The spinner gets a second to appear and settle before Idle begins its 20 seconds.
        Stage.Post(() => Kit.Spinner().At(new Vector2(0.5f), default, new Vector2(96)).Host.SetParent(screen.Host));
        await Task.Delay(1000);
        return await Idle();
    }

    /// <summary>3,000 pixels a second: 3 s to warm up, then 10 s measured.</summary>
    private static async Task<Dictionary<string, object>> Scroll(RosterScreen screen)
    {
        var frames = new FrameTimes();
        Stage.Post(() =>
        {
            // The component must belong to an object of the stage for its HandleFrame to be
            // called.
            screen.Host.Add(frames);
            screen.List.DecelerationRate = 1;
            // The speed is meant in pixels, the list counts in units: at 2 pixels per unit this is
            // 1500. It is set once, so the deceleration rate of 1 has to hold it for all 13
            // seconds.
            screen.List.Velocity = new Vector2(0, 3000 / Stage.Current.Screen.PixelsPerUnit);
        });
        await Task.Delay(3000);
        // Drops the frames of the warm-up.
        frames.Times.Clear();
        var mark = Probe.Begin();
        var allocated = GC.GetTotalAllocatedBytes();
        await Task.Delay(10_000);
        var result = Probe.End(mark);
        // The list is copied first because the component stays on the screen and adds a time with
        // each further frame.
        var times = frames.Times.ToArray().ToList();
        result["ui_thread_ms_median"] = Probe.Percentile(times, 50);
        result["ui_thread_ms_p99"] = Probe.Percentile(times, 99);
        // Bytes over 10 seconds, divided by 10 * 1024: 10,240,000 bytes give 1000 KB a second.
        result["allocated_kb_per_s"] = (GC.GetTotalAllocatedBytes() - allocated) / 10_240.0;
        return result;
    }

    /// <summary>The processor time of the main thread from one frame to the next.</summary>
    private sealed class FrameTimes : Component
    {
        private double _last;
        /// <summary>
        /// Room is made beforehand, so that the list does not allocate by growing while allocations
        /// are measured.
        /// </summary>
        public List<double> Times { get; } = new(10_000);

        protected override void HandleFrame()
        {
            var cpu = Probe.ThreadCpu;
            // The first frame only sets the starting point. Later ones add the difference in
            // milliseconds: from 1.250 to 1.254 gives 4.
            if (_last > 0) Times.Add((cpu - _last) * 1000);
            _last = cpu;
        }
    }

    /// <summary>
    /// Three letters typed at once, 11 times; the time runs from the first letter to the last change of the rows on the screen.
    /// </summary>
    private static async Task<Dictionary<string, object>> Filter(RosterScreen screen)
    {
        Probe.WatchRows = true;
        List<double> times = [];
        var random = new Random(2);
        foreach (var word in (string[])["nov", "kar", "zev", "lun", "hex", "ann", "ler", "sol", "gri", "tas", "ova"])
        {
            // The random extra of up to 49 ms keeps the words from all starting at the same point
            // between two frames.
            await Task.Delay(500 + random.Next(50));
            // Taken before the post, so the wait until the stage gets to the letters counts as
            // well.
            var start = Probe.Now;
            // Each letter raises ValueChanged, so "nov" filters three times, for "n", "no" and
            // "nov", within one posted action.
            Stage.Post(() => { foreach (var letter in word) screen.Search.Value += letter; });
            await Task.Delay(500);
            // A full list, hardly any hits or rows that have not changed since the start mean that
            // the search did not work; the run then fails instead of reporting a false time.
            if (screen.List.Count is < 10 or 25_000 || Probe.RowsChanged < start)
                throw new InvalidOperationException("not filtered: " + word);
            times.Add(Probe.Ms(start, Probe.RowsChanged));
            // Brings back the full list for the next word. The delay at the head of the loop gives
            // these rows time to settle before the next start is taken.
            Stage.Post(() => screen.Search.Value = "");
        }
        // The first search is reported apart, as it also bears costs that occur once; the median
        // and the maximum cover the ten after it.
        return new()
        {
            ["first_ms"] = times[0],
            ["later_ms_median"] = Probe.Percentile(times[1..], 50),
            ["later_ms_max"] = times[1..].Max(),
            ["peak_mb"] = Probe.PeakMb,
        };
    }

    /// <summary>1,000 changes a second for 10 s, each to a random one of these players.</summary>
    private static async Task<Dictionary<string, object>> Update(RosterScreen screen, List<Player> among)
    {
        var changes = 0;
        var mark = Probe.Begin();
        Stage.Post(() => screen.StartRoutine(Change()));
        await Task.Delay(10_000);
        var result = Probe.End(mark);
        result["changes"] = changes;
        result["among"] = among.Count;
        return result;

        IEnumerator Change()
        {
            for (var random = new Random(3); ;)
            {
                // One change is due per millisecond since the mark. If 35 are done and 47 ms have
                // passed, 12 follow at once, so late frames do not lower the rate.
                for (var due = (int)Probe.Ms(mark.Time, Probe.Now); changes < due; changes++)
                    among[random.Next(among.Count)].Change(random);
                yield return Wait.Seconds(0.01);
            }
        }
    }
}
