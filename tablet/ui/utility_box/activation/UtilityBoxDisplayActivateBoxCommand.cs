using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Asks the arena to use the box of a <see cref="BoxButton"/>; it succeeds if the arena does.</summary>
public sealed class UtilityBoxDisplayActivateBoxCommand : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var (accessoryId, gameId) = (BoxButton)args[0]!;
        When(CorranGateway.Instance.UBoxDisplay.UseAccessory(accessoryId, gameId),
            result => FinishCommand(result == UseAccessoryResultCode.Success),
            () => FinishCommand(false));
    }
}
