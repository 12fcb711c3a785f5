namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>The link's log channels; those named hidden carry the keep-alive chatter.</summary>
public enum CorranClientLogChannel
{
    CorranClient,
    CorranClient_Serialization,
    CorranClient_IN,
    CorranClient_IN_Hidden,
    CorranClient_IN_Compression,
    CorranClient_OUT,
    CorranClient_OUT_Compression,
    CorranClient_OUT_Hidden,
    CorranClient_Timeout,
}
