using System;
using System.Numerics;

namespace Engine.UI;

public static partial class Kit
{
    /// <summary>Dims what lies behind a pop-up, or only stops input to it.</summary>
    public static Image Glass(bool dims = true)
    {
        var glass = new SceneObject("glass").Add(new Image { Color = dims ? Theme.Glass : Color.Clear });
        glass.Over();
        return glass;
    }

    /// <summary>A canvas of its own over the whole screen; its controller goes on it with <see cref="SceneObject.With"/>.</summary>
    public static SceneObject PopUp(params ReadOnlySpan<SceneObject?> parts) =>
        new SceneObject("pop-up", parts).With(new Canvas { HasOwnSorting = true });

    /// <summary>A large pop-up: title and close button, the content, and the actions at the bottom if there are any.</summary>
    public static SceneObject Sheet(Text title, Button? close, SceneObject content, params ReadOnlySpan<SceneObject?> actions)
    {
        const float margin = 56;
        var head = Row(Space.M, title.FillWidth(), close).Padded(new Padding(margin, 0, Space.M, 0)).High(168);
        // a list runs on below the actions' edge and is cut there
        var body = Inset(new Padding(margin, 0, margin, actions.Length > 0 && EndsWithList(content) ? 0 : Space.Xl), content).FillHeight();
        var sheet = new SceneObject("sheet", head, body).With(PopUpPlate())
            .With(new VerticalLayoutGroup { ExpandWidth = true }).With(new SheetPlace());
        if (actions.Length == 0) return sheet;
        foreach (var action in actions)
            if (action?.Get<Button>() is { } button) button.Large();
        Hairline().SetParent(sheet);
        Row(Space.M, actions).Padded(new Padding(margin, 0)).Aligned(TextAlignment.Right).High(190).SetParent(sheet);
        return sheet;
    }

    /// <summary>A question or message as high as its text, with buttons of equal width: the way out left, the way on right.</summary>
    public static SceneObject Dialog(Text title, Text message, params ReadOnlySpan<SceneObject?> buttons) =>
        DialogBox(null, title, message, null, buttons);

    /// <summary>A dialog with a sign before its title, such as <see cref="WarningSign"/>.</summary>
    public static SceneObject Dialog(Image sign, Text title, Text message, params ReadOnlySpan<SceneObject?> buttons) =>
        DialogBox(sign, title, message, null, buttons);

    /// <summary>A dialog with something to fill in or to choose from between its message and its buttons.</summary>
    public static SceneObject DialogWith(SceneObject content, Text title, Text message, params ReadOnlySpan<SceneObject?> buttons) =>
        DialogBox(null, title, message, content, buttons);

    /// <summary>A pop-up's plate in the middle of the screen, as high as its parts.</summary>
    public static SceneObject PopUpCard(float width, params ReadOnlySpan<SceneObject?> parts) => new SceneObject("card", parts)
        .With(PopUpPlate())
        .With(new VerticalLayoutGroup { Spacing = Space.M, ExpandWidth = true })
        .Padded(new Padding(Space.Xl, Space.M, Space.Xl, Space.Xl))
        .With(new ContentSizeFitter())
        .At(new Vector2(0.5f), default, new Vector2(width));

    public static Image WarningSign() => Sign(Icon.Warning, 80, Theme.Warning);

    private static SceneObject DialogBox(Image? sign, Text title, Text message, SceneObject? content, ReadOnlySpan<SceneObject?> buttons)
    {
        title.Style = TextStyle.DisplayS;
        message.Style = TextStyle.DialogText;
        foreach (var button in buttons) button?.FillWidth().Get<Button>()?.Large();
        var head = sign is null ? title.Host : Row(Space.M, sign, title.FillWidth());
        return new SceneObject("dialog", head, message.Lines(12), Gap(Space.S),
            content, content is null ? null : Gap(Space.S), Row(Space.M, buttons))
            .With(PopUpPlate())
            .With(new VerticalLayoutGroup { Padding = new Padding(72), Spacing = Space.M, ExpandWidth = true })
            .With(new ContentSizeFitter())
            // a little above the middle, where the eye rests
            .At(new Vector2(0.5f, 0.55f), default, new Vector2(1280, 600));
    }

    private static Image PopUpPlate() => new()
    {
        Color = Theme.Panel,
        Corner = Corner.PopUp,
        Outline = 3,
        OutlineColor = Theme.PopUpOutline,
        Shadow = Theme.PopUpShadow,
    };
}

/// <summary>Gives a sheet its place in either shape of the screen.</summary>
internal sealed class SheetPlace : Component
{
    protected internal override void HandleEnable()
    {
        Host.Stage!.Screen.ShapeChanged += Fit;
        Fit();
    }

    protected internal override void HandleDisable() => Host.Stage!.Screen.ShapeChanged -= Fit;

    private void Fit()
    {
        if (Host.Stage!.Screen.IsLandscape) Rect.Stretch(320, 96, 320, 96);
        else Rect.Stretch(48, 192, 48, 48);
    }
}
