/*
 * Raises a signal when a change brings a health other than the last one seen.
 */
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Reports a box's health.</summary>
public sealed class DamageActivationEventController : BoxEventListener
{
    /// <summary>
    /// Null without dynamics, so that the first figure to arrive is reported, even 0.
    /// </summary>
    private int? _value = Dynamics?.Health;

    public Signal<int> OnValueChanged { get; } = new();

    protected override void OnBoxEvent(AccessoryEventDto boxEvent)
    {
        if (boxEvent is not AccessoryChangedEventDto { Dynamics.Health: var health } || health == _value) return;
        _value = health;
        OnValueChanged.Raise(health);
    }
}
