/*
 * Matches the current screen to a browser state whenever a scene has loaded or the application
 * resumes, and passes the choice to Manager.
 */
using System;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Lets the browser follow the operator to screens that it did not open itself.</summary>
public sealed class ControlScoreboardBrowserStatesCommand : ScoreboardBrowserCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(UIManager.SceneLoaded, FollowScreen);
    }

    protected override void OnApplicationResumed() => FollowScreen();

    private void FollowScreen()
    {
        // Types are compared exactly, so a derived screen does not count as its base. Without a
        // current screen, the last branch deactivates the browser.
        var screen = UIManager.CurrentSceneController?.GetType();
        if (screen == typeof(ScoreboardManageSceneController)) Manager.ActivateScoreboardBuilder();
        else if (screen is not null && Attribute.IsDefined(screen, typeof(GameViewerSceneAttribute), inherit: false))
            Manager.ActivateGameViewer();
        else if (screen == typeof(SquadSettingsController)) Manager.ActivateSquadSetter();
        else Manager.Deactivate();
    }
}
