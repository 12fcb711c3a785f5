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

/// <summary>Shows the screen of the game, and looks again whenever the game is another one.</summary>
public abstract class ActivatedGameBrowserState : GameBrowserState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Logger.Log(AppLogChannel.GameBrowser, "Activated");
        Manager.StateMachine.Execute<AutoDeactivateGameBrowserCommand>();
        GameController.ChangedGame += OnChangedGame;
        Manager.SwitchToCurrentStateScreen(false);
    }

    protected override void OnReleaseResources()
    {
        GameController.ChangedGame -= OnChangedGame;
        base.OnReleaseResources();
    }

    private void OnChangedGame(bool replaced)
    {
        if (IsRunning) Manager.DoActivation(forced: replaced);
    }
}

public sealed class HasActiveGameBrowserState : ActivatedGameBrowserState;

public sealed class NoActiveGameBrowserState : ActivatedGameBrowserState;
