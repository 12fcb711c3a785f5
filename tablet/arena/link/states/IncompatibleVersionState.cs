namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>The server refused this version; the connection stays open, so that it is not asked again every second.</summary>
public sealed class IncompatibleVersionState : ACorranClientState
{
    protected override string StartRecord => "Incompatible Version";
}
