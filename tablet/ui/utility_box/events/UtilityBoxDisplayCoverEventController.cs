/*
 * Raises Activated at each Used event of the displayed box and passes over its other events, while
 * the base class reports the game's pauses.
 */
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Reports the uses of a cover box.</summary>
public sealed class UtilityBoxDisplayCoverEventController : UtilityBoxDisplayEventController, IUtilityBoxDisplayCoverEventController
{
    public Signal Activated { get; } = new();

    protected override void OnBoxEvent(AccessoryEventDto boxEvent)
    {
        if (boxEvent.EventType == AccessoryEventTypeDto.Used) Activated.Raise();
    }
}
