namespace Engine.UI;

public static partial class Kit
{
    /// <summary>A box with a tick, and what it stands for beside it. Touching either changes it.</summary>
    public static Toggle Checkbox(string caption = "") => Checkbox<Toggle>(caption);

    /// <inheritdoc cref="Checkbox(string)"/>
    public static TToggle Checkbox<TToggle>(string caption = "") where TToggle : Toggle, new()
    {
        var box = TickBox(out var tick);
        var text = caption.Length > 0 ? Body(caption) : null;
        var whole = new SceneObject(caption.Length > 0 ? caption : "checkbox", box, text)
            .With(new Image { Color = Color.Clear })
            .With(new HorizontalLayoutGroup
            {
                Spacing = 28,
                Padding = new Padding(text is null ? 28 : 0, 0),
                VerticalAlignment = VerticalAlignment.Middle,
            })
            .High(Measure.IconButton);
        return whole.Add(new TToggle { CheckMark = tick });
    }

    /// <summary>The box alone, for a toggle that is laid out around it. A round one stands for one of several.</summary>
    public static SceneObject TickBox(out Image tick, bool isRound = false)
    {
        tick = isRound ? Plate(Theme.Background, Corner.Round).Wide(Space.M).High(Space.M)
            : Sign(Icon.Check, Measure.IconS, Theme.Background);
        var plate = new Image { Color = Theme.Control, Corner = isRound ? Corner.Round : 16, RaycastTarget = false };
        return new SceneObject("box", tick)
            .With(plate)
            .With(Centered(default, 0))
            .With(new ControlLook().Paint(Looks.Checkbox, plate))
            .Wide(64).High(64);
    }

    /// <summary>Lets a touch anywhere on a <see cref="ListRow"/> change the box that stands in it.</summary>
    public static SceneObject Ticks(this SceneObject row, Toggle box, Look look)
    {
        var plate = row.Get<Image>()!;
        var button = row.With(new ControlLook().Paint(look, plate)).Add(new Button { TargetGraphic = plate, IsPassedByKeys = true });
        button.Clicked.Add(box.OnSubmit);
        return row;
    }

    /// <summary>The parts of a switch; who owns it says how it stands with <see cref="Switch.Show"/>.</summary>
    public static Switch Switch(string on = "ON", string off = "OFF") => UI.Switch.Make(on, off);
}
