/*
 * Replaces the controller's model before the nickname step starts, so that no login, picture or
 * unanswered request outlives a restart.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Begins a sign-up with nothing known.</summary>
public sealed class ProfileRegistartionInitializeState : ProfileRegistrationState<RegisterLoginSubView>
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.Model = new ProfileRegistrationModel();
        StateMachine.ApplyState<LoginRegistrationState>();
    }
}
