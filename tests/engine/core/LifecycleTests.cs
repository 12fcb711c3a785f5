/*
 * Pins down the order in which the stage calls components, runs routines, changes scenes and plans
 * its rests. Probes and routines write each call into one list, the test steps the stage through
 * Driver, and Take compares and empties the list, so each assertion covers only what happened
 * since the last one. The stage catches exceptions, so a fault inside a callback shows up in the
 * log, which the base class checks when the test is disposed.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Xunit;

namespace Engine.Tests;

public sealed class LifecycleTests : StageTest
{
    private readonly List<string> _calls = [];

    /// <summary>
    /// Records its lifecycle calls under its name. A test that does not care about them passes a
    /// list of its own, which keeps them out of _calls.
    /// </summary>
    private sealed class Probe(string name, List<string> calls, Action? onWake = null) : Component
    {
        /// <summary>
        /// The call is recorded before onWake runs, so a wake that throws is still in the list.
        /// </summary>
        protected override void HandleWake() { calls.Add(name + " wake"); onWake?.Invoke(); }
        protected override void HandleEnable() => calls.Add(name + " on");
        protected override void HandleStart() => calls.Add(name + " start");
        protected override void HandleFrame() => calls.Add(name + " frame");
        protected override void HandleDisable() => calls.Add(name + " off");
        protected override void HandleDestroy() => calls.Add(name + " end");
        protected override void HandleApplicationQuit() => calls.Add(name + " quit");
    }

    private string Take()
    {
        var text = string.Join(", ", _calls);
        _calls.Clear();
        return text;
    }

    [Fact]
    public void A_tree_wakes_parents_first_then_is_on_then_starts_in_the_next_frame()
    {
        // Building a tree off the stage calls nothing; only adding it does.
        var root = new SceneObject("root", new SceneObject("child").With(new Probe("child", _calls))).With(new Probe("root", _calls));
        Assert.Equal("", Take());

        // Waking and enabling happen inside Add, without a frame, and the whole tree wakes before
        // any of it is enabled.
        Driver.Stage.Add(root);
        Assert.Equal("root wake, child wake, root on, child on", Take());

        Driver.Frames();
        Assert.Equal("root start, child start, root frame, child frame", Take());

        // Destroy only marks the object: it stays alive and gets one more frame call, and is
        // switched off and ended after that.
        root.Destroy();
        Assert.True(root.IsAlive);
        Driver.Frames();
        Assert.Equal("root frame, child frame, root off, child off, root end, child end", Take());
        // The variable still refers to the object; OrNull is what turns a destroyed one into null.
        Assert.Null(root.OrNull());
    }

    [Fact]
    public void A_component_on_a_hidden_object_wakes_and_starts_when_it_is_first_shown()
    {
        var hidden = SceneObject.OnStage("hidden");
        hidden.Active = false;
        hidden.Add(new Probe("a", _calls));
        Driver.Frames();
        Assert.Equal("", Take());

        // The second showing brings only "on" and "frame", as waking and starting happen once; the
        // frame spent hidden adds nothing.
        hidden.Active = true;
        Driver.Frames();
        hidden.Active = false;
        Driver.Frames();
        hidden.Active = true;
        Driver.Frames();
        Assert.Equal("a wake, a on, a start, a frame, a off, a on, a frame", Take());
    }

    [Fact]
    public void What_comes_into_being_in_a_start_pass_starts_in_the_next_frame()
    {
        var item = SceneObject.OnStage("item");
        // The probe is added in the middle of the start pass, so it wakes at once, but its start
        // and first frame call wait for the next frame.
        item.Add(new OnStart(() => item.Add(new Probe("late", _calls))));
        Driver.Frames();
        Assert.Equal("late wake, late on", Take());
        Driver.Frames();
        Assert.Equal("late start, late frame", Take());
    }

    private sealed class OnStart(Action action) : Component
    {
        protected override void HandleStart() => action();
    }

    [Fact]
    public void A_failing_component_stops_only_its_own_call()
    {
        // Without this the logged exception would fail the test at its end.
        Log.Expect("Probe on 'item': no");
        var item = SceneObject.OnStage("item");
        // The throwing wake does not switch the component off: it is still enabled, started and
        // given frames, and its neighbour is untouched.
        item.Add(new Probe("bad", _calls, () => throw new InvalidOperationException("no")));
        item.Add(new Probe("good", _calls));
        Driver.Frames();
        Assert.Equal("bad wake, bad on, good wake, good on, bad start, good start, bad frame, good frame", Take());
    }

    [Fact]
    public void The_old_scene_is_gone_before_the_new_one_wakes_and_a_newer_load_drops_an_older_one()
    {
        // Set when the first scene is built, which must come before the second scene wakes and
        // reads it.
        Probe? first = null;
        var kept = SceneObject.OnStage("kept");
        kept.SurvivesSceneLoads = true;
        Layouts.AddScene("first", () => new SceneObject("first").With(first = new Probe("first", _calls)));
        // A failed assertion in this wake is caught by the stage and fails the test through the
        // log, not at this line.
        Layouts.AddScene("second", () => new SceneObject("second").With(new Probe("second", _calls, () => Assert.False(first!.IsAlive))));

        // Replaced by the next load before a frame has run, so "second" does not appear ahead of
        // "first" in the list.
        Driver.Stage.Scenes.Load("second");
        var load = Driver.Stage.Scenes.Load("first");
        Driver.Frames();
        Assert.True(load.IsDone);
        Driver.Stage.Scenes.Load("second");
        Driver.Frames();
        Assert.Equal(
            "first wake, first on, first start, first frame, first off, first end, second wake, second on, second start, second frame",
            Take());
        Assert.True(kept.IsAlive);
    }

    [Fact]
    public void Routines_wait_for_time_frames_conditions_and_the_end_of_the_frame()
    {
        var item = SceneObject.OnStage("item");
        var open = false;
        // StartRoutine runs the routine up to its first yield at once, so "began" is there before
        // any frame.
        item.Add(new Probe("host", [])).StartRoutine(Steps());
        Assert.Equal("began", Take());
        Driver.Frames();
        Assert.Equal("next frame, inner", Take());
        // A little more than the one second that Inner waits; when Inner ends, Steps goes on by
        // itself and stops at the closed condition.
        Driver.Seconds(1.1);
        Assert.Equal("a second later", Take());
        open = true;
        // One frame is enough for both entries, because the end of the frame that finds the
        // condition true is still to come.
        Driver.Frames();
        Assert.Equal("open, drawn", Take());

        IEnumerator Steps()
        {
            _calls.Add("began");
            yield return null;
            _calls.Add("next frame");
            yield return Inner();
            _calls.Add("a second later");
            yield return Wait.Until(() => open);
            _calls.Add("open");
            yield return Wait.EndOfFrame;
            _calls.Add("drawn");
        }

        IEnumerator Inner()
        {
            _calls.Add("inner");
            yield return Wait.Seconds(1);
        }
    }

    [Fact]
    public void A_routine_begun_inside_a_frame_goes_on_in_the_next_and_ends_when_its_object_is_switched_off()
    {
        var item = SceneObject.OnStage("item");
        // Assigned after Add returns, which is early enough, since the start that uses it runs in
        // the next frame.
        Component begin = null!;
        begin = item.Add(new OnStart(() => begin.StartRoutine(Count())));
        Driver.Frames();
        Assert.Equal("began", Take());
        Driver.Frames();
        Assert.Equal("went on", Take());

        // Switching off disposes the routine at once, so its finally block runs without a frame;
        // switching on again does not revive it.
        item.Active = false;
        Assert.Equal("ended", Take());
        item.Active = true;
        Driver.Frames();
        Assert.Equal("", Take());

        IEnumerator Count()
        {
            _calls.Add("began");
            try
            {
                while (true)
                {
                    yield return null;
                    _calls.Add("went on");
                }
            }
            finally { _calls.Add("ended"); }
        }
    }

    [Fact]
    public void A_routine_is_cleaned_up_whole_even_if_a_part_of_that_fails_or_the_program_ends()
    {
        // Inner throws while it is being cleaned up, and the outer finally block must run all the
        // same.
        Log.Expect("A routine of Probe ended: no");
        var (first, second) = (SceneObject.OnStage("first").Add(new Probe("", [])), SceneObject.OnStage("second").Add(new Probe("", [])));
        first.StartRoutine(Outer());
        second.StartRoutine(Outer());
        first.Destroy();
        Driver.Frames(2);
        Assert.Equal("inner ended, outer ended", Take());
        // Ends the second routine, whose object was not destroyed. The base class disposes the
        // driver once more after the test, so a repeated call has to be harmless.
        Driver.Dispose();
        Assert.Equal("inner ended, outer ended", Take());

        IEnumerator Outer()
        {
            try { yield return Inner(); }
            finally { _calls.Add("outer ended"); }
        }

        IEnumerator Inner()
        {
            // Longer than the test lasts, so the routines end by cleanup and not by running out.
            try { yield return Wait.Seconds(9); }
            finally
            {
                _calls.Add("inner ended");
                throw new InvalidOperationException("no");
            }
        }
    }

    [Fact]
    public void What_comes_to_a_destroyed_object_never_wakes()
    {
        var gone = SceneObject.OnStage("gone");
        gone.Destroy();
        // Lets the destruction take effect, as Destroy alone leaves the object alive until the
        // frame.
        Driver.Frames();
        gone.Add(new Probe("a", _calls));
        new SceneObject("child").With(new Probe("b", _calls)).SetParent(gone);
        Driver.Frames(2);
        Assert.Equal("", Take());
    }

    [Fact]
    public void A_stage_where_nothing_moves_rests_longer_and_longer_but_never_past_what_is_due()
    {
        SceneObject.OnStage("item").Add(new Probe("looks for news", []));
        Driver.Stage.Drawn();
        Assert.Equal(TimeSpan.Zero, Driver.Stage.PlanRest());
        Driver.Frames();
        // Rests of 0.05 seconds throughout would make about 100 in five seconds, and rests of one
        // second make 5, so this range shows that they grow.
        Assert.InRange(Rests().Count, 5, 15);
        // Calling Rests again runs five further seconds, by whose end a rest has reached one
        // second.
        Assert.Equal(1, Rests()[^1]);

        // A wake due in 0.25 seconds shortens the rest that would otherwise be longer.
        Stage.WakeAt(Clock.RealTime + 0.25);
        Assert.Equal(0.25, Driver.Stage.PlanRest().TotalSeconds, 3);
        // After a wake and a frame the rests begin short again.
        Stage.Wake();
        Driver.Frames();
        Assert.Equal(0.05, Driver.Stage.PlanRest().TotalSeconds, 3);

        // the rests of five seconds
        List<double> Rests()
        {
            var rests = new List<double>();
            for (var end = Clock.RealTime + 5; Clock.RealTime < end; Driver.Stage.Step())
            {
                rests.Add(Driver.Stage.PlanRest().TotalSeconds);
                // The clock moves by just the rest that was planned, and the loop then steps the
                // stage, as if it had slept that long.
                Driver.Time.Advance(rests[^1]);
            }
            return rests;
        }
    }

    [Fact]
    public void Closing_the_stage_says_so_to_everyone_before_anything_ends()
    {
        SceneObject.OnStage("a").Add(new Probe("a", _calls));
        SceneObject.OnStage("b").Add(new Probe("b", _calls));
        // Drops the wake and enable calls, so that the assertion sees only the closing.
        Take();
        Driver.Dispose();
        // The quit calls go out in the order of creation, then the objects end in reverse, each
        // one completely before the next. No start appears, as no frame has run.
        Assert.Equal("a quit, b quit, b off, b end, a off, a end", Take());
    }
}
