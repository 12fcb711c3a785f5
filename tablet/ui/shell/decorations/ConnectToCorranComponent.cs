using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The switch that shows the arena link and opens its pop-up.</summary>
public sealed class ConnectToCorranComponent : TrvComponent, IObserver
{
    public const string kArenaWifi = "arena wifi";

    private CorranConnectionModel? _connection;
    private int _countOfPopUps;

    public ToogleButton Switch { get; init; } = null!;

    public void OnObjectChanged(Observable observable) => Show(_connection!);

    protected override void OnStart()
    {
        base.OnStart();
        _connection = AppController.Instance.Model?.CorranConnection;
        _connection?.AddObserver(this);
        if (_connection is not null) Show(_connection);
        Listen(Switch.Button.Clicked, OnClick);
        UIManager.PopUpIsOpen += OnPopUpIsOpen;
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        UIManager.PopUpIsOpen -= OnPopUpIsOpen;
        _connection?.RemoveObserver(this);
    }

    private void Show(CorranConnectionModel connection)
    {
        Switch.OffState = connection.State == CorranClientState.Incompatible ? SwitchState.Warning : SwitchState.Off;
        Switch.isOn = connection.IsOnline;
    }

    private void OnClick()
    {
        if (_countOfPopUps == 0)
            UIManager.OpenPopUp<PopUps.ConnectToCorran.ConnectToCorranPopUpController>(PopUps.ConnectToCorran.ConnectToCorranPopUpStrategyType.Standard);
    }

    private void OnPopUpIsOpen(UIPopUpController popUp)
    {
        _countOfPopUps++;
        popUp.Closed += _ => _countOfPopUps--;
    }
}
