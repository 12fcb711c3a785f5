/*
 * Translates three kinds of box events into signals without data and ignores the rest. It keeps no
 * state, so a repeated event raises its signal again; telling whether a press still matters is
 * left to the listener.
 */
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Reports what the box's own button does.</summary>
public sealed class ButtonActivationEventController : BoxEventListener
{
    public Signal OnButtonDown { get; } = new();
    public Signal OnButtonUp { get; } = new();
    public Signal OnUsed { get; } = new();

    protected override void OnBoxEvent(AccessoryEventDto boxEvent)
    {
        switch (boxEvent.EventType)
        {
            case AccessoryEventTypeDto.UsageActivationStarted: OnButtonDown.Raise(); break;
            case AccessoryEventTypeDto.UsageActivationStopped: OnButtonUp.Raise(); break;
            case AccessoryEventTypeDto.Used: OnUsed.Raise(); break;
        }
    }
}
