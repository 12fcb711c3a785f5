/*
 * Follows commands through their life on a stage stepped by hand: Execute makes one, a later frame
 * starts it, its outcome goes to the responders, it is released, and about a second later it is
 * removed. Work notes its callbacks in Calls, and Listen can write the outcome into the same list,
 * so one comparison checks both the events and their order. Commands start when the Driver runs
 * frames, so a test can act on one that has not started yet. The last tests cover tokens, value
 * and time commands and thread jobs.
 */
using System;
using System.Collections.Generic;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.Logs.Events;
using Trevano.UI.Commands;
using Xunit;

namespace Core;

public class CommandTests : StageTest
{
    private class Work : AsyncFinishStateCommand
    {
        public readonly List<string> Calls = [];
        public object?[] Args = [];
        public void End(bool success) => FinishCommand(success);
        public void EndAsync(bool success) => FinishCommandAsync(success);
        protected override void OnStart(object?[] args) { base.OnStart(args); Args = args; Calls.Add("start"); }
        protected override void OnReleaseResources() { base.OnReleaseResources(); Calls.Add("release"); }
        protected override void OnApplicationResumed() => Calls.Add("resumed");
    }

    [Singletone]
    private class OnlyOne : Work;

    [CommandScopeApplication]
    private class OfApplication : Work;

    /// <summary>
    /// Has a scope of its own on top of the one its base class carries. Execute gives null for it
    /// when there is no screen, so its own scope is the one that decides.
    /// </summary>
    [CommandScopeScene]
    private class OfScreen : OfApplication;

    [ReleaseOnApplicationQuitTrigger]
    private class ReleasedAtQuit : Work;

    private class Failing : StateCommand
    {
        protected override void OnStart(object?[] args) => throw new InvalidOperationException("no start");
    }

    private static T Listen<T>(T command, List<string> calls) where T : StateCommand
    {
        command.AsyncToken.AddResponder(new Responder<StateCommand>(_ => calls.Add("success"), _ => calls.Add("fault")));
        return command;
    }

    /// <summary>
    /// Resuming reaches the command while it runs: the calls before the start and after the end
    /// leave no entry. The second End and Terminate ask for the opposite outcome and change
    /// nothing. Responders are told before the release.
    /// </summary>
    [Theory]
    [InlineData(true, "success")]
    [InlineData(false, "fault")]
    public void A_command_starts_after_its_maker_is_done_and_finishes_once(bool success, string told)
    {
        var work = Command.Execute<Work>("a", 2);
        Listen(work, work.Calls);
        Assert.Equal((false, false), (work.IsRunning, work.IsFinishing));
        Stage.Pause(false);
        Driver.Frames();
        Assert.Equal(["a", 2], work.Args);
        Assert.True(work.IsRunning);
        Stage.Pause(true);
        Stage.Pause(false);

        work.End(success);
        work.End(!success);
        work.Terminate(!success);
        Stage.Pause(false);
        Assert.Equal(["start", "resumed", told, "release"], work.Calls);
        Assert.Equal(success, work.FinishedWithSuccess);
    }

    /// <summary>
    /// A command made without a host gets an object of its own, which goes with it; on a given host
    /// just the command goes. Both still live 0.9 seconds after the end and are gone after 1.1.
    /// </summary>
    [Fact]
    public void An_application_command_goes_with_its_object_and_others_go_alone()
    {
        var host = SceneObject.OnStage("host");
        var (own, hosted) = (Command.Execute<Work>(), Command.ExecuteOn<Work>(host));
        Assert.Equal(("Work", "Trevano"), (own.Host.Name, own.Host.Parent!.Name));
        Driver.Frames();
        own.End(true);
        hosted.End(true);
        Driver.Seconds(0.9);
        Assert.True(own.IsAlive && hosted.IsAlive);
        Driver.Seconds(0.2);
        Assert.False(own.Host.IsAlive || hosted.IsAlive);
        Assert.True(host.IsAlive);
    }

    /// <summary>
    /// End(false) wins over the success that EndAsync had left pending. Without a start there is no
    /// release either, and the last check shows that no registration for updates is left behind.
    /// </summary>
    [Fact]
    public void A_command_finished_before_its_start_only_tells_its_end()
    {
        var work = Command.Execute<Work>();
        Listen(work, work.Calls);
        work.EndAsync(true);
        work.End(false);
        Driver.Seconds(0.5);
        Assert.Equal(["fault"], work.Calls);
        Assert.False(ScheduleUpdateManager.Instance.UnregisterScheduleUpdated(work));
    }

