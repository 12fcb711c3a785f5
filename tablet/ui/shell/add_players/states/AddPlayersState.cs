namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The base of the add-players panel's states and commands.</summary>
public abstract class AddPlayersState : UICorranCustomerCommand<AddPlayersComponent>
{
    protected AddPlayersComponentModel Model => Controller.Model;
    protected AddPlayersComponentView View => Controller.View;
}
