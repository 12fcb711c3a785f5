using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A player sets a new PIN.</summary>
public sealed class PasswordResetSceneStrategy : UIControllerStrategyTyped<PasswordResetSceneController>
{
    protected override void OnInitialize() => Controller.StateMachine.ApplyState<PasswordResetReadyState>();
}

/// <summary>Staff change the tablet's reset code.</summary>
public sealed class PasswordResetAdminSceneStrategy : UIControllerStrategyTyped<PasswordResetSceneController>
{
    protected override void OnInitialize() => Controller.StateMachine.ApplyState<PasswordResetReadyAdminState>();
}
