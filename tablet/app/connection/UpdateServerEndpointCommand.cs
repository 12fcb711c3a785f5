using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Downloads the address of the cloud services.</summary>
public sealed class UpdateServerEndpointCommand : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        FinishCommand(false);
    }
}
