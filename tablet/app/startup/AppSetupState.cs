using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Learns the address of the cloud; without it the one saved before stays in use.</summary>
public sealed class AppSetupState : AppState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Run<UpdateServerEndpointCommand>(GoOn, GoOn);
    }

    private void GoOn(StateCommand update) => FinishCommand(true);
}
