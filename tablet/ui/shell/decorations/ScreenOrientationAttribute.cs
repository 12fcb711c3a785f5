/*
 * Turns the screen as a trigger on the controller. The base class asks its subclass for the
 * orientation, applies it and reports itself finished only after the frame has ended. Two
 * subclasses name a fixed orientation; the third decides by the device's setting and the present
 * shape. A new kind only needs to override GetOrientation.
 */
using System.Collections;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Turns the screen before its controller starts.</summary>
public abstract class ScreenOrientationAttribute : UIControllerTriggerAttribute
{
    public override void OnControllerStart(UIController controller)
    {
        controller.Host.Stage!.Screen.Orientation = GetOrientation(controller);
        // The routine must run to its end, for FinishTrigger is called nowhere else here.
        controller.StartRoutine(FinishAfterDrawing());
    }

    protected abstract ScreenOrientation GetOrientation(UIController controller);

    private IEnumerator FinishAfterDrawing()
    {
        // Lets the frame in which the orientation was set come to its end before the trigger
        // reports itself finished.
        yield return Wait.EndOfFrame;
        FinishTrigger();
    }
}

public sealed class ScreenPortraitOrientationAttribute : ScreenOrientationAttribute
{
    protected override ScreenOrientation GetOrientation(UIController controller) => ScreenOrientation.Portrait;
}

public sealed class ScreenLandscapeOrientationAttribute : ScreenOrientationAttribute
{
    protected override ScreenOrientation GetOrientation(UIController controller) => ScreenOrientation.LandscapeLeft;
}

/// <summary>Follows the device where its own setting lets the picture turn; otherwise the shape stays.</summary>
public sealed class ScreenAutoOrientationAttribute : ScreenOrientationAttribute
{
    /// <summary>
    /// With auto-rotation on, the result is Automatic. With it off, the present shape is named
    /// outright: a tablet coming from a wide screen gets LandscapeLeft, and otherwise Portrait.
    /// </summary>
    protected override ScreenOrientation GetOrientation(UIController controller)
    {
        var screen = controller.Host.Stage!.Screen;
        if (screen.AutoRotates) return ScreenOrientation.Automatic;
        return screen.IsLandscape ? ScreenOrientation.LandscapeLeft : ScreenOrientation.Portrait;
    }
}
