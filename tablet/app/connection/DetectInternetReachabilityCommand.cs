using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Warns when the internet was lost, as a screen opens and whenever the application comes back.</summary>
[CommandScopeScene]
public sealed class DetectInternetReachabilityCommand : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        NetworkService.WarnOfLoss();
    }

    protected override void OnApplicationResumed() => NetworkService.WarnOfLoss();
}
