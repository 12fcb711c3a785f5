using Trevano.Core;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>Work on a link, which gets the link as its first argument.</summary>
public abstract class ACorranClientCommand : StateCommand
{
    protected ACorranClient Client { get; private set; } = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Client = (ACorranClient)args[0]!;
    }
}
