using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>The base of all that works on a player's pop-up.</summary>
public abstract class PlayerStatsPopupCommand : UICorranCustomerCommand<PlayerStatsPopupController>
{
    protected PlayerStatsPopupView View => Controller.View;
    protected PlayerStatsPopupModel Model => Controller.Model;
    protected StateMachine StateMachine => Controller.StateMachine;
    protected PlayerProxyWithUpsells Player => Model.PlayerProxy;
}