    /// <summary>
    /// The exception does not come out of Driver.Frames; it is logged and becomes the command's
    /// outcome.
    /// </summary>
    [Fact]
    public void A_start_that_throws_is_a_fault()
    {
        Log.Expect("no start");
        var calls = new List<string>();
        Listen(Command.Execute<Failing>(), calls);
        Driver.Frames();
        Assert.Equal(["fault"], calls);
        Assert.True(HasRecord("Unable to execute command Failing"));
    }

    /// <summary>
    /// EndAsync just notes the outcome, and a later frame carries it out on the stage's side. That
    /// is why the command still runs after the worker is done and the second call can replace the
    /// first.
    /// </summary>
    [Fact]
    public void A_worker_can_finish_a_command_and_the_last_outcome_counts()
    {
        var work = Command.Execute<Work>();
        Listen(work, work.Calls);
        Driver.Frames();
        OnWorker(() => { work.EndAsync(false); work.EndAsync(true); });
        Assert.True(work.IsRunning);
        Driver.Seconds(0.2);
        Assert.Equal(["start", "success", "release"], work.Calls);
    }

    /// <summary>
    /// Until the first command ends, another Execute returns it and drops the new arguments, so
    /// Args stays [1]. With hosts, the rule holds for each host by itself.
    /// </summary>
    [Fact]
    public void There_is_one_unfinished_command_of_a_singletone_class()
    {
        var first = Command.Execute<OnlyOne>(1);
        Assert.Same(first, Command.Execute<OnlyOne>(2));
        Driver.Frames();
        Assert.Equal([1], first.Args);
        first.End(true);
        Assert.NotSame(first, Command.Execute<OnlyOne>());

        var (here, there) = (SceneObject.OnStage("here"), SceneObject.OnStage("there"));
        var hosted = Command.ExecuteOn<OnlyOne>(here);
        Assert.Same(hosted, Command.ExecuteOn<OnlyOne>(here));
        Assert.NotSame(hosted, Command.ExecuteOn<OnlyOne>(there));
    }

    [Fact]
    public void A_command_of_a_screen_needs_one() => Assert.Null(Command.Execute<OfScreen>());

    /// <summary>
    /// Destruction is no outcome, so the responders hear nothing, but the resources are still
    /// released.
    /// </summary>
    [Fact]
    public void A_command_destroyed_while_it_runs_is_released_without_an_end()
    {
        var work = Command.Execute<Work>();
        Listen(work, work.Calls);
        Driver.Frames();
        work.Host.Destroy();
        Driver.Frames();
        Assert.Equal(["start", "release"], work.Calls);
        Assert.True(HasRecord("Command Work has beed destroyed"));
    }

    /// <summary>
    /// The finished command was released at its end and must not be released again; the one just
    /// made has not started and has nothing to release.
    /// </summary>
    [Fact]
    public void The_end_of_the_program_releases_only_what_still_runs()
    {
        var (finished, running) = (Command.Execute<ReleasedAtQuit>(), Command.Execute<ReleasedAtQuit>());
        Driver.Frames();
        finished.End(true);
        var made = Command.Execute<ReleasedAtQuit>();
        Stage.Dispose();
        Assert.Equal(["start", "release"], finished.Calls);
        Assert.Equal(["start", "release"], running.Calls);
        Assert.Empty(made.Calls);
    }

    /// <summary>
    /// The exception comes out of End and cuts off the responders after it, so "fault" is missing
    /// from Calls. The release and the later removal must happen all the same. The token must also
    /// leave its firing state, which shows when a responder can be added without a record.
    /// </summary>
    [Fact]
    public void A_fault_callback_that_throws_reaches_the_caller_and_leaves_nothing_behind()
    {
        var work = Command.Execute<Work>();
        work.AsyncToken.AddResponder(new Responder<StateCommand>(_ => { }));
        work.AsyncToken.AddResponder(new Responder<StateCommand>(_ => { }, _ => throw new InvalidOperationException("caller")));
        Listen(work, work.Calls);
        Driver.Frames();

        Assert.Throws<InvalidOperationException>(() => work.End(false));
        Assert.Equal(["start", "release"], work.Calls);
        work.AsyncToken.AddResponder(new Responder<StateCommand>(_ => { }));
        Assert.False(HasRecord("Add responder on fire response"));
        Driver.Seconds(1.1);
        Assert.False(work.Host.IsAlive);
    }

