/*
 * Holds the view and the model that the states share. The ready state lets armories be ticked, and
 * its Assign button leads to the apply state, which sends the order and closes the pop-up.
 */
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.PopUps.AssignGun;

/// <summary>Asks for armories, and has the arena share out their guns among the players of a deck.</summary>
public sealed class AssignGunPopUpController : UICorranCustomerPopUpController, IStateMachineContainer
{
    public AssignGunPopUpController() => StateMachine = new StateMachine(this);

    public AssignGunPopUpView View { get; set; } = null!;
    public AssignGunPopUpModel Model { get; private set; } = null!;
    public StateMachine StateMachine { get; }

    SceneObject IStateMachineContainer.HostObject => Host;

    public sealed record Params(OnDeckUsersFilterType SelectedDeck);

    public void Terminate() => Close();

    void IStateMachineContainer.Next(StateCommand previousState) { }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // The first argument must be a Params. The model is made before the state is applied,
        // because the ready state merges armories into it at once.
        Model = new AssignGunPopUpModel(((Params)args[0]!).SelectedDeck);
        StateMachine.ApplyState<AssignGunReadyState>();
    }
}
