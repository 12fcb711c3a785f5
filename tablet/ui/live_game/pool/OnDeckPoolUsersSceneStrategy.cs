/*
 * Puts the pool screen into its init state on start, through FirstStart or the framework's own
 * initialisation, and lets a caller switch it to the ready state.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The pool screen as the operator's menu opens it.</summary>
public sealed class OnDeckPoolUsersSceneStrategy : UIControllerStrategyTyped<OnDeckUsersSceneController>
{
    public void ApplyReadyState() => Controller.StateMachine.ApplyState<OnDeckUsersSceneReadyState>();

    public void FirstStart() => OnInitialize();

    protected override void OnInitialize()
    {
        base.OnInitialize();
        Controller.StateMachine.ApplyState<OnDeckUsersSceneInitState>();
    }
}
