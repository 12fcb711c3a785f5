namespace Engine.UI;

public static partial class Kit
{
    /// <summary>Nobody types more into one line; a whole file that is pasted would hang whoever gets it.</summary>
    private const int MostCharacters = 1000;

    /// <summary>A field to type into, with the hint shown while it is empty.</summary>
    public static InputField Field(string placeholder = "", ContentKind kind = ContentKind.Standard) =>
        Field(placeholder, kind, null, null);

    /// <summary>A field whose sign tells what belongs in it.</summary>
    public static InputField Field(Sprite sign, string placeholder = "") =>
        Field(placeholder, ContentKind.Standard, Sign(sign, Measure.IconS, Theme.MutedText), null);

    /// <summary>A field to look for something.</summary>
    public static InputField SearchField(string placeholder = "Search") => Field(Icon.Search, placeholder);

    /// <summary>A password or PIN, with a button that shows it.</summary>
    public static InputField SecretField(string placeholder = "", ContentKind kind = ContentKind.Password)
    {
        var eye = IconButton(Icon.Eye);
        var field = Field(placeholder, kind, null, eye);
        eye.Clicked.Add(() => field.IsRevealed = !field.IsRevealed);
        field.LookChanged += () => eye.Sign!.Sprite = field.IsRevealed ? Icon.EyeOff : Icon.Eye;
        return field;
    }

    private static InputField Field(string placeholder, ContentKind kind, SceneObject? sign, SceneObject? button)
    {
        var line = new SceneObject("text").Add(new FieldText { Color = Theme.Text, RaycastTarget = false }).Fill();
        var plate = new Image { Color = Looks.Field.Normal.Fill, Corner = Corner.Control };
        return new SceneObject(placeholder.Length > 0 ? placeholder : "field", sign, line, button)
            .With(plate)
            .With(new HorizontalLayoutGroup
            {
                Padding = new Padding(36, 0, button is null ? 36 : Space.Xs, 0),
                Spacing = 20,
                VerticalAlignment = VerticalAlignment.Middle,
            })
            .With(new ControlLook().Paint(Looks.Field, plate, line))
            .Add(new InputField
            {
                TargetGraphic = plate,
                Line = line,
                Placeholder = placeholder,
                Kind = kind,
                CharacterLimit = MostCharacters,
            })
            .High(Measure.ControlM);
    }

    /// <summary>A large number in the middle of a high field.</summary>
    public static InputField NumberField(int limit)
    {
        var field = Field("", ContentKind.WholeNumber, null, null);
        (field.CharacterLimit, field.SelectsWhole) = (limit, true);
        (field.Line!.Style, field.Line.Alignment) = (TextStyle.DisplayL, TextAlignment.Center);
        return field.High(320);
    }

    /// <summary>A choice of one of the entries; a sign may stand before it.</summary>
    public static Dropdown Choice(Sprite? icon = null, params System.ReadOnlySpan<string> options)
    {
        var (label, chevron) = (Body("").FillWidth(), Sign(Icon.ChevronDown, 44));
        var plate = new Image { Color = Looks.Field.Normal.Fill, Corner = Corner.Control };
        var choice = new SceneObject("choice", icon is null ? null : Sign(icon, 44, Theme.MutedText), label, chevron)
            .With(plate)
            .With(new HorizontalLayoutGroup { Padding = new Padding(36, 0), Spacing = 20, VerticalAlignment = VerticalAlignment.Middle })
            .With(new ControlLook().Paint(Looks.Field, plate, label, chevron))
            .Add(new Dropdown { TargetGraphic = plate, Label = label, ItemPicture = Icon.Crown })
            .High(Measure.ControlM);
        foreach (var option in options) choice.AddOptions([new DropdownOption(option)]);
        return choice;
    }

    public static Dropdown Choice(params System.ReadOnlySpan<string> options) => Choice(null, options);

    /// <summary>Two large numbers with a colon between them, each with its name above.</summary>
    public static SceneObject TimeFields(string leftName, InputField left, string rightName, InputField right)
    {
        var colon = Column(38, Plate(Theme.MutedText, Corner.Round).High(32), Plate(Theme.MutedText, Corner.Round).High(32))
            .InTheMiddle().Wide(32).High(left.Rect.Host.Get<LayoutElement>()!.PreferredHeight);
        return Row(
            42, Captioned(leftName, left).FillWidth(), colon, Captioned(rightName, right).FillWidth()).Aligned(VerticalAlignment.Bottom);
    }

    /// <summary>A value between a button that lowers and one that raises it.</summary>
    public static SceneObject Stepper(out Button less, out Text value, out Button more)
    {
        (less, value, more) = (IconButton(Icon.Minus), Display("0").Centered().FillWidth(), IconButton(Icon.Plus));
        var plate = new Image { Color = Theme.Control, Corner = Corner.Control, Outline = 3, OutlineColor = Theme.Outline };
        return new SceneObject("stepper", less, value, more)
            .With(plate)
            .With(new HorizontalLayoutGroup { Padding = new Padding(Space.M, 0), VerticalAlignment = VerticalAlignment.Middle })
            .High(Measure.ControlXl);
    }

    /// <summary>Gives a field the look of one whose content is refused, or its own again.</summary>
    public static void MarkWrong(this Selectable field, bool isWrong) =>
        field.Host.Get<ControlLook>()!.Look = isWrong ? Looks.WrongField : Looks.Field;

    /// <summary>Says below a field what is wrong with its content.</summary>
    public static SceneObject Fault(string text, out Text label)
    {
        label = Caption(text).In(Theme.Danger).Lines(3).FillWidth();
        return Row(12, Sign(Icon.Error, 44, Theme.Danger), label);
    }

    /// <summary>A control with its name above it.</summary>
    public static SceneObject Captioned(string caption, SceneObject control) => Column(12, Caption(caption), control);
}
