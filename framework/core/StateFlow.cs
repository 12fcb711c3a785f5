using System;
using System.Collections.Generic;
using Engine;

namespace Trevano.Core;

/// <summary>A table of which state follows which.</summary>
public sealed class StateFlow(IStateMachineContainer container, IStateMachine stateMachine) : IStateMachineContainer
{
    private readonly List<NextStatePair> _stateFlow = [];
    private readonly IStateMachineContainer _container = container;
    private readonly IStateMachine _stateMachine = stateMachine;

    public SceneObject HostObject => _container.HostObject;

    public void Add(NextStatePair pair) => _stateFlow.Add(pair);

    /// <summary>Applies the state that the first row for the previous one names; without a row nothing follows.</summary>
    public void Next(StateCommand previousState)
    {
        if (previousState is not { IsAlive: true })
            return;

        var pair = _stateFlow.Find(row => row.Target == previousState.GetType());
        if (pair is not null)
            _stateMachine.ApplyState(previousState.FinishedWithSuccess ? pair.Success : pair.Fail, _container);
    }

    /// <summary>One row: what follows a state after its success and after its failure.</summary>
    public sealed class NextStatePair(Type target, Type success, Type fail)
    {
        public readonly Type Success = success;
        public readonly Type Fail = fail;
        public readonly Type Target = target;

        /// <summary>The same state follows either way.</summary>
        public NextStatePair(Type target, Type success) : this(target, success, success) { }
    }
}
