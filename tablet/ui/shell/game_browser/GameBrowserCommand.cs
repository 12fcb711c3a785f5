using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of all that works for the game browser, on its object.</summary>
public abstract class GameBrowserCommand : StateCommand
{
    private GameBrowserUIManager? _manager;

    protected GameBrowserUIManager Manager => _manager ??= Host.Get<GameBrowserUIManager>()!;

    protected static IGameController GameController => CorranCustomer.GameController.Instance;
}
