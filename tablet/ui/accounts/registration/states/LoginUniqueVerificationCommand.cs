using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Fails when the login that is its argument is taken. A cloud that cannot say lets it through: the registration checks again.
/// </summary>
public sealed class LoginUniqueVerificationCommand : ProfileRegistrationCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var cloud = GlobalServerSecurityController.Instance.VelkanClient;
        When(cloud.CheckLoginUniqueness(new CheckLoginUniquenessRequest((string)args[0]!)), FinishCommand, _ => FinishCommand(true));
    }
}
