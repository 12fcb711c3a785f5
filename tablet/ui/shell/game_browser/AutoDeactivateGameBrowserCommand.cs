using System;
using System.Collections.Generic;
using QueryTools;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Switches the browser off when the operator leaves the screens around a game.</summary>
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
        UIManager.SceneLoaded += DeactivateIfLeft;
    }

    protected override void OnReleaseResources()
    {
        UIManager.SceneLoaded -= DeactivateIfLeft;
        base.OnReleaseResources();
    }

    protected override void OnApplicationResumed() => DeactivateIfLeft();

    private void DeactivateIfLeft()
    {
        if (!IsRunning) return;
        if (UIManager.CurrentSceneController is not { } screen || !ActivateSceneTypes.Contains(screen.GetType())) Manager.Deactivate();
    }
}
