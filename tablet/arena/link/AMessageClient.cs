using Engine;
using Trevano.Core;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>A layer of one connection; its commands run on its own object and end with it.</summary>
public abstract class AMessageClient : TrvBehaviour, IStateMachineContainer
{
    protected AMessageClient() => StateMachine = new StateMachine(this);

    protected StateMachine StateMachine { get; }

    SceneObject IStateMachineContainer.HostObject => Host;

    void IStateMachineContainer.Next(StateCommand previousState) { }

    protected override void HandleStart()
    {
        base.HandleStart();
        Host.Name = GetType().Name;
    }
}
