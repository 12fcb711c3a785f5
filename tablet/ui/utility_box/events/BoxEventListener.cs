using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The base of the components that turn the events of the displayed box into signals of their own.</summary>
public abstract class BoxEventListener : TrvComponent
{
    protected static AccessoryDynamicsDto? Dynamics => UtilityBoxDisplaySceneController.EventController.Dynamics;

    // not at the start, which is a frame later
    protected override void HandleWake()
    {
        base.HandleWake();
        Listen(UtilityBoxDisplaySceneController.EventController.EventOccured, container => OnBoxEvent(container.Event));
    }

    protected abstract void OnBoxEvent(AccessoryEventDto boxEvent);
}
