namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>How far the link to the arena server has come.</summary>
public enum CorranClientState
{
    Disconnected,
    Connecting,

    /// <summary>The server leads through the handshake.</summary>
    Initializing,

    /// <summary>The server can't work with this version; the connection stays open.</summary>
    Incompatible,
    Connected,
}
