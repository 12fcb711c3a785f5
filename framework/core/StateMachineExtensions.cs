namespace Trevano.Core;

public static class StateMachineExtensions
{
    /// <summary>The current state if it is of the class and running, else a new one.</summary>
    public static StateCommand SetState<T>(this IStateMachine machine, params object?[] args) where T : StateCommand =>
        machine.State is T { IsRunning: true } state ? state : machine.ApplyState<T>(args);
}
