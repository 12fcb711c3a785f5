/*
 * Funnels three triggers, the start of the command, a loaded scene and news of the arena link,
 * into ValidateState, which alone decides whether a popup is due. A live link rearms the popup. A
 * dead one shows it if the current screen qualifies and none was shown in this outage.
 */
using System;
using Trevano;
using Trevano.Core;
using Trevano.UI;
using Trevano.UI.Commands;

namespace Zorvex.CorranCustomer;

/// <summary>Tells the operator once when the arena link is lost on a screen that needs it, or when such a screen opens later.</summary>
public sealed class ShowConnectionToCorranLostPopupCommand : StateCommand
{
    private ShowNativePromtDialogCommand? _alert;
    private bool _wasShownOnDisconnection;

    private static bool IsRequiredSceneActive =>
        UIManager.CurrentSceneController is { IsAlive: true, IsActiveAndEnabled: true } screen
        && Attribute.IsDefined(screen.GetType(), typeof(DetectCorranReachabilityAttribute), inherit: false);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(UIManager.SceneLoaded, ValidateState);
        Lifetime.ListenToLink(_ => ValidateState());
        ValidateState();
    }

    private void ValidateState()
    {
        if (ArenaLink.IsUp) _wasShownOnDisconnection = false;
        else if (IsRequiredSceneActive && !_wasShownOnDisconnection) Show();
    }

    private void Show()
    {
        if (_alert is { IsFinishing: false })
        {
            Logger.Log(AppLogChannel.UI, "Need to show connection lost popup, BUT ALREADY SHOWING.");
            return;
        }

        Logger.LogWarning(AppLogChannel.UI, "Connection to Corran lost");
        // Set only after the early return above: while an older popup is still open the outage
        // does not count as told, and a later check tries again.
        _wasShownOnDisconnection = true;
        _alert = Execute<ShowNativePromtDialogCommand>(
            new ShowNativePromtDialogCommand.Parameters("", "Connection to Corran lost", "Close"));
    }
}
