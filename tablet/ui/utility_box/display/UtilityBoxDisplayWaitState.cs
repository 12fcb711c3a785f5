namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Waits until a game is past its start delay and the box takes part in it.</summary>
public sealed class UtilityBoxDisplayWaitState : UtilityBoxDisplayState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.WaitAnimation.Active = true;
        Listen(AnimationController.ChangedGame, StartOver);
        Run<UtilityBoxDisplayWaitStartAnimationCommand>(_ => Run<UtilityBoxDisplayCheckConnectionCommand>(_ => ShowBox()));
    }

    private void ShowBox()
    {
        View.WaitAnimation.Active = false;
        Controller.StateMachine.ApplyState<UtilityBoxDisplayReadyState>();
    }
}
