using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Makes a button of the middle of the screen. A finger in the corner that leaves the display lets it go.</summary>
public sealed class ScreenTouchActivationEventController : TrvComponent
{
    private static readonly TouchZone _mainTouchZone = new(Left: 0.2f, Bottom: 0.1f, Right: 0.8f, Top: 0.9f);

    private bool _holding;

    public Signal OnButtonDown { get; } = new();
    public Signal OnButtonUp { get; } = new();

    protected override void OnUpdate()
    {
        var isTouched = HasTouchIn(_mainTouchZone) && !HasTouchIn(TouchZone.ExitCorner);
        if (isTouched == _holding) return;
        _holding = isTouched;
        (isTouched ? OnButtonDown : OnButtonUp).Raise();
    }

    private bool HasTouchIn(TouchZone zone)
    {
        var touches = Host.Stage!.Input.Touches;
        for (var i = 0; i < touches.Count; i++)
            if (touches[i].Phase is not (TouchPhase.Ended or TouchPhase.Cancelled) && TouchZone.TouchInZone(touches[i].Position, zone))
                return true;
        return false;
    }
}
