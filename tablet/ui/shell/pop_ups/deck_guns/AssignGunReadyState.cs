/*
 * Keeps the rows in step with the arena's armories until Assign is pressed, which starts the apply
 * state.
 */
namespace Zorvex.CorranCustomer.UI.PopUps.AssignGun;

/// <summary>The operator ticks armories, whose rows follow the arena.</summary>
public sealed class AssignGunReadyState : AssignGunState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.AssignButton.Clicked, OnAssignGuns);
        Lifetime.ListenToArmories(Reload);
        Reload();
    }

    private void Reload()
    {
        // Merge changes Model.Armories in place, so Show has to come after it.
        Model.Merge([.. AppController.Instance.Admin.ArmoriesService.Armories]);
        View.Show(Model.Armories);
    }

    private void OnAssignGuns() => Controller.StateMachine.ApplyState<AssignGunApplyState>();
}
