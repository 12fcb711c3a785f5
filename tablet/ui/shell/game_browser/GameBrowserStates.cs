using System.Collections;
using Engine;
using Trevano;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

public abstract class GameBrowserState : GameBrowserCommand;

/// <summary>The operator does something else.</summary>
public sealed class DeactivatedGameBrowserState : GameBrowserState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Logger.Log(AppLogChannel.GameBrowser, "Deactivated");
    }
}

/// <summary>Shows the screen of the game.</summary>
public abstract class ActivatedGameBrowserState : GameBrowserState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Logger.Log(AppLogChannel.GameBrowser, "Activated");
        StartRoutine(SwitchScreen());
    }

    private IEnumerator SwitchScreen()
    {
        // a screen that is on its way may lead the operator away from the game, which ends this state
        yield return Wait.Until(static () => UIManager.CurrentSceneController is not null);
        Manager.SwitchToCurrentStateScreen(false);
    }
}

public sealed class HasActiveGameBrowserState : ActivatedGameBrowserState;

public sealed class NoActiveGameBrowserState : ActivatedGameBrowserState;
