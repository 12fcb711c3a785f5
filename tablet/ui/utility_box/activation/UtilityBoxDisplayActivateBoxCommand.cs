using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Asks the arena to use the box of a <see cref="BoxButton"/>; it succeeds if the arena does.</summary>
public sealed class UtilityBoxDisplayActivateBoxCommand : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var (accessoryId, gameId) = (BoxButton)args[0]!;
        var isUsed = false;
        Listen(UtilityBoxDisplaySceneController.EventController.EventOccured,
            news => isUsed |= news.Event.EventType == AccessoryEventTypeDto.Used);
        // where the answer gets lost, the box itself may have told that it was used
        When(CorranGateway.Instance.UBoxDisplay.UseAccessory(accessoryId, gameId),
            result => FinishCommand(result == UseAccessoryResultCode.Success),
            () => FinishCommand(isUsed));
    }
}
