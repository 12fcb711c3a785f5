namespace Zorvex.CorranCustomer;

/// <summary>How much of the developer panel shows, in the order in which its button goes round.</summary>
public enum DebugPanelState
{
    Deactivate, ShowHelpers, Activate,
}
