using System.Collections.Generic;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>Asks for the gun of one player. Nothing is sent to the arena: that is up to whoever opened the pop-up.</summary>
public sealed class IndividualAssignGunPopUpController : UICorranCustomerPopUpController, IStateMachineContainer
{
    public IndividualAssignGunPopUpController() => StateMachine = new StateMachine(this);

    /// <summary>Assign was pressed.</summary>
    public Signal<IndividualAssignGunPopUpResult> PlayersGunAssignmentChanged { get; } = new();

    public IndividualAssignGunPopUpView View { get; set; } = null!;
    public IndividualAssignGunPopUpModel Model { get; private set; } = null!;
    public StateMachine StateMachine { get; }

    SceneObject IStateMachineContainer.HostObject => Host;

    /// <param name="Player">Gets the gun.</param>
    /// <param name="AssignedGunIds">Promised to players by edits that are not applied yet.</param>
    /// <param name="UnassignedGunIds">Taken from players by such edits.</param>
    public sealed record Params(IndividualAssignGunPopUpPlayerInfo Player, List<int?> AssignedGunIds, List<int> UnassignedGunIds);

    public void ProceedResult()
    {
        PlayersGunAssignmentChanged.Raise(new IndividualAssignGunPopUpResult(Model.IsGunChanged, Model.SelectedGunId));
        Close();
    }

    void IStateMachineContainer.Next(StateCommand previousState) { }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Model = new IndividualAssignGunPopUpModel((Params)args[0]!);
        StateMachine.ApplyState<IndividualAssignGunReadyState>();
    }
}
