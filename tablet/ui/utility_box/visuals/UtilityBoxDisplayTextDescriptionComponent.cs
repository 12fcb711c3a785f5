using System;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>A title over a value that is as large as the block allows. A title without a value takes over its weight.</summary>
public class UtilityBoxDisplayTextDescriptionComponent(DescriptionAnchorType anchorType, Text titleView, Text valueView)
    : UtilityBoxDisplayDescriptionComponent(anchorType)
{
    private static readonly TextStyle TitleOverValue = TextStyle.DisplayS with { Weight = 600 };

    private readonly TextStyle _largest = valueView.Style;

    public void SetTitle(string text)
    {
        titleView.Value = text;
        Arrange();
    }

    public void SetData(string text)
    {
        valueView.Value = text;
        Arrange();
    }

    private void Arrange()
    {
        var hasValue = valueView.Host.Active = valueView.Value.Length > 0;
        (titleView.Style, titleView.Color) = hasValue ? (TitleOverValue, Theme.MutedText) : (TextStyle.DisplayM, Theme.Text);

        // the text's own shrinking would keep the height of the largest size, and leave the title far above a small value
        valueView.Style = _largest;
        var size = MathF.Floor(_largest.Size * Math.Min(1, (Rect.Width - Space.Xs) / valueView.Preferred(0)));
        valueView.Style = size < TextStyle.DisplayL.Size ? TextStyle.DisplayM : _largest with { Size = size, LineHeight = size };
    }
}
