/*
 * Lays out one column that shows the text styles one after another, and then how text behaves when
 * it does not fit: cut with dots, broken into lines, or shrunk.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

internal static class TextsPage
{
    /// <summary>
    /// The sample texts describe their own outcome, so a change to Lines, WithTags or a width may
    /// make them untrue. Both clocks at the end have the same text and styles and differ only in
    /// width, 700 against 560, so any difference in size comes from the box.
    /// </summary>
    public static SceneObject Make() => Column(Space.M,
        Caption("Caption: full names, hints"),
        Body("Body: fields, lists, 1234567890"),
        Strong("Body strong: buttons, tabs"),
        Heading("Heading: nicknames, settings"),
        Title("Title: screens and pop-ups"),
        Display("Display S: team names"),
        Label("Display M 128", TextStyle.DisplayM),
        Label("04:59", TextStyle.DisplayL),
        Section("One line, several lines, other alphabets"),
        Card(Space.S,
            Body("A line that is far too long for its box ends with three dots, whatever else might have been said in it, and more"),
            Body("A longer text breaks into lines where its words end. This one may have two lines at most, "
                + "and what does not fit into them is cut off at the end of the second line, so nobody reads this.").Lines(2),
            Body("Żółć, Ελληνικά, Кириллица, 日本語, 한국어, ไทย, עברית, العربية 123"),
            Body("First line\nSecond line, <size=60>larger</size> and back").WithTags().Lines(0)),
        Section("Shrinks to its box"),
        Row(Space.M,
            Label("1:23:45", TextStyle.DisplayL).ShrinkTo(TextStyle.DisplayM).Wide(700),
            Label("1:23:45", TextStyle.DisplayL).ShrinkTo(TextStyle.DisplayM).Wide(560)),
        Spacer());
}
