/*
 * Shows the sprite given to SetSprite as an override on the image beside it.
 */
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A player's picture in the image on its object.</summary>
public sealed class ProfileImage : AbstractProfileImage
{
    private Image? _image;

    protected override Sprite? CurrentSprite => _image?.OverrideSprite;

    protected override void HandleEnable()
    {
        // Found before the base runs, so a sprite set while enabling has an image to go to.
        _image ??= Host.Get<Image>();
        base.HandleEnable();
    }

    protected override void SetSprite(Sprite? sprite)
    {
        base.SetSprite(sprite);
        _image?.OverrideSprite = sprite;
    }
}
