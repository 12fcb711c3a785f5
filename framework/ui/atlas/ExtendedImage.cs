using Engine;
using Engine.UI;
using Trevano.Core;

namespace Trevano.UI.Atlas;

/// <summary>Shows pictures of an atlas by name in the image on its object.</summary>
public sealed class ExtendedImage : Component
{
    private Image? _image;

    public Atlas? Atlas { get; set; }

    public Image? Image => _image ??= Host.Get<Image>();

    /// <summary>A name that is not in the atlas leaves the image without a picture.</summary>
    public void SetSprite(string name)
    {
        var sprite = Atlas?.GetSpriteByName(name);
        if (sprite is null)
            Logger.LogWarning(LogChannel.UI, $"Sprite name {name} not found in atlas {Atlas?.Host.Name}");
        if (Image is { } image)
            image.Sprite = sprite;
    }
}
