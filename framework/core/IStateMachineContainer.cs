using Engine;

namespace Trevano.Core;

/// <summary>The owner of a state machine.</summary>
public interface IStateMachineContainer
{
    /// <summary>A state has finished, either way, and was not replaced: what follows?</summary>
    void Next(StateCommand previousState);

    /// <summary>The object that carries the states.</summary>
    SceneObject HostObject { get; }
}
