using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Switches the medals on the arena's own screens on or off.</summary>
public sealed class EnableMedalsScreenCommand : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        When(CorranGateway.Instance.Games.EnableCorranMedalsScreen((bool)args[0]!), () => FinishCommand(true), () => FinishCommand(false));
    }
}
