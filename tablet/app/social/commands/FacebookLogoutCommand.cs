/*
 * Signs the user out and finishes as a success within the same call.
 */
namespace Zorvex.CorranCustomer;

/// <summary>Forgets the signed-in user.</summary>
public sealed class FacebookLogoutCommand : SocialNetworkCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Network.LogOut();
        FinishCommand(true);
    }
}
