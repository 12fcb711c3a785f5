/*
 * Shows on a switch whether the arena link is online, and opens the connection pop-up on a tap.
 * The first display and each later change of the connection model both go through Show. A tap does
 * not set the switch here; only the model does. A count of open pop-ups, fed by UIManager, decides
 * whether a tap may open one.
 */
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The switch that shows the arena link and opens its pop-up.</summary>
public sealed class ConnectToCorranComponent : TrvComponent, IObserver
{
    public const string kArenaWifi = "arena wifi";

    /// <summary>
    /// Counts pop-ups of every kind, not only the one opened here. With two open, a tap does
    /// nothing until both have closed.
    /// </summary>
    private int _countOfPopUps;

    public ToogleButton Switch { get; set; } = null!;

    public void OnObjectChanged(Observable observable) => Show((CorranConnectionModel)observable);

    protected override void OnStart()
    {
        base.OnStart();
        // Without a connection model there is nothing to follow, but the tap below still works.
        if (AppController.Instance.Model?.CorranConnection is { } connection)
        {
            Listen(connection, this);
            Show(connection);
        }
        Listen(Switch.Button.Clicked, OnClick);
        Listen(UIManager.PopUpIsOpen, OnPopUpIsOpen);
    }

    private void Show(CorranConnectionModel connection)
    {
        // Only seen while the link is not online: an incompatible arena then shows as a warning
        // instead of a plain off.
        Switch.OffState = connection.State == CorranClientState.Incompatible ? SwitchState.Warning : SwitchState.Off;
        Switch.isOn = connection.IsOnline;
    }

    private void OnClick()
    {
        if (_countOfPopUps == 0)
            UIManager.OpenPopUp<PopUps.ConnectToCorran.ConnectToCorranPopUpController>(
                PopUps.ConnectToCorran.ConnectToCorranPopUpStrategyType.Standard);
    }

    private void OnPopUpIsOpen(UIPopUpController popUp)
    {
        _countOfPopUps++;
        popUp.Closed.Add(_ => _countOfPopUps--);
    }
}