    /// <summary>
    /// Unlike in a fault callback, an exception in a success callback is logged and the next
    /// responders are still called. A responder added during the round is refused with a record, so
    /// "success" is missing.
    /// </summary>
    [Fact]
    public void A_responder_that_throws_or_comes_too_late_disturbs_nobody()
    {
        Log.Expect("first");
        var work = Command.Execute<Work>();
        work.AsyncToken.AddResponder(new Responder<StateCommand>(_ => throw new InvalidOperationException("first")));
        work.AsyncToken.AddResponder(new Responder<StateCommand>(_ => Listen(work, work.Calls)));
        work.AsyncToken.AddResponder(new Responder<StateCommand>(_ => work.Calls.Add("last")));
        work.End(true);
        Assert.Equal(["last"], work.Calls);
        Assert.True(HasRecord("Add responder on fire response"));
    }

    /// <summary>
    /// The responder gets the same object, typed as Work instead of StateCommand, without a cast of
    /// its own.
    /// </summary>
    [Fact]
    public void An_adapter_tells_the_end_under_the_commands_own_class()
    {
        var work = Command.Execute<Work>();
        Work? told = null;
        new AsyncTokenAdapter<StateCommand, Work>(work).AddResponder(new Responder<Work>(w => told = w));
        work.End(true);
        Assert.Same(work, told);
    }

    /// <summary>
    /// The second adding of the same responder is refused, so 7 arrives once. A round does not
    /// empty the list, so the responder can still be removed afterwards.
    /// </summary>
    [Fact]
    public void A_result_token_calls_each_responder_once_a_round()
    {
        Log.Expect(nameof(InvalidOperationException));
        var told = new List<int>();
        var token = new AsyncTokenImpl<int>(7);
        var responder = new AsyncResponder<int>(told.Add);
        Assert.False(token.HasResponder());
        Assert.True(token.AddResponder(new AsyncResponder<int>(_ => throw new InvalidOperationException())));
        Assert.True(token.AddResponder(responder));
        Assert.False(token.AddResponder(responder));
        token.FireCallback();
        Assert.Equal([7], told);
        Assert.True(token.RemoveResponder(responder));
        Assert.False(token.RemoveResponder(responder));
    }

    private class Length : InOutCorranCustomerCommand<string, int>
    {
        protected override void OnStart(object?[] args) { base.OnStart(args); Finish(In?.Length ?? -1); }
    }

    /// <summary>
    /// "four" gives 4, and without an argument In is null, which gives -1. The int 4 is no string,
    /// so the start fails before Finish and Out keeps its default of 0.
    /// </summary>
    [Fact]
    public void A_command_can_turn_one_value_into_another()
    {
        Log.Expect("Unable to execute command Length");
        Length[] commands = [Command.Execute<Length>("four"), Command.Execute<Length>(), Command.Execute<Length>(4)];
        Driver.Frames();
        Assert.Equal([4, -1, 0], Array.ConvertAll(commands, c => c.Out));
        Assert.Equal([true, true, false], Array.ConvertAll(commands, c => c.FinishedWithSuccess));
    }

    [Fact]
    public void A_time_command_waits()
    {
        var time = Command.Execute<TimeCommand>(2.5f);
        Driver.Seconds(2.4);
        Assert.True(time.IsRunning);
        Driver.Seconds(0.2);
        Assert.True(time.FinishedWithSuccess);
    }

    [Fact]
    public void A_job_reports_its_output_or_its_exception_and_survives_a_failing_callback()
    {
        Log.Expect(nameof(NotSupportedException));
        Assert.Equal(3, Run(input => (int)input! + 1, 2));
        Assert.IsType<InvalidOperationException>(Run(_ => throw new InvalidOperationException(), null));
        ThreadJobs.ExecuteAsyncJob(_ => null, null, null);

        var logged = new TaskCompletionSource<Exception?>();
        // The callback's exception arrives wrapped, hence InnerException. TrySetResult keeps the
        // first record and lets later ones pass without throwing.
        Logger.RecordRegistered += record => logged.TrySetResult((record as ExceptionRecordRegisteredEvent)?.Exception.InnerException);
        ThreadJobs.ExecuteAsyncJob(_ => null, null, new ThreadJobResponder(_ => throw new NotSupportedException(), _ => { }));
        Assert.IsType<NotSupportedException>(logged.Task.WaitAsync(TimeSpan.FromSeconds(10)).Result);

        // Output and exception fill the same source, so the caller gets either one as the result.
        // The time limit keeps a job that reports nothing from blocking the test.
        static object? Run(ThreadJobs.ThreadJobAction job, object? input)
        {
            var done = new TaskCompletionSource<object?>();
            ThreadJobs.ExecuteAsyncJob(job, input, new ThreadJobResponder(done.SetResult, done.SetResult));
            return done.Task.WaitAsync(TimeSpan.FromSeconds(10)).Result;
        }
    }
}
