using System;
using Trevano;
using Trevano.Core;
using Trevano.UI;
using Trevano.UI.Commands;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer;

/// <summary>Tells the operator once when the arena link is lost on a screen that needs it, or when such a screen opens later.</summary>
public sealed class ShowConnectionToCorranLostPopupCommand : StateCommand, IObserver
{
    private ShowNativePromtDialogCommand? _alert;
    private bool _wasShownOnDisconnection;

    private static CorranConnectionModel Connection => AppModel.Instance.CorranConnection;

    private static bool IsRequiredSceneActive =>
        UIManager.CurrentSceneController is { IsAlive: true, IsActiveAndEnabled: true } screen
        && Attribute.IsDefined(screen.GetType(), typeof(DetectCorranReachabilityAttribute), inherit: false);

    public void OnObjectChanged(Observable observable) => ValidateState();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        UIManager.SceneLoaded.Add(ValidateState);
        Connection.AddObserver(this);
        ValidateState();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        UIManager.SceneLoaded.Remove(ValidateState);
        Connection.RemoveObserver(this);
    }

    private void ValidateState()
    {
        if (!IsRunning) return;
        if (Connection.State == CorranClientState.Connected) _wasShownOnDisconnection = false;
        else if (IsRequiredSceneActive && !_wasShownOnDisconnection) Show();
    }

    private void Show()
    {
        if (_alert is not null)
        {
            Logger.Log(AppLogChannel.UI, "Need to show connection lost popup, BUT ALREADY SHOWING.");
            return;
        }

        Logger.LogWarning(AppLogChannel.UI, "Connection to Corran lost");
        _wasShownOnDisconnection = true;
        _alert = Execute<ShowNativePromtDialogCommand>(new ShowNativePromtDialogCommand.Parameters("", "Connection to Corran lost", "Close"));
        _alert.AsyncToken.AddResponder(new Responder<ShowNativePromtDialogCommand>(OnAlertClosed, OnAlertClosed));
    }

    private void OnAlertClosed(ShowNativePromtDialogCommand alert) => _alert = null;
}
