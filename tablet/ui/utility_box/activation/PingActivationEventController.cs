using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Reports each ping of a box, which shows as a later time of its last use.</summary>
public sealed class PingActivationEventController : BoxEventListener
{
    private double _lastUsedAt;

    public Signal OnPing { get; } = new();

    protected override void OnBoxEvent(AccessoryEventDto boxEvent)
    {
        if (boxEvent is not AccessoryChangedEventDto { Dynamics.LastUsedAt: { } use } || use.ElapsedPlayingTime <= _lastUsedAt) return;
        _lastUsedAt = use.ElapsedPlayingTime;
        OnPing.Raise();
    }
}
