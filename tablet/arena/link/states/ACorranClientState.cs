using Trevano;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>A state of a link that has or wants a connection; it writes its beginning to the log.</summary>
public abstract class ACorranClientState : ACorranClientCommand
{
    protected abstract string StartRecord { get; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Logger.Log(CorranClientLogChannel.CorranClient, StartRecord);
    }
}
