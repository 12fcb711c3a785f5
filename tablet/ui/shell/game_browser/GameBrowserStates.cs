using Trevano;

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
        Manager.StateMachine.Execute<AutoDeactivateGameBrowserCommand>();
        Manager.SwitchToCurrentStateScreen(false);
    }
}

public sealed class HasActiveGameBrowserState : ActivatedGameBrowserState;

public sealed class NoActiveGameBrowserState : ActivatedGameBrowserState;
