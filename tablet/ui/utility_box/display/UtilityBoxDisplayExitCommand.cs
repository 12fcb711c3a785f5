using Engine;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The staff's way out: one finger, and no other, held in the top right corner.</summary>
public sealed class UtilityBoxDisplayExitCommand : UtilityBoxDisplayState
{
    private const float _holdingDuration = 3;

    private float _remainingHoldingTime = _holdingDuration;

    public void ResetCommand() => _remainingHoldingTime = _holdingDuration;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // elsewhere a second finger is not seen at all; here it ends this gesture, and a player's hold of the box
        var input = Host.Stage!.Input;
        var wasOn = input.MultiTouch;
        input.MultiTouch = true;
        AtRelease(() => input.MultiTouch = wasOn);
    }

    protected override void HandleFrame()
    {
        var stage = Host.Stage!;
        if (stage.Input.Touches is not [{ Phase: TouchPhase.Moved or TouchPhase.Stationary } touch]) ResetCommand();
        else if (TouchZone.TouchInZone(touch.Position, TouchZone.ExitCorner)) Hold(stage.DeltaTime);
        // a finger that slips out only stops the count
        else if (touch.Id == InputState.Mouse) ResetCommand();
    }

    private void Hold(float seconds)
    {
        _remainingHoldingTime -= seconds;
        if (_remainingHoldingTime > 0) return;
        Controller.StateMachine.ApplyState<UtilityBoxDisplayDeactivationState>();
        FinishCommand(true);
    }
}
