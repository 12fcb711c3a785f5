using System;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    /// <summary>A card for one setting that has room to itself: sign and name, then its controls.</summary>
    public static SceneObject ChoiceCard(Sprite icon, string name, params ReadOnlySpan<SceneObject?> parts) =>
        Card(0, [Row(Space.M, CardSign(icon), Heading(name)).High(176), .. parts]).Padded(new Padding(Space.Xl, 0, Space.Xl, Space.Xl));

    public static Image CardSign(Sprite icon) => Sign(icon, Measure.IconM, Theme.MutedText);

    /// <summary>A drop-down whose value can be read from across the desk.</summary>
    public static Dropdown LargeChoice(float height, TextStyle style, TextStyle smallest, params ReadOnlySpan<string> options)
    {
        var choice = Choice(options).FillWidth().High(height);
        choice.Label!.Centered().Style = style;
        choice.Label!.ShrinkTo(smallest).FillHeight();
        choice.LineStyle = TextStyle.Title;
        // the chevron's width on the other side keeps the value in the middle
        choice.Host.Padded(new Padding(100, 0, 36, 0));
        return choice;
    }
}
