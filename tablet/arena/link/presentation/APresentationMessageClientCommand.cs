using Trevano.Core;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>Work of a presentation layer, which gets the layer as its first argument.</summary>
public abstract class APresentationMessageClientCommand : StateCommand
{
    protected PresentationMessageClient Client { get; private set; } = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Client = (PresentationMessageClient)args[0]!;
    }
}
