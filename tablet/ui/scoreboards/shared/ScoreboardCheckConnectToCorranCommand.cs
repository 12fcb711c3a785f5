using Trevano.Core;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.PopUps.Scoreboards;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Says over a scoreboard when the arena is not connected.</summary>
public sealed class ScoreboardCheckConnectToCorranCommand : StateCommand, IObserver
{
    private ScoreboardConnectToCorranLostPopUpController? _popUpController;
    private bool _corranConnection = true;

    private static CorranConnectionModel Connection => AppModel.Instance.CorranConnection;

    public void OnObjectChanged(Observable observable)
    {
        if (_corranConnection == Connection.IsOnline) return;
        _corranConnection = Connection.IsOnline;
        if (_corranConnection)
        {
            ClosePopUp();
            return;
        }
        _popUpController = UIManager.OpenPopUp<ScoreboardConnectToCorranLostPopUpController>();
        _popUpController.Closed.Add(_ => _popUpController = null);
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
