/*
 * Raises the team and the respawn station's state from each change event that carries a domination
 * context.
 */
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Dynamics.Context;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Reports the holder and the respawn station of a domination box at its every change.</summary>
public sealed class UtilityBoxDisplayDominationEventController
    : UtilityBoxDisplayEventController, IUtilityBoxDisplayDominationEventController
{
    public Signal<ColorTypeDto, bool> ValueChanged { get; } = new();

    protected override void OnBoxEvent(AccessoryEventDto boxEvent)
    {
        // The event must bring new dynamics, and these a domination context; otherwise nothing is
        // raised. Values are not compared with the former ones, so a listener may get the same
        // pair twice.
        if (boxEvent is AccessoryChangedEventDto { Dynamics: { Context: AccessoryDominationContextDto context } dynamics })
            ValueChanged.Raise(dynamics.Team, context.IsRespawnStationActive);
    }
}
