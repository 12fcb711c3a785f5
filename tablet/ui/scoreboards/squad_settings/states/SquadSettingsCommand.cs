using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of all that works on the squad settings.</summary>
public abstract class SquadSettingsCommand : UICorranCustomerCommand<SquadSettingsController>
{
    protected SquadSettingsView View => Controller.View;
    protected SquadSettingsModel Model => Controller.Model;
    protected StateMachine StateMachine => Controller.StateMachine;
}
