using System;
using System.Collections.Generic;

namespace Engine.UI;

public static partial class Kit
{
    /// <summary>The one thing to do on a screen or pop-up.</summary>
    public static Button Primary(string label) => Button(Looks.Primary, null, label);
    public static Button Primary(Sprite icon, string label) => Button(Looks.Primary, icon, label);
    public static Button Secondary(string label) => Button(Looks.Secondary, null, label);
    public static Button Secondary(Sprite icon, string label) => Button(Looks.Secondary, icon, label);
    public static Button Quiet(string label) => Button(Looks.Quiet, null, label);
    public static Button Quiet(Sprite icon, string label) => Button(Looks.Quiet, icon, label);
    /// <summary>Deletes or ends something.</summary>
    public static Button Danger(string label) => Button(Looks.Danger, null, label);
    public static Button Danger(Sprite icon, string label) => Button(Looks.Danger, icon, label);

    private static Button Button(Look look, Sprite? icon, string label)
    {
        var text = Strong(label).Centered();
        var sign = icon is null ? null : Sign(icon);
        var plate = new Image { Color = look.Normal.Fill, Corner = Corner.Control };
        var button = new SceneObject(label, sign, text)
            .With(plate)
            .With(Centered(new Padding(Space.Xl, 0), Space.S))
            .With(new ControlLook().Paint(look, plate, sign, text))
            .Add(new Button { TargetGraphic = plate, Label = text, Sign = sign });
        return button.High(Measure.ControlM);
    }

    private static HorizontalLayoutGroup Centered(Padding padding, float gap) => new()
    {
        Padding = padding,
        Spacing = gap,
        Alignment = TextAlignment.Center,
        VerticalAlignment = VerticalAlignment.Middle,
    };

    /// <summary>For the content of forms and the bars.</summary>
    public static Button Large(this Button button) => button.High(Measure.ControlL);

    /// <summary>For screens that players use themselves.</summary>
    public static Button ExtraLarge(this Button button)
    {
        button.Label?.Style = TextStyle.Title;
        return button.High(Measure.ControlXl);
    }

    /// <summary>Keeps the width of the longest of the labels it takes in turn.</summary>
    public static Button WideFor(this Button button, params ReadOnlySpan<string> labels)
    {
        var text = button.Label!;
        var widest = 0f;
        foreach (var label in labels)
            widest = Math.Max(widest, TextShaper.Measure(label, text.Style.Size, text.Style.Weight, text.Style.Spacing));
        var sign = button.Sign is null ? 0 : Measure.IconS + Space.S;
        return button.Wide(MathF.Ceiling(widest) + sign + 2 * Space.Xl);
    }

    /// <summary>Without a fill in bars and rows.</summary>
    public static Button IconButton(Sprite icon) => IconButton(icon, Looks.Quiet);
    /// <summary>With a fill, on pictures.</summary>
    public static Button FilledIconButton(Sprite icon) => IconButton(icon, Looks.Secondary);

    private static Button IconButton(Sprite icon, Look look)
    {
        var sign = Sign(icon, Measure.IconM);
        var plate = new Image { Color = look.Normal.Fill, Corner = Corner.Control };
        return new SceneObject(icon.Name, sign)
            .With(plate)
            .With(Centered(default, 0))
            .With(new ControlLook().Paint(look, plate, sign))
            .Add(new Button { TargetGraphic = plate, Sign = sign })
            .Wide(Measure.IconButton).High(Measure.IconButton);
    }

    /// <summary>A way on from a menu: the sign at the top, the name at the bottom.</summary>
    public static Button Tile(Sprite icon, string name) => Tile(Looks.Tile, Sign(icon, Measure.IconL), Heading(name));
    public static Button DangerTile(Sprite icon, string name) => Tile(Looks.DangerTile, Sign(icon, Measure.IconL), Heading(name));

    /// <summary>The way most people take: its sign stands on a light square.</summary>
    public static Button MainTile(Sprite icon, string name)
    {
        var square = new SceneObject("square", Sign(icon, Measure.IconL, Theme.Background))
            .With(new Image { Color = Theme.Primary, Corner = 40, RaycastTarget = false })
            .With(Centered(default, 0))
            .Wide(176).High(176);
        return Tile(Looks.Secondary, Inset(new Padding(TileInset, Space.Xs, 0, 0), square), Display(name));
    }

    /// <summary>A sign has free space around its lines; it stands out that far, so that they are in line with the name.</summary>
    private const float TileInset = 12;

    private static Button Tile(Look look, SceneObject sign, Text name)
    {
        var plate = new Image { Color = look.Normal.Fill, Corner = Corner.Card };
        var icon = sign.Get<Image>() is { Sprite: not null } image ? image : null;
        // a row keeps the sign from being stretched to the width of the tile
        return new SceneObject(name.Value, Row(0, sign), Gap(Space.Xl).FillHeight(), Inset(new Padding(TileInset, 0, 0, 0), name))
            .With(plate)
            .With(new VerticalLayoutGroup { Padding = new Padding(44 - TileInset, 36, 44, 44), ExpandWidth = true })
            .With(new ControlLook().Paint(look, plate, icon, name))
            .Add(new Button { TargetGraphic = plate, Label = name, Sign = icon })
            .Fill();
    }

    /// <summary>A large choice on screens that players use themselves.</summary>
    public static Button KioskTile(Sprite icon, string name)
    {
        var (sign, text) = (Sign(icon, Measure.IconXl), Title(name).Centered());
        var plate = new Image { Color = Theme.Control, Corner = Corner.Card };
        return new SceneObject(name, sign, text)
            .With(plate)
            .With(new VerticalLayoutGroup
            {
                Padding = new Padding(44),
                Spacing = Space.L,
                Alignment = TextAlignment.Center,
                VerticalAlignment = VerticalAlignment.Middle,
            })
            .With(new ControlLook().Paint(Looks.Tile, plate, sign, text))
            .Add(new Button { TargetGraphic = plate, Label = text, Sign = sign })
            .Fill();
    }

    /// <summary>One of several views; see <see cref="TabButton.IsChosen"/>.</summary>
    public static TabButton Tab(string name, Sprite? icon = null)
    {
        var text = Strong(name).Centered();
        var sign = icon is null ? null : Sign(icon, 52);
        var plate = new Image { Color = Looks.Tab.Normal.Fill, Corner = Corner.Tab };
        var tab = new TabButton { TargetGraphic = plate, Label = text, Sign = sign };
        return new SceneObject(name, sign, text)
            .With(plate)
            .With(Centered(new Padding(Space.S, 0), Space.S))
            .With(new ControlLook { IsChosen = () => tab.IsChosen }.Paint(Looks.Tab, plate, sign, text))
            .Add(tab)
            .High(Measure.Tab);
    }

    /// <summary>Chooses one tab and none of the others.</summary>
    public static void Choose(this IReadOnlyList<TabButton> tabs, int index)
    {
        for (var i = 0; i < tabs.Count; i++) tabs[i].IsChosen = i == index;
    }

    /// <summary>Tabs of equal width.</summary>
    public static SceneObject Tabs(params ReadOnlySpan<SceneObject?> tabs)
    {
        foreach (var tab in tabs) tab?.FillWidth();
        return Row(Space.Xs, tabs).Named("tabs");
    }
}
