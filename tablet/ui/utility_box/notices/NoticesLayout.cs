/*
 * Builds the pop-ups that lie over the box display, each under the template name in its attribute.
 * Where a part changes later, the method passes it to the controller's constructor, so layout and
 * controller share the same object. The one-line messages use Notice, while pause and error use
 * Panel, a framed box in the middle of the screen.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Zorvex.CorranCustomer.UI.UtilityBoxDisplay.BoxKit;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

internal static class NoticesLayout
{
    private const float SignSize = 88, LargeSignSize = 232, LockSize = 240;

    [Template("UtilityBoxDisplay/UtilityBoxDisplayConnectToCorranLostPopUp")]
    private static SceneObject LinkLost() =>
        PopUp(Notice(Sign(Icon.WifiOff, SignSize, Theme.Warning), "No connection to the arena", width: 1160))
            .With(new UtilityBoxDisplayConnectToCorranLostPopUpController());

    [Template("UtilityBoxDisplay/UtilityBoxDisplayHoldAlertPopUp")]
    private static SceneObject HoldAlert()
    {
        // Starts invisible; the controller's first fade raises the Alpha of this same group.
        var canvas = new CanvasGroup { Alpha = 0 };
        return PopUp(Notice(Sign(SignEmblems.Hold.Sprite, SignSize), "Keep holding").With(canvas))
            .With(new UtilityBoxDisplayHoldAlertPopUpController(canvas));
    }

    [Template("UtilityBoxDisplay/UtilityBoxDisplayFlagInfoPopUp")]
    private static SceneObject FlagInfo()
    {
        // Both start hidden, and the controller activates the one that fits the flag.
        var one = Notice(Sign(SignEmblems.OneCarrier.Sprite, SignSize), "One carrier only").Hidden();
        var many = Notice(Sign(SignEmblems.ManyCarriers.Sprite, SignSize), "Many carriers").Hidden();
        return PopUp(one, many).With(new UtilityBoxDisplayFlagInfoPopUpController(one, many));
    }

    [Template("UtilityBoxDisplay/UtilityBoxDisplayDominationLockPopUp")]
    private static SceneObject DominationLock()
    {
        // RaycastTarget is off so that the disc's image does not catch touches meant for what lies
        // below. The controller switches this same object on or off.
        var disc = Middle(Sign(SignEmblems.Locked.Sprite, 152))
            .With(new Image { Color = Theme.Raised, Corner = Corner.Round, RaycastTarget = false });
        // The sign of 152 in a square of 240 leaves 44 of the disc on each side.
        return PopUp(FromTop(880, LockSize, LockSize, disc, right: 320)).With(new UtilityBoxDisplayDominationLockPopUpController(disc));
    }

    [Template("UtilityBoxDisplay/UtilityBoxDisplayPausePopUp")]
    private static SceneObject Pause() =>
        PopUp(Panel(Sign(Icon.Pause, LargeSignSize), Label("Pause", TextStyle.DisplayM))).With(new UtilityBoxDisplayPausePopUpController());

    [Template("UtilityBoxDisplay/UtilityBoxDisplayErrorPopUp")]
    private static SceneObject Error()
    {
        // Empty until the error controller writes the message it was opened with.
        var message = Label("", TextStyle.DisplayM);
        return PopUp(Panel(Sign(Icon.Error, LargeSignSize, Theme.Danger), message))
            .With(new UtilityBoxDisplayErrorPopUpController(message));
    }

    /// <summary>A sign over one line, in the middle of the screen and as wide as the line needs.</summary>
    private static SceneObject Panel(Image sign, Text text) => new SceneObject("panel", sign, text)
        .With(new Image { Color = Theme.Panel, Corner = Corner.PopUp, Outline = 3, OutlineColor = Theme.PopUpOutline })
        .With(new VerticalLayoutGroup { Padding = new Padding(128, Space.Huge), Spacing = Space.Xl, Alignment = TextAlignment.Center })
        .With(new LayoutElement { MinWidth = 1280 })
        .With(new ContentSizeFitter { FitWidth = true })
        .At(new Vector2(0.5f), default, default);
}
