using System;

namespace Engine.UI;

/// <summary>
/// The program's widgets, ready styled. A screen takes them in with <c>using static Engine.UI.Kit;</c> and nests them
/// like the picture it wants.
/// </summary>
public static partial class Kit
{
    /// <summary>
    /// Below each other, as wide as the column. In a row the column is as wide as its widest part, unless it is told to fill.
    /// </summary>
    public static SceneObject Column(float gap, params ReadOnlySpan<SceneObject?> parts) =>
        new SceneObject("column", parts)
            .With(new VerticalLayoutGroup { Spacing = gap, ExpandWidth = true })
            .With(new LayoutElement { FlexibleWidth = 0 });

    /// <summary>Side by side, each as high as it wants, centred.</summary>
    public static SceneObject Row(float gap, params ReadOnlySpan<SceneObject?> parts) =>
        new SceneObject("row", parts).With(new HorizontalLayoutGroup { Spacing = gap, VerticalAlignment = VerticalAlignment.Middle });

    /// <summary>Columns of equal width; in landscape there may be more of them.</summary>
    public static SceneObject Grid(int columns, float gap, params ReadOnlySpan<SceneObject?> parts) => Grid(columns, 0, gap, parts);

    public static SceneObject Grid(int columns, int landscapeColumns, float gap, params ReadOnlySpan<SceneObject?> parts) =>
        new SceneObject("grid", parts).With(new ColumnsLayoutGroup { Columns = columns, LandscapeColumns = landscapeColumns, Gap = gap });

    /// <summary>
    /// Like <see cref="Grid(int, int, float, ReadOnlySpan{SceneObject})"/>, but a line that is not full is filled by its tiles.
    /// </summary>
    public static SceneObject Tiles(int columns, int landscapeColumns, float gap, params ReadOnlySpan<SceneObject?> tiles)
    {
        var grid = Grid(columns, landscapeColumns, gap, tiles).Named("tiles");
        grid.Get<ColumnsLayoutGroup>()!.FillsLines = true;
        return grid;
    }

    /// <summary>Blocks that stand below each other in portrait and side by side, equally wide, in landscape.</summary>
    public static SceneObject Sides(float gap, params ReadOnlySpan<SceneObject?> blocks)
    {
        foreach (var block in blocks) block?.FillWidth();
        return new SceneObject("sides", blocks).With(new SidesLayoutGroup { Spacing = gap });
    }

    /// <summary>Over each other, the last on top.</summary>
    public static SceneObject Layers(params ReadOnlySpan<SceneObject?> parts) =>
        new SceneObject("layers", parts).With(new LayersLayoutGroup());

    /// <summary>Free space that pushes apart what stands around it.</summary>
    public static SceneObject Spacer() => new SceneObject("spacer").Fill();

    public static SceneObject Gap(float size) => new SceneObject("gap").Wide(size).High(size);

    /// <summary>Free space around a part.</summary>
    public static SceneObject Inset(Padding padding, SceneObject part) =>
        new SceneObject("inset", part).With(new LayersLayoutGroup { Padding = padding });

    /// <summary>A hairline across.</summary>
    public static SceneObject Hairline() => Plate(Theme.Hairline).High(2);

    /// <summary>A plain fill.</summary>
    public static Image Plate(Color color, float corner = 0) =>
        new SceneObject("plate").Add(new Image { Color = color, Corner = corner, RaycastTarget = false });

    public static SceneObject Card(params ReadOnlySpan<SceneObject?> parts) => Card(Space.M, parts);

    public static SceneObject Card(float gap, params ReadOnlySpan<SceneObject?> parts) =>
        new SceneObject("card", parts)
            .With(new Image { Color = Theme.Panel, Corner = Corner.Card })
            .With(new VerticalLayoutGroup { Spacing = gap, ExpandWidth = true, Padding = new Padding(Space.Xl) });

    /// <summary>A card of settings lines with hairlines between them.</summary>
    public static SceneObject SettingsCard(params ReadOnlySpan<SceneObject?> lines)
    {
        var card = new SceneObject("settings")
            .With(new Image { Color = Theme.Panel, Corner = Corner.Card })
            .With(new VerticalLayoutGroup { ExpandWidth = true, Padding = new Padding(Space.Xl, 0) });
        foreach (var line in lines)
        {
            if (line is null) continue;
            if (card.Children.Count > 0) Hairline().SetParent(card);
            line.SetParent(card);
        }
        return card;
    }

    /// <summary>The name of a setting on the left, its control on the right.</summary>
    public static SceneObject Setting(string name, SceneObject? control) => Row(Space.M, Heading(name).FillWidth(), control).High(200);

    /// <summary>A setting with a line below its name that says what it does.</summary>
    public static SceneObject Setting(string name, string purpose, SceneObject? control) =>
        Row(Space.M, Column(0, Heading(name), Caption(purpose)).FillWidth(), control).High(216);

    /// <summary>A card headed by a setting, with what belongs to it below.</summary>
    public static SceneObject SettingBlock(string name, SceneObject? control, params ReadOnlySpan<SceneObject?> parts) =>
        Card(0, [Setting(name, control).High(176), .. parts]).Padded(new Padding(Space.Xl, 0, Space.Xl, Space.Xl));

    /// <summary>The name of what follows, with a line to the edge.</summary>
    public static SceneObject Section(string name) =>
        Inset(new Padding(0, 40, 0, Space.S), Row(Space.M, Strong(name), Hairline().FillWidth()).High(56));
}
