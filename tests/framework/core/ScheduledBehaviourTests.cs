/*
 * Checks when ScheduledBehaviour components are called, how requests replace or cancel each other,
 * and when resources are released. Step moves the clock by hand and then runs a single stage step,
 * so each test decides exactly how much time a round sees. Scheduled counts its calls and
 * releases, and its Hook lets a test act from inside a call.
 */
using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Xunit;

namespace Core;

public class ScheduledBehaviourTests : StageTest
{
    private class Scheduled : ScheduledBehaviour
    {
        public Action<Scheduled>? Hook;
        public int Calls, Releases;
        public void Ask(double interval, bool repeat) => ScheduleUpdate(interval, repeat);
        public void Cancel() => UnscheduleUpdate();
        /// <summary>
        /// Calls goes up before the hook runs, so a hook sees 1 during the first call.
        /// </summary>
        protected override void OnScheduledUpdate() { Calls++; Hook?.Invoke(this); }
        protected override void OnReleaseResources() { base.OnReleaseResources(); Releases++; }
    }

    [ReleaseOnApplicationQuitTrigger]
    private class ReleasedAtQuit : Scheduled;
    /// <summary>
    /// Carries no attribute of its own; the release test uses it to show that the one on its base
    /// class counts as well.
    /// </summary>
    private class ReleasedAtQuitToo : ReleasedAtQuit;

    private T Make<T>() where T : Scheduled, new() => SceneObject.OnStage("scheduled").Add<T>();

    private void Step(double seconds)
    {
        // Time has to move before the stage step, which then sees the whole interval at once,
        // however long it is.
        Driver.Time.Advance(seconds);
        Stage.Step();
    }

    [Fact]
    public void One_call_comes_after_its_time_and_may_ask_for_the_next()
    {
        var scheduled = Make<Scheduled>();
        scheduled.Ask(2, false);
        Step(1.9);
        Assert.Equal(0, scheduled.Calls);
        // The first call comes at 2.1 and asks for one second more, due at 3.1. Nothing happens at
        // 3.0, the second call comes at 3.2, and as the hook does not ask again, five more seconds
        // bring nothing.
        scheduled.Hook = self => { if (self.Calls == 1) self.Ask(1, false); };
        Step(0.2);
        Step(0.9);
        Assert.Equal(1, scheduled.Calls);
        Step(0.2);
        Step(5);
        Assert.Equal(2, scheduled.Calls);
    }

    [Fact]
    public void Missed_calls_are_skipped_and_later_ones_keep_to_the_grid()
    {
        var scheduled = Make<Scheduled>();
        scheduled.Ask(1, true);
        // The times 1, 2 and 3 have all passed, yet only one call is made. The next is due at 4,
        // not at 4.5, so 3.9 brings none and 4.1 brings the second.
        Step(3.5);
        Assert.Equal(1, scheduled.Calls);
        Step(0.4);
        Assert.Equal(1, scheduled.Calls);
        Step(0.2);
        Assert.Equal(2, scheduled.Calls);

        // A repeating interval of zero means one call per step: 2 so far plus 5 makes 7.
        scheduled.Ask(0, true);
        for (var i = 0; i < 5; i++) Step(0.01);
        Assert.Equal(7, scheduled.Calls);
    }

    [Fact]
    public void Schedules_are_still_exact_after_weeks()
    {
        var (often, once) = (Make<Scheduled>(), Make<Scheduled>());
        often.Ask(0.001, true);
        // 40 days are 3,456,000 seconds, where neighbouring single-precision values lie 0.25
        // apart, far too coarse for these intervals. The long step gives one call and the
        // following 50 ms about 50 more; the range leaves room for rounding.
        Step(TimeSpan.FromDays(40).TotalSeconds);
        for (var i = 0; i < 100; i++) Step(0.0005);
        Assert.InRange(often.Calls, 50, 52);

        once.Ask(0.1, false);
        Step(0.09);
        Assert.Equal(0, once.Calls);
        Step(0.02);
        Assert.Equal(1, once.Calls);
    }

    [Fact]
    public void A_new_request_takes_the_place_of_the_old_one()
    {
        var scheduled = Make<Scheduled>();
        scheduled.Ask(1, false);
        Step(0.9);
        // Moves the due time from 1 to 1.9, so there is no call at 1.8 and one at 2.0.
        scheduled.Ask(1, false);
        Step(0.9);
        Assert.Equal(0, scheduled.Calls);
        Step(0.2);
        Assert.Equal(1, scheduled.Calls);

        scheduled.Ask(1, false);
        scheduled.Cancel();
        Step(2);
        Assert.Equal(1, scheduled.Calls);
        Assert.False(HasRecord("Unable to unregister"));
    }

    [Fact]
    public void A_component_that_leaves_during_the_round_delays_only_its_successor()
    {
        Log.Expect("second fails");
        var calls = new List<string>();
        var (first, second, third) = (Make<Scheduled>(), Make<Scheduled>(), Make<Scheduled>());
        first.Hook = self => { calls.Add("first"); self.Cancel(); };
        second.Hook = _ => { calls.Add("second"); throw new InvalidOperationException("second fails"); };
        third.Hook = _ => calls.Add("third");
        foreach (var each in new[] { first, second, third }) each.Ask(0, true);

        // Because first cancels itself during the round, second loses its turn once, while third
        // is still called. In the next step second gets its turn and throws, which must not keep
        // third from running.
        Step(0.1);
        Assert.Equal(["first", "third"], calls);
        Step(0.1);
        Assert.Equal(["first", "third", "second", "third"], calls);
    }

    [Fact]
    public void A_worker_may_ask_while_the_main_thread_waits_for_it_in_a_call()
    {
        var (waiting, asking) = (Make<Scheduled>(), Make<Scheduled>());
        var hasAsked = false;
        waiting.Hook = _ =>
        {
            // The main thread is inside a scheduled call here. If the scheduler held a lock across
            // that call, the worker's request and the waiting main thread would block each other.
            OnWorker(() => asking.Ask(1, false));
            hasAsked = true;
        };
        waiting.Ask(0.1, false);
        Step(0.2);
        Assert.True(hasAsked);
        Step(1.1);
        Assert.Equal(1, asking.Calls);
    }

    [Fact]
    public void Resources_are_given_back_once_and_end_the_schedule()
    {
        var (destroyed, atQuit, other) = (Make<Scheduled>(), Make<ReleasedAtQuitToo>(), Make<Scheduled>());
        destroyed.Ask(0, true);
        destroyed.Host.Destroy();
        Stage.Step();
        // A request made after destruction must not revive the schedule: there are still no calls,
        // and the resources were released once.
        destroyed.Ask(0, true);
        Step(1);
        Assert.Equal((0, 1), (destroyed.Calls, destroyed.Releases));

        // Values no counter can have, so the test fails if the component on "last" is never
        // destroyed.
        var releasesAtQuit = (-1, -1);
        // Looks at the counters in the middle of disposal: the component marked for quit has
        // already released, the plain one has not. Afterwards both stand at 1, so the early
        // release is not repeated on destruction.
        SceneObject.OnStage("last").Add(new AtDestroy(() => releasesAtQuit = (atQuit.Releases, other.Releases)));
        Stage.Dispose();
        Assert.Equal((1, 0), releasesAtQuit);
        Assert.Equal((1, 1), (atQuit.Releases, other.Releases));
    }

    private class AtDestroy(Action action) : Component
    {
        protected override void HandleDestroy() => action();
    }
}
