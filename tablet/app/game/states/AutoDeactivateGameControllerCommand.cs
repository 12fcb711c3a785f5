using System;
using Trevano.UI;

namespace Zorvex.CorranCustomer;

/// <summary>Lets go of the game as soon as a screen has nothing to do with it.</summary>
public sealed class AutoDeactivateGameControllerCommand : GameControllerCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(UIManager.SceneLoaded, DeactivateIfUnneeded);
    }

    protected override void OnApplicationResumed() => DeactivateIfUnneeded();

    private void DeactivateIfUnneeded()
    {
        // null while a screen is loading; it will be looked at when it is there
        if (UIManager.CurrentSceneController is { } screen
            && !Attribute.IsDefined(screen.GetType(), typeof(ActivateSceneAttribute), inherit: false))
            Controller.Deactivate();
    }
}
