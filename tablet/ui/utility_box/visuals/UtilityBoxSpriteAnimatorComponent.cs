using System.Collections.Generic;
using System.Numerics;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>A box's moving picture, with the two points at which its descriptions stand.</summary>
public class UtilityBoxSpriteAnimatorComponent(
    Image renderer, CratePicture crate, IReadOnlyList<SpriteAnimatorComponent.SpriteFrame> frames, float duration)
    : SpriteAnimatorComponent(renderer, frames, duration)
{
    public Vector2 MainDescriptionAnchor => AnchorToWorldPosition(new Vector2(-1, -0.5f));
    public Vector2 SecondDescriptionAnchor => AnchorToWorldPosition(new Vector2(1, -0.5f));

    public override void SetColor(Color color)
    {
        // white stands for no team, and would swallow the emblem's light body
        if (color == Color.White) color = Theme.Outline;
        base.SetColor(color);
        SetGlowColor(color);
    }

    public void SetGlowColor(Color color) => crate.Color = color;
}
