namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>Requests and notifications flow.</summary>
public sealed class ConnectedState : ACorranClientState
{
    protected override string StartRecord => "Connected";
}
