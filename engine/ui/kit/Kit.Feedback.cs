/*
 * Builds the widgets that show a state to the user: progress, waiting, missing content, notices,
 * pictures and lamps. Each call makes a new tree of scene objects and keeps nothing, so the caller
 * holds what it wants to change later. Empty and Loading centre their parts through Middle, and
 * Offline is Empty with a fixed sign. Info, Warning and Alert only choose the colour and sign that
 * they hand to Notification.
 */
using System.Numerics;

namespace Engine.UI;

public static partial class Kit
{
    /// <summary>How far something is, from 0 to 1. Not to be touched.</summary>
    public static Slider Progress(float height = 16, Color? color = null)
    {
        // Plate turns RaycastTarget off for the fill, as the track below does for itself, so
        // neither image catches a touch.
        var fill = Plate(color ?? Theme.Accent, Corner.Round);
        fill.Rect.Stretch();
        return new SceneObject("progress", fill)
            .With(new Image { Color = Theme.Raised, Corner = Corner.Round, RaycastTarget = false })
            .High(height)
            .Add(new Slider { Fill = fill.Rect, IsPassedByKeys = true });
    }

    public static Spinner Spinner(float size = 96) =>
        new SceneObject("spinner").Add(new Spinner { RaycastTarget = false }).Wide(size).High(size);

    /// <summary>In place of a content that is not there.</summary>
    public static SceneObject Empty(Sprite icon, string text) => Middle(Sign(icon, 112, Theme.Outline), Strong(text).Centered().Lines(3));
    public static SceneObject Loading(string text = "Loading...") => Middle(Spinner(), Strong(text).Centered());
    public static SceneObject Offline(string text) => Empty(Icon.WifiOff, text);

    /// <summary>Parts below each other in the middle of the free space.</summary>
    public static SceneObject Middle(params System.ReadOnlySpan<SceneObject?> parts) => new SceneObject("middle", parts)
        .With(new VerticalLayoutGroup
        {
            Spacing = Space.M,
            Alignment = TextAlignment.Center,
            VerticalAlignment = VerticalAlignment.Middle,
        })
        .Fill();

    public static SceneObject Info(string text, out Button close) => Notification(Theme.Accent, Icon.Info, text, out close);
    public static SceneObject Warning(string text, out Button close) => Notification(Theme.Warning, Icon.Warning, text, out close);
    public static SceneObject Alert(string text, out Button close) => Notification(Theme.Danger, Icon.Error, text, out close);

    /// <summary>
    /// The one colour marks both the strip at the edge and the sign. The text takes the spare
    /// width, which keeps the close button at the right end whatever the length of the text.
    /// </summary>
    public static SceneObject Notification(Color color, Sprite icon, string text, out Button close)
    {
        var edge = Plate(color);
        // The strip is as high as the notification itself and has square corners; the Clip below,
        // with the same corner as the background, rounds it off. A change of the height must reach
        // both places.
        edge.At(new Vector2(0, 0.5f), default, new Vector2(12, Measure.Notification));
        // Nothing is attached to its click here; the caller has to do that through the out
        // parameter, or the button does nothing.
        close = IconButton(Icon.Close);
        return new SceneObject("notification", edge, Sign(icon, Measure.IconM, color), Body(text).FillWidth(), close)
            .With(new Image { Color = Theme.Raised, Corner = Corner.Control, Shadow = Theme.NotificationShadow })
            .With(new Clip { Corner = Corner.Control })
            .With(new HorizontalLayoutGroup
            {
                Padding = new Padding(36, 0, Space.Xs, 0),
                Spacing = 20,
                VerticalAlignment = VerticalAlignment.Middle
            })
            .High(Measure.Notification);
    }

    /// <summary>A player's picture, cut to fill its square.</summary>
    public static Image Avatar(float size, float corner = Corner.Control) =>
        new SceneObject("avatar")
            .Add(new Image { Sprite = DefaultPictures.Player, Cover = true, Corner = corner, RaycastTarget = false })
            .Wide(size).High(size);

    /// <summary>A round light with a ring, in the colour of a state.</summary>
    public static Image Lamp(Color color, float size = 40) =>
        new SceneObject("lamp")
            .Add(new Image { Color = color, Corner = Corner.Round, Outline = 4, OutlineColor = Theme.Outline, RaycastTarget = false })
            .Wide(size).High(size);
}
