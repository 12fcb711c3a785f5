using System.Numerics;
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    private const float PhotoCorner = 56;

    /// <summary>A login of megabytes would put the cloud out of order for this tablet.</summary>
    private const int MostCharacters = 256;

    /// <summary>Lies over all of a kiosk screen but its header while a request runs. Begins hidden.</summary>
    public static SceneObject LoadingCover(string text) => Layers(Loading(text))
        .With(new Image { Color = Theme.Background.WithAlpha(0.8f) })
        .With(new LowBrightnessView())
        .Over(-Space.Huge, -Space.M, -Space.Huge, -Space.M)
        .Hidden();

    /// <summary>The size of a field that players type into.</summary>
    public static InputField ForKiosk(this InputField field, string name)
    {
        field.Line!.Style = TextStyle.Heading with { Weight = TextStyle.Body.Weight };
        field.CharacterLimit = MostCharacters;
        return field.Named(name).High(Measure.ControlXl);
    }

    /// <summary>What a kiosk screen asks for, with a line that explains it.</summary>
    public static SceneObject KioskHeading(Text heading, Text explanation) => Column(Space.M, heading, explanation.Lines(3));

    /// <inheritdoc cref="KioskHeading(Text, Text)"/>
    public static SceneObject KioskHeading(string heading, string explanation) =>
        KioskHeading(Label(heading, TextStyle.DisplayM), Label(explanation, TextStyle.DialogText, Theme.MutedText));

    /// <summary>A form on a kiosk screen, with wider margins than the screen's own.</summary>
    public static SceneObject KioskForm(SceneObject content) => Inset(new Padding(Space.Xl, Space.Xl, Space.Xl, Space.Xxl), content);

    /// <summary>A player's own picture, with the button that changes it on its corner.</summary>
    public static SceneObject OwnPhoto(float size, out Image picture, out Button change)
    {
        picture = Avatar(size, PhotoCorner).Over();
        change = FilledIconButton(Icon.Camera)
            .At(new Vector2(1, 0), new Vector2(Space.L, -Space.L), new Vector2(Measure.IconButton));
        // keeps the button apart from a picture of its own colour
        var ring = Plate(Theme.Background, Corner.Control + Space.Xs)
            .At(new Vector2(1, 0), new Vector2(Space.L + Space.Xs, -Space.L - Space.Xs), new Vector2(Measure.IconButton + 2 * Space.Xs));
        return new SceneObject("own photo", picture, ring, change).Wide(size).High(size);
    }
}
