using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Asks anew for the arena's games when the link to it is back. Started with whether it was there before.</summary>
public sealed class ReactivateOnReconnectionToCorranCommand : GameControllerCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Lifetime.ListenToLink(isUp =>
        {
            if (isUp) Controller.Reactivate();
        });
        if (args is not [true] && ArenaLink.IsUp) Controller.Reactivate();
    }
}
