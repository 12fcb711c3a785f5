/*
 * Builds and drives one row of the open list. Make takes text, style and chosen state from the
 * owner once, so the row shows the state at opening. A click goes to the owner's Choose, which
 * closes the list before it sets the value; typed letters go to the list's Seek.
 */
namespace Engine.UI;

/// <summary>One entry of an open drop-down list.</summary>
internal sealed class DropdownLine : Button, IFocusInput
{
    private static readonly Look Plain = new(new Paint(Color.Clear, Theme.Text))
    {
        Pressed = new Paint(Theme.Pressed, Theme.Text),
        Focused = new Paint(Theme.Pressed, Theme.Text),
        Chosen = new Paint(Theme.Pressed, Theme.Text),
        HasRing = false,
    };

    private Dropdown _owner = null!;

    /// <summary>
    /// The position in the owner's options and equally in the list's array of lines; Seek relies on
    /// both being the same.
    /// </summary>
    public int Index { get; private init; }

    public static DropdownLine Make(Dropdown owner, int index)
    {
        var option = owner.Options[index];
        var isChosen = index == owner.Value;
        var style = owner.LineStyle ?? owner.Label?.Style ?? TextStyle.Body;
        var text = Kit.Label(option.Text, isChosen ? style with { Weight = 600 } : style).FillWidth();
        var picture = option.Picture is null ? null : Kit.Sign(option.Picture, color: Theme.Warning);
        var tick = isChosen ? Kit.Sign(Icon.Check, color: Theme.Accent) : null;
        var plate = new Image { Color = Color.Clear };
        var line = new DropdownLine { Index = index, _owner = owner, TargetGraphic = plate };
        line.Clicked.Add(() => owner.Choose(index));
        return new SceneObject(option.Text, text, picture, tick)
            .With(plate)
            .With(new HorizontalLayoutGroup { Padding = new Padding(36, 0), Spacing = 20, VerticalAlignment = VerticalAlignment.Middle })
            .With(new ControlLook { IsChosen = () => isChosen }.Paint(Plain, plate))
            .High(owner.LineHeight)
            .Add(line);
    }

    public bool OnInput(InputEvent input)
    {
        if (input is not KeyPress press) return false;
        if (press.Key == Key.Tab)
        {
            _owner.Close();
            return true;
        }
        // Shift is allowed for capitals, while other modifiers leave the key to others. Space is
        // left out, since it presses the focused button.
        return (press.Modifiers & ~KeyModifiers.Shift) == 0 && press.Key != Key.Space
            && Host.GetInParents<DropdownList>()!.Seek(this, press.Character);
    }
}
