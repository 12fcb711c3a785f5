using System;
using Trevano;
using Trevano.Core;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.PopUps.Scoreboards;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Says over a scoreboard when the arena is not connected.</summary>
public sealed class ScoreboardCheckConnectToCorranCommand : StateCommand, IObserver
{
    private ScoreboardConnectToCorranLostPopUpController? _popUpController;
    private bool _corranConnection = true;

    /// <summary>To be set right after the command was made.</summary>
    public Action? OnConnectionLost { get; set; }

    /// <inheritdoc cref="OnConnectionLost"/>
    public Action? OnConnected { get; set; }

    private static CorranConnectionModel Connection => AppModel.Instance.CorranConnection;

    public void OnObjectChanged(Observable observable)
    {
        if (_corranConnection == Connection.IsOnline) return;
        _corranConnection = Connection.IsOnline;
        if (_corranConnection)
        {
            OnConnected.SafeInvoke();
            ClosePopUp();
        }
        else
        {
            OnConnectionLost.SafeInvoke();
            _popUpController = UIManager.OpenPopUp<ScoreboardConnectToCorranLostPopUpController>();
            _popUpController.Closed += _ => _popUpController = null;
        }
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(Connection, this);
        OnObjectChanged(Connection);
    }

    protected override void OnReleaseResources()
    {
        ClosePopUp();
        base.OnReleaseResources();
    }

    private void ClosePopUp() => _popUpController?.Close();
}
