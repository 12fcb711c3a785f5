/*
 * Raises FlagCaptured at each delivery event of the displayed box; the base class reports the
 * pauses.
 */
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Reports the flags that are brought to a base.</summary>
public sealed class UtilityBoxDisplayFlagBaseEventController : UtilityBoxDisplayEventController, IUtilityBoxDisplayFlagBaseEventController
{
    /// <summary>
    /// Each event counts as one flag: three deliveries raise 1 three times, not a total of 3.
    /// </summary>
    private const int _kFlagCaptured = 1;

    public Signal<int> FlagCaptured { get; } = new();

    protected override void OnBoxEvent(AccessoryEventDto boxEvent)
    {
        if (boxEvent.EventType == AccessoryEventTypeDto.FlagDelivered) FlagCaptured.Raise(_kFlagCaptured);
    }
}
