/*
 * Builds the scene tree of a box in play and hands each part that changes later to a view object.
 * PlayPopUp stacks the box and the clock of its delay as two views of one place, then adds the
 * header, the foot line, three info blocks and the fader. Texts start empty and the picture's
 * container has no picture yet, because the controller and its commands fill them once the box's
 * settings are known.
 */
using System;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.UI.Controls.Containers;
using static Engine.UI.Kit;
using static Zorvex.CorranCustomer.UI.UtilityBoxDisplay.BoxKit;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

internal static class PlayPopUpLayout
{
    private const float DescriptionHeight = 640, RingSize = 960, FootTop = 1272;

    private static readonly TextStyle HoldTimeStyle = new(240, 240, 700, -0.03f);
    private static readonly TextStyle UnitStyle = TextStyle.DisplayS with { Weight = 600 };

    [Template("UtilityBoxDisplay/UtilityBoxDisplayPlayPopUp")]
    private static SceneObject PlayPopUp()
    {
        var view = new UtilityBoxDisplayPlayPopUpView();
        var (box, clock) = (Box(), Clock().Hidden());
        // the clock's component stands outside its view: one that was never shown would not be told of its end
        var views = new SceneObject("views", box, clock).Over().With(clock.TimerComponent);
        // The properties of the view are assigned inside the arguments, so they are filled before
        // With attaches the view and its controller. The left and right info blocks start hidden
        // and wait for a command to show them, as the game timer command does with the right one;
        // the centre block needs no showing and is just blank until it gets text.
        return PopUp(
                view.ViewStack = views.Add(new TrvViewStack { Views = [box, clock] }),
                FromTop(72, ContentWidth, 136, view.Header = Label("", TextStyle.DisplayM).Centered().ShrinkTo(TextStyle.DisplayS)),
                FromTop(FootTop, ContentWidth, 2, Hairline()),
                view.LeftInfoComponent = Info(TextAlignment.Left).Hidden(),
                view.CenterInfoComponent = Info(TextAlignment.Center),
                view.RightInfoComponent = Info(TextAlignment.Right).Hidden(),
                view.Fader = Plate(Color.Clear).Named("fader").Over())
            .With(view)
            .With(new UtilityBoxDisplayPlayPopUpController { View = view });
    }

    /// <summary>
    /// The object named "picture" is only a container: the animator factory hangs the real picture
    /// in it when the mode is known. Both descriptions start hidden, and their Init calls need the
    /// anchors of that picture.
    /// </summary>
    private static UtilityBoxDisplayPlayPopUpMainSubView Box()
    {
        var view = new UtilityBoxDisplayPlayPopUpMainSubView();
        return new SceneObject("box",
            view.BoxViewContainer = FromTop(PictureTop, PictureSize, PictureSize, new SceneObject("picture")),
            view.DescriptionContainer = new SceneObject("descriptions",
                view.MainDescription = MainDescription().Hidden(),
                view.SecondDescription = SecondDescription().Hidden()).Over()).Over().Add(view);
    }

    private static UtilityBoxDisplayTextAndImageDescriptionComponent MainDescription()
    {
        var title = Display("").ToTheRight().Lines(3).ShrinkTo(TextStyle.DisplayS);
        var value = Label("", TextStyle.DisplayXL).ToTheRight().Lines(2);
        var sign = Sign(SignEmblems.EnableRespawn.Sprite, Measure.IconXl);
        sign.Enabled = false;
        return Description(Margin, 0, Row(0, sign).Aligned(TextAlignment.Right).Hidden(), title, value)
            .Add(new UtilityBoxDisplayTextAndImageDescriptionComponent(DescriptionAnchorType.RightBottom, title, value, sign));
    }

    private static UtilityBoxDisplayTextDescriptionComponent SecondDescription()
    {
        var (title, value) = (Display(""), Label("", HoldTimeStyle));
        return Description(0, Margin, title, value)
            .Add(new UtilityBoxDisplayTextDescriptionComponent(DescriptionAnchorType.LeftBottom, title, value));
    }

    /// <summary>Grows upwards from a line that the picture gives it.</summary>
    private static SceneObject Description(float left, float right, params ReadOnlySpan<SceneObject?> parts)
    {
        // The negative top inset and the lowered AnchorMax belong together: both vertical anchors
        // end up on the parent's bottom edge, and the block reaches 640 units above it. Bottom
        // alignment keeps a short text next to that edge instead of at the top of the empty space.
        var block = Column(Space.S, parts).Aligned(VerticalAlignment.Bottom).Over(left, -DescriptionHeight, right);
        block.Rect.AnchorMax = new Vector2(1, 0);
        return block;
    }

    /// <summary>
    /// The TimerComponent is filled here but not attached here; PlayPopUp puts it on the parent of
    /// both views. The ring sits on the face itself, around the texts, and is no raycast target, so
    /// it takes no touches.
    /// </summary>
    private static UtilityBoxDisplayPlayPopUpTimerSubView Clock()
    {
        var clock = new TimerComponent();
        var face = Middle(
            clock.ArbitraryTimePartView = Label("", TextStyle.DisplayXL with { LineHeight = 300 }),
            clock.ArbitraryTimePrefixView = Label("", UnitStyle, Theme.MutedText),
            Row(Space.M,
                clock.OrdinaryTimePartView = Label("", TextStyle.DisplayM),
                clock.OrdinaryTimePrefixView = Label("", UnitStyle with { LineHeight = 96 }, Theme.MutedText))
                .Aligned(VerticalAlignment.Bottom));
        clock.TimerProgressView = face.Add(new ProgressRing { Color = Theme.Accent, RaycastTarget = false });
        return FromTop(260, RingSize, RingSize, face).Add(new UtilityBoxDisplayPlayPopUpTimerSubView { TimerComponent = clock });
    }

    /// <summary>
    /// All three blocks get the same full-width rectangle, 36 below the foot line at 1308, so only
    /// the text alignment keeps them apart.
    /// </summary>
    private static UtilityBoxDisplayInfoComponent Info(TextAlignment side)
    {
        var (title, value) = (Label("", TextStyle.Heading with { Weight = 500 }, Theme.MutedText), Label("", TextStyle.DisplayM));
        title.Alignment = value.Alignment = side;
        return FromTop(FootTop + 36, ContentWidth, 212, Column(Space.S, title, value))
            .Add(new UtilityBoxDisplayInfoComponent(title, value));
    }
}
