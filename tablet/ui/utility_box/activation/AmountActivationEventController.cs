/*
 * Compares each change of the box with the last count seen, and passes on uses without comparing.
 */
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Reports a box's uses; both signals tell how many are left.</summary>
public sealed class AmountActivationEventController : BoxEventListener
{
    /// <summary>
    /// Starts with the count at creation, so a first change that repeats it stays silent.
    /// </summary>
    private int? _value = Dynamics?.RemainingUses;

    public Signal<int?> OnValueChanged { get; } = new();
    public Signal<int?> OnUsedChanged { get; } = new();

    protected override void OnBoxEvent(AccessoryEventDto boxEvent)
    {
        // Leaves _value alone: at 3, a use down to 2 and then a change to 2 raise both signals.
        if (boxEvent is AccessoryUsedEventDto used) OnUsedChanged.Raise(used.RemainingUses);
        else if (boxEvent is AccessoryChangedEventDto changed && changed.Dynamics.RemainingUses != _value)
            OnValueChanged.Raise(_value = changed.Dynamics.RemainingUses);
    }
}
