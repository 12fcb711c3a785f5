using Trevano.Core;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>One subject of the gateway, live or simulated, on an object of its own name.</summary>
public abstract class CorranEndpoint : ScheduledBehaviour
{
    protected override void HandleStart()
    {
        base.HandleStart();
        Host.Name = GetType().Name;
    }
}
