/*
 * Shows text fields, choices, number fields, a stepper and pickers, with the two columns above and
 * the pickers below them. Most are filled with sample values; the stepper and the album button
 * have handlers of their own. The small helpers Locked and With return the control they were
 * given, so they fit inside the layout expressions.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

internal static class FieldsPage
{
    public static SceneObject Make() => Scroll(Space.M, Sides(Space.M, Texts(), ChoicesAndNumbers()), Pickers());

    private static SceneObject Texts()
    {
        // Made ahead of the column, since the mark is set by a call on the field itself.
        var wrong = Field().With("max@");
        wrong.MarkWrong(true);
        return Column(Space.M,
            Section("Text fields"),
            Captioned("Nickname", Field("How the others see you")),
            Captioned("Focused", Field().With("Nightingale").Posed(ControlState.Focused)),
            Column(12, Caption("E-mail"), wrong, Fault("This is no e-mail address.", out _)),
            Captioned("Password", SecretField().With("secret")),
            Captioned("Locked", Locked(Field().With("Cannot be changed"))),
            SearchField());
    }

    /// <summary>
    /// The sample gallery-open-list finds the drop-down by the name "game type", so a new name has
    /// to be changed in both places.
    /// </summary>
    private static SceneObject ChoicesAndNumbers() => Column(Space.M,
        Section("Choices"),
        Row(Space.M, Captioned("Category", Choice("All", "Classic", "Arcade")).FillWidth(),
            Captioned("Locked", Locked(Choice("On Deck 1"))).FillWidth()),
        Captioned("Game type",
            Choice(Icon.Deck, "Capture the Flag", "Domination", "Free for All", "Hold the Hill", "Last Team Standing", "Night Raid",
            "Supply Run", "Team Battle", "Zone Control", "Convoy", "Outbreak", "Duel").Named("game type")),
        Section("Numbers"),
        Row(Space.M, NumberField(4).With("15").FillWidth(), NumberField(4).With("00").FillWidth()),
        Steps());

    /// <summary>
    /// The stepper only reports taps. The count is kept here and written to the text after each
    /// one, so from 0 a tap on more shows 1 and a tap on less shows -1.
    /// </summary>
    private static SceneObject Steps()
    {
        var stepper = Stepper(out var less, out var value, out var more);
        var count = 0;
        less.Clicked.Add(() => value.Value = $"{--count}");
        more.Clicked.Add(() => value.Value = $"{++count}");
        return stepper;
    }

    private static SceneObject Pickers() => Column(Space.M, Section("Date"), Card(Calendar()), Section("Colour"), ColorPalette(), Album());

    /// <summary>
    /// Opens the picker of the device; the chosen picture is not used here.
    /// </summary>
    private static Button Album()
    {
        var album = Secondary(Icon.Camera, "Choose a picture");
        album.Clicked.Add(() => Device.FilePicker.PickPicture());
        return album;
    }

    /// <summary>
    /// Generic so that the caller gets back the type it passed in and can go on chaining, as with
    /// FillWidth after a locked choice.
    /// </summary>
    private static T Locked<T>(T control) where T : Selectable
    {
        control.Interactable = false;
        return control;
    }

    /// <summary>
    /// Sets the text without raising a change event, so a sample value isn't taken for typing.
    /// </summary>
    private static InputField With(this InputField field, string text)
    {
        field.SetWithoutNotify(text);
        return field;
    }
}
