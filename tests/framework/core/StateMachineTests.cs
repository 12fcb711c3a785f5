/*
 * Checks how StateMachine replaces states, ends side commands and asks its container for a
 * successor. The test class is itself the container: it provides the host object, and its Next
 * notes the call and passes it to _flow if a test has set one. States write their starts and ends
 * into Calls, which Take reads and empties.
 */
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Xunit;

namespace Core;

public class StateMachineTests : StageTest, IStateMachineContainer
{
    /// <summary>
    /// Static because the machine creates the states, which hold no reference to the test. It
    /// therefore outlives a single test, and the constructor has to clear it.
    /// </summary>
    private static readonly List<string> Calls = [];
    private readonly StateMachine _machine;
    private StateFlow? _flow;

    public StateMachineTests()
    {
        Calls.Clear();
        HostObject = SceneObject.OnStage("owner");
        _machine = new StateMachine(this);
    }

    public SceneObject HostObject { get; }

    /// <summary>
    /// Without a flow only the call is noted and no successor is applied.
    /// </summary>
    void IStateMachineContainer.Next(StateCommand previousState)
    {
        Calls.Add("next after " + previousState.GetType().Name);
        _flow?.Next(previousState);
    }

    private class State : StateCommand
    {
        public object?[] Args = [];
        /// <summary>
        /// The runtime type supplies the name, so each subclass reports under its own.
        /// </summary>
        protected override void OnStart(object?[] args) { base.OnStart(args); Args = args; Calls.Add(GetType().Name + " starts"); }
        protected override void OnReleaseResources() { base.OnReleaseResources(); Calls.Add(GetType().Name + " ends"); }
    }

    private class A : State;
    private class B : State;
    private class C : State;
    private class Side : State;

    /// <summary>
    /// Empties the list as it reads, so an assertion sees only what happened since the previous
    /// Take.
    /// </summary>
    private static string Take()
    {
        var text = string.Join(", ", Calls);
        Calls.Clear();
        return text;
    }

    [Fact]
    public void A_new_state_ends_the_old_one_and_its_side_commands()
    {
        _machine.ApplyState<A>();
        var side = _machine.Execute<Side>();
        Driver.Frames();
        Take();
        var b = _machine.ApplyState<B>();
        Assert.Same(b, _machine.State);
        // The old state and its side command end inside ApplyState, while B starts only in the
        // next frame. There is no "next after A" either: a replaced state does not ask the
        // container for a successor.
        Assert.Equal("A ends, Side ends", Take());
        Assert.False(side.FinishedWithSuccess);
        Driver.Frames();
        Assert.Equal("B starts", Take());
    }

    [Theory]
    [InlineData(true, typeof(B))]
    [InlineData(false, typeof(C))]
    public void A_flow_names_what_follows(bool success, System.Type next)
    {
        _flow = new StateFlow(this, _machine);
        // A is followed by B after success and by C after a fault. The successor gets the
        // container as its only start argument.
        _flow.Add(new StateFlow.NextStatePair(typeof(A), typeof(B), typeof(C)));
        _machine.ApplyState<A>();
        Driver.Frames();
        _machine.State!.Terminate(success);
        Driver.Frames();
        var state = Assert.IsAssignableFrom<State>(_machine.State);
        Assert.IsType(next, state);
        Assert.Equal([this], state.Args);

        // The flow has no pair for B or C, so nothing follows and the machine is left without a
        // state.
        state.Terminate(true);
        Assert.Null(_machine.State);
    }

    [Fact]
    public void A_dead_side_command_does_not_keep_others_running()
    {
        _machine.ApplyState<A>();
        var (dead, other) = (_machine.Execute<Side>(), _machine.Execute<Side>());
        Driver.Frames();
        // Destroyed without being terminated. The machine must still end the other side command
        // and log that not all commands finished.
        dead.Destroy();
        Driver.Frames();
        _machine.State!.Terminate(true);
        Assert.True(other.IsFinishing);
        Assert.True(HasRecord("State machine does not finished all commands"));
    }

    [Fact]
    public void A_state_brought_in_by_the_end_of_the_old_one_does_not_run_on()
    {
        var a = _machine.ApplyState<A>();
        // Being replaced counts as a fault for A, so this responder applies C in the middle of
        // ApplyState for B. C must neither start nor end visibly, and B must win.
        a.AsyncToken.AddResponder(new Responder<StateCommand>(_ => { }, _ => _machine.ApplyState<C>()));
        Driver.Frames();
        Take();
        _machine.ApplyState<B>();
        Driver.Frames();
        Assert.Equal("A ends, B starts", Take());
    }

    [Fact]
    public void A_state_that_is_always_tried_again_can_be_left()
    {
        // Each A that is ended applies another A with the same responder, so ending them one after
        // another would never finish. Leaving for B must end A once and start no further A.
        void Try() => _machine.ApplyState<A>().AsyncToken.AddResponder(new Responder<StateCommand>(_ => { }, _ => Try()));
        Try();
        Driver.Frames();
        Take();
        _machine.ApplyState<B>();
        Driver.Frames(3);
        Assert.Equal("A ends, B starts", Take());
    }

    [Fact]
    public void Side_commands_end_with_a_state_whose_end_throws()
    {
        _machine.ApplyState<A>().AsyncToken.AddResponder(
            new Responder<StateCommand>(_ => { }, _ => throw new System.InvalidOperationException()));
        var side = _machine.Execute<Side>();
        Driver.Frames();
        // The responder's exception reaches the caller, but the side command has to be finishing
        // all the same.
        Assert.Throws<System.InvalidOperationException>(() => _machine.ApplyState<B>());
        Assert.True(side.IsFinishing);
    }

    [Fact]
    public void SetState_keeps_a_state_that_runs()
    {
        var first = _machine.SetState<A>();
        // The first A has not started yet, so it is replaced, and without an "A ends". Once a
        // frame has started the second, SetState returns that same instance.
        var second = _machine.SetState<A>();
        Assert.NotSame(first, second);
        Driver.Frames();
        Assert.Same(second, _machine.SetState<A>());
        Assert.Equal("A starts", Take());
    }
}
