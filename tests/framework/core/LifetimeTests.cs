/*
 * Checks that listeners, asynchronous answers, child commands, pop-ups and routines tied to a
 * command's Lifetime fall silent when the command ends or the lifetime is cleared. Most tests
 * start a Work command through Start, move time on with Driver and let callbacks write strings
 * into _calls. The assertions compare that list whole, so they cover the order of callbacks and
 * the absence of extra ones. xUnit builds a new instance for each case, so _calls starts empty.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Trevano.UI;
using Xunit;

namespace Core;

public class LifetimeTests : StageTest
{
    private readonly List<string> _calls = [];

    /// <summary>
    /// Republishes inherited members under public names so that the tests can call them from
    /// outside, and counts the frames it is given.
    /// </summary>
    private sealed class Work : StateCommand
    {
        public int Frames { get; private set; }
        public Lifetime Life => Lifetime;
        public Work RunStep(Action<Work> onDone, Action<Work> onFault) => Run(onDone, onFault);
        public void WarnThen(Action afterOk) => Warn("Look out", afterOk);
        protected override void HandleFrame() => Frames++;
    }

    private sealed class ChoicePopUpController : UIPopUpController;

    private sealed class Model : Observable;

    /// <summary>
    /// Runs one frame after Execute, so a test begins with a command that has already been through
    /// a frame.
    /// </summary>
    private Work Start()
    {
        var work = Command.Execute<Work>();
        Driver.Frames();
        return work;
    }

    /// <summary>
    /// Returns a delegate; nothing is written until the framework calls it.
    /// </summary>
    private Action Note(string call) => () => _calls.Add(call);

    [Fact]
    public void A_command_that_ends_within_a_round_hears_nothing_more_and_leaves_no_listener()
    {
        var (work, signal, model) = (Start(), new Signal<int, int>(), new Model());
        // Added before the lifetime's listener, so raising 2 ends the command while that listener
        // is still waiting for its turn. "heard 2" must therefore be missing although the listener
        // was registered when the round began.
        Action<int, int> endAtTwo = (first, _) =>
        {
            if (first == 2) work.Terminate(false);
        };
        signal.Add(endAtTwo);
        work.Life.Listen(signal, (first, _) => _calls.Add($"heard {first}"));
        work.Life.Listen(model, Note("changed"));

        signal.Raise(1, 0);
        model.SetChanged();
        signal.Raise(2, 0);
        model.SetChanged();
        // Listening through an ended lifetime must add nothing. With endAtTwo taken off by hand,
        // HasListeners can be false only if the earlier listener was removed and this one was
        // refused.
        work.Life.Listen(signal, Note("subscribed too late"));
        signal.Remove(endAtTwo);

        Assert.Equal(["heard 1", "changed"], _calls);
        Assert.False(signal.HasListeners);
    }

    [Fact]
    public void Answers_to_calls_from_before_a_clear_are_dropped()
    {
        var (life, old, failing, fresh) = (new Lifetime(), new AsyncCall<int>(), new EmptyAsyncCall(), new AsyncCall<int>());
        life.When(old, _ => _calls.Add("old"), null);
        life.When(failing, null, Note("old fault"));
        // Clear drops both the success and the fault still due, but the lifetime stays usable: the
        // call registered afterwards delivers its 2.
        life.Clear();
        life.When(fresh, answer => _calls.Add($"fresh {answer}"), null);

        old.FireSuccess(1);
        failing.FireFault();
        fresh.FireSuccess(2);

        Assert.Equal(["fresh 2"], _calls);
    }

    [Fact]
    public void Commands_and_pop_ups_answer_once_and_end_silently_with_their_owner()
    {
        Layouts.AddTemplate(TemplateFactory.GetPath(typeof(ChoicePopUpController)),
            () => new SceneObject("x").With(new ChoicePopUpController()));
        var work = Start();
        Work Step() => work.RunStep(_ => _calls.Add("done"), _ => _calls.Add("fault"));
        ChoicePopUpController PopUp() => work.Life.Open<ChoicePopUpController>(_ => _calls.Add("closed"));
        // The flag given to Terminate picks the callback: true leads to "done", false to "fault".
        Step().Terminate(true);
        Step().Terminate(false);
        var answered = PopUp();
        answered.Close();
        // A second Close on the same pop-up must not add another "closed".
        answered.Close();
        // These two are still open when their owner ends. Even though the owner ends with success,
        // neither may call back, so the list keeps its three entries.
        var (step, popUp) = (Step(), PopUp());
        Driver.Frames();

        work.Terminate(true);
        Driver.Frames();

        Assert.Equal(["done", "fault", "closed"], _calls);
        Assert.True(step.IsFinishing);
        Assert.False(popUp.IsAlive);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_warning_outlives_its_state_but_only_a_running_state_goes_on(bool hasEnded)
    {
        var work = Start();
        work.WarnThen(Note("went on"));
        // The warning must still be there to tap after its state has ended, but its OK leads to
        // "went on" only while the state runs: one call for false, none for true.
        if (hasEnded) work.Terminate(false);
        Driver.Frames(2);

        Driver.Tap("OK");

        Assert.Equal(hasEnded ? 0 : 1, _calls.Count);
    }

    [Fact]
    public void A_finished_command_gets_no_frame_and_its_routines_end_at_once()
    {
        var work = Start();
        work.StartRoutine(Steps());

        // No frame passes between starting the routine and this line, so "first" is written
        // without waiting for one. Ending the command also runs the routine's finally block at
        // once, which gives "cleaned up" but not "second".
        work.Terminate(false);
        Assert.Equal(["first", "cleaned up"], _calls);
        var frames = work.Frames;
        // On a finished command the routine's body is not even entered, otherwise "first" would
        // appear twice.
        work.StartRoutine(Steps());
        Driver.Frames(3);

        Assert.Equal(["first", "cleaned up"], _calls);
        Assert.Equal(frames, work.Frames);

        IEnumerator Steps()
        {
            try
            {
                _calls.Add("first");
                yield return null;
                _calls.Add("second");
            }
            finally
            {
                _calls.Add("cleaned up");
            }
        }
    }

    [Fact]
    public void A_listener_that_throws_is_logged_and_the_others_run()
    {
        Log.Expect("broken");
        var signal = new Signal();
        signal.Add(() => throw new InvalidOperationException("broken"));
        signal.Add(Note("next"));

        // The exception must not reach this caller; it ends up in the log, and the listener behind
        // the failing one still runs.
        signal.Raise();

        Assert.Equal(["next"], _calls);
        Assert.Contains(Printed, entry => entry.Exception?.Message == "broken");
    }
}
