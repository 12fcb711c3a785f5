using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

internal static class FieldsPage
{
    public static SceneObject Make() => Scroll(Space.M, Sides(Space.M, Texts(), Numbers()));

    private static SceneObject Texts()
    {
        var wrong = Field().With("max@");
        wrong.MarkWrong(true);
        var locked = Field().With("Cannot be changed");
        locked.Interactable = false;
        return Column(Space.M,
            Section("Text fields"),
            Captioned("Nickname", Field("How the others see you")),
            Captioned("Focused", Field().With("Nightingale").Posed(ControlState.Focused)),
            Column(12, Caption("E-mail"), wrong, Fault("This is no e-mail address.", out _)),
            Captioned("Password", SecretField().With("secret")),
            Captioned("Locked", locked),
            SearchField());
    }

    private static SceneObject Numbers() => Column(Space.M,
        Section("Numbers"),
        Row(Space.M, NumberField(4).With("15").FillWidth(), NumberField(4).With("00").FillWidth()),
        Stepper(out _, out _, out _));

    private static InputField With(this InputField field, string text)
    {
        field.SetWithoutNotify(text);
        return field;
    }
}
