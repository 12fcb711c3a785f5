/*
 * Starts states chosen by type argument or by runtime Type; State can be null, so check it first.
 */
using System;

namespace Trevano.Core;

public interface IStateMachine
{
    StateCommand? State { get; }

    StateCommand ApplyState(Type type, params object?[] args);

    StateCommand ApplyState<T>(params object?[] args) where T : StateCommand;

    T Execute<T>(params object?[] args) where T : StateCommand;

    StateCommand Execute(Type type, params object?[] args);
}
