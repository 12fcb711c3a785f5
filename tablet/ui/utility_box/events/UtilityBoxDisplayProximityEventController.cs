/*
 * Translates the mine events of the displayed box into one signal each, and passes over event
 * types it does not list. The signals carry no data. The base class adds the pauses.
 */
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Reports the steps of a mine.</summary>
public sealed class UtilityBoxDisplayProximityEventController : UtilityBoxDisplayEventController, IUtilityBoxDisplayProximityEventController
{
    public Signal Changed { get; } = new();
    public Signal Arming { get; } = new();
    public Signal Armed { get; } = new();
    public Signal Detonating { get; } = new();
    public Signal Detonated { get; } = new();

    protected override void OnBoxEvent(AccessoryEventDto boxEvent)
    {
        switch (boxEvent.EventType)
        {
            // A listener that needs the new state can read Dynamics, which the event controller
            // replaces before it passes a change event on.
            case AccessoryEventTypeDto.Changed: Changed.Raise(); break;
            case AccessoryEventTypeDto.MineArming: Arming.Raise(); break;
            case AccessoryEventTypeDto.MineArmed: Armed.Raise(); break;
            case AccessoryEventTypeDto.MineDetonating: Detonating.Raise(); break;
            case AccessoryEventTypeDto.MineDetonated: Detonated.Raise(); break;
        }
    }
}
