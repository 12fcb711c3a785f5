/*
 * Swaps the title for a picture by switching their scene objects, while the value stays in view.
 */
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>A description that can show a sign in the place of its title.</summary>
public sealed class UtilityBoxDisplayTextAndImageDescriptionComponent(DescriptionAnchorType anchorType, Text title, Text value, Image image)
    : UtilityBoxDisplayTextDescriptionComponent(anchorType, title, value)
{
    /// <summary>
    /// The picture is switched through its parent, which it must already have when this is
    /// constructed.
    /// </summary>
    private readonly SceneObject _textView = title.Host, _imageView = image.Host.Parent!;

    /// <summary>
    /// Fills in the picture but does not switch to it.
    /// </summary>
    public void SetData(Sprite sign, string text)
    {
        (image.Sprite, image.Enabled) = (sign, true);
        SetData(text);
    }

    public void SwitchToImageView() => (_imageView.Active, _textView.Active) = (true, false);

    public void SwitchToTextView() => (_imageView.Active, _textView.Active) = (false, true);
}
