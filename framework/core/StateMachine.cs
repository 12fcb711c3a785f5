using System;
using System.Collections.Generic;
using Engine;

namespace Trevano.Core;

/// <summary>
/// Runs one state at a time and any number of side commands beside it, which end with the state. The owner is asked for
/// the next state whenever one has finished by itself.
/// </summary>
public sealed class StateMachine(IStateMachineContainer container) : IStateMachine
{
    private readonly List<Command> _commands = [];
    private readonly IStateMachineContainer _container = container;
    private StateCommand? _state;

    /// <summary>Another state was applied.</summary>
    public Signal<StateMachine> Changed { get; } = new();

    /// <summary>Null between two states.</summary>
    public StateCommand? State => _state;

    public StateCommand ApplyState<T>(params object?[] args) where T : StateCommand => ApplyState(typeof(T), args);

    /// <summary>Ends the current state as a failure and puts another one in its place, which starts in a moment.</summary>
    public StateCommand ApplyState(Type type, params object?[] args)
    {
        LeaveState();
        // the end of the old state may have brought in another one, which nobody would ever end
        LeaveState();
        DropState();

        var state = (StateCommand)Command.ExecuteOn(type, _container.HostObject, args);
        _state = state;
        state.AsyncToken.AddResponder(new Responder<StateCommand>(OnStateFinished, OnStateFinished));
        Changed.Raise(this);
        return state;
    }

    /// <summary>Starts a side command, which ends with the current state at the latest.</summary>
    public T Execute<T>(params object?[] args) where T : StateCommand =>
        AddCommand(Command.ExecuteOn<T>(_container.HostObject, args));

    public StateCommand Execute(Type type, params object?[] args) =>
        AddCommand((StateCommand)Command.ExecuteOn(type, _container.HostObject, args));

    private T AddCommand<T>(T command) where T : StateCommand
    {
        _commands.Add(command);
        command.AsyncToken.AddResponder(new Responder<StateCommand>(Remove, Remove));
        return command;

        void Remove(StateCommand finished) => _commands.Remove(finished);
    }

    private void LeaveState()
    {
        var previous = _state;
        _state = null;
        if (previous is not { IsAlive: true })
            return;

        try
        {
            previous.Terminate(false);
        }
        finally
        {
            StopCommands();
        }
    }

    // a state that answers each end with a new one would go on for ever; this one never begins
    private void DropState()
    {
        if (_state is not { } state)
            return;

        _state = null;
        state.Enabled = false;
        state.Destroy();
    }

    private void OnStateFinished(StateCommand state)
    {
        if (state != _state)
            return;

        _state = null;
        StopCommands();
        _container.Next(state);
    }

    private void StopCommands()
    {
        foreach (var command in _commands.ToArray())
        {
            try
            {
                command.Terminate(false);
            }
            catch (Exception exception)
            {
                Logger.LogException(exception);
            }
        }

        if (_commands.Count > 0)
            Logger.LogWarning(LogChannel.Exceptions, "State machine does not finished all commands");
    }
}
