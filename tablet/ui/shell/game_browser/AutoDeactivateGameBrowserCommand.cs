using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Switches the browser off when the operator leaves the screens around a game. It works as long as the browser and not only
/// during a state, since a screen can be left before the next state has begun.
/// </summary>
public sealed class AutoDeactivateGameBrowserCommand : GameBrowserCommand
{
    public static readonly IReadOnlyList<Type> ActivateSceneTypes =
    [
        typeof(GameCreationSceneController), typeof(GameLobbyController), typeof(AdminUsersSceneController),
        typeof(GameStaringSceneController), typeof(GameActiveSceneController), typeof(WaiversSceneController),
    ];

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(UIManager.SceneLoaded, DeactivateIfLeft);
    }

    protected override void OnApplicationResumed() => DeactivateIfLeft();

    private void DeactivateIfLeft()
    {
        // null while a screen is loading; it will be looked at when it is there
        if (Manager.IsActivated && UIManager.CurrentSceneController is { } screen
            && !ActivateSceneTypes.Contains(screen.GetType())) Manager.Deactivate();
    }
}
