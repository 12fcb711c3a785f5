namespace Zorvex.CorranCustomer;

/// <summary>Makes the social network ready for use, unless it is switched off.</summary>
public sealed class FacebookInitCommand : SocialNetworkCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        FinishCommand(Network.Initialize());
    }
}
