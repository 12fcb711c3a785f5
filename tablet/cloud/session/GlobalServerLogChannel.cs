namespace Zorvex.CorranCustomer.GlobalServer;

/// <summary>The log channels of the cloud client.</summary>
public enum GlobalServerLogChannel
{
    GlobalServer,
    GS_IN,
    GS_OUT,
}
