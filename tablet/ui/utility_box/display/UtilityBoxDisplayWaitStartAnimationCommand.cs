namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Ends when a game is past its start delay.</summary>
public sealed class UtilityBoxDisplayWaitStartAnimationCommand : UtilityBoxDisplayState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (AnimationController.IsCanStartAimation()) FinishCommand(true);
        else Listen(AnimationController.StartAimation, () => FinishCommand(true));
    }
}
