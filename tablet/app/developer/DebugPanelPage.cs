namespace Zorvex.CorranCustomer;

/// <summary>The two logs of the developer panel.</summary>
public enum DebugPanelPage
{
    Console, Protocol,
}
