using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Warns when the internet is lost.</summary>
[CommandScopeScene]
public sealed class DetectInternetReachabilityCommand : StateCommand;
