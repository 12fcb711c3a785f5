/*
 * Translates the bomb events of the displayed box into signals, which the bomb base command turns
 * into countdowns. The events arrive through BoxEventListener, already narrowed to this box and
 * the current game. The base class adds the pauses.
 */
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Reports the steps of a bomb in its base.</summary>
public sealed class UtilityBoxDisplayBombBaseEventController : UtilityBoxDisplayEventController, IUtilityBoxDisplayBombBaseEventController
{
    public Signal Activated { get; } = new();
    public Signal Defusing { get; } = new();
    public Signal<bool> Defused { get; } = new();
    public Signal Exploded { get; } = new();

    protected override void OnBoxEvent(AccessoryEventDto boxEvent)
    {
        switch (boxEvent.EventType)
        {
            case AccessoryEventTypeDto.BombArmed: Activated.Raise(); break;
            case AccessoryEventTypeDto.BombDefusing: Defusing.Raise(); break;
            // Both ends of a defusing share one signal: false leaves the bomb planted, true ends
            // it.
            case AccessoryEventTypeDto.BombDefuseAborted: Defused.Raise(false); break;
            case AccessoryEventTypeDto.BombDefused: Defused.Raise(true); break;
            case AccessoryEventTypeDto.BombExploded: Exploded.Raise(); break;
        }
    }
}
