/*
 * Makes the kit's texts and signs as objects that are no targets for touches themselves. The named
 * text styles all go through Label, which builds the Text; of these, only Caption passes a colour
 * of its own.
 */
namespace Engine.UI;

public static partial class Kit
{
    /// <summary>Names of fields, hints.</summary>
    public static Text Caption(string text) => Label(text, TextStyle.Caption, Theme.MutedText);
    public static Text Body(string text) => Label(text, TextStyle.Body);
    public static Text Strong(string text) => Label(text, TextStyle.BodyStrong);
    public static Text Heading(string text) => Label(text, TextStyle.Heading);
    public static Text Title(string text) => Label(text, TextStyle.Title);
    public static Text Display(string text) => Label(text, TextStyle.DisplayS);

    /// <summary>
    /// The object is named after its first text, and a colour left null becomes Theme.Text.
    /// </summary>
    public static Text Label(string text, TextStyle style, Color? color = null) =>
        new SceneObject(text).Add(new Text { Value = text, Style = style, Color = color ?? Theme.Text, RaycastTarget = false });

    /// <summary>A sign in the colour of the text beside it.</summary>
    public static Image Sign(Sprite icon, float size = Measure.IconS, Color? color = null) =>
        new SceneObject(icon.Name)
            .Add(new Image { Sprite = icon, Color = color ?? Theme.Text, PreserveAspect = true, RaycastTarget = false })
            .Wide(size).High(size);
}
