using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of all that works for the scoreboard browser, on its object.</summary>
public abstract class ScoreboardBrowserCommand : StateCommand
{
    private ScoreboardBrowserUIManager? _manager;

    protected ScoreboardBrowserUIManager Manager => _manager ??= Host.Get<ScoreboardBrowserUIManager>()!;

    protected static IGameController GameController => CorranCustomer.GameController.Instance;
}
