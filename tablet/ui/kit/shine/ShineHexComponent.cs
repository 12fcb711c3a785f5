using System;
using System.Numerics;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>One hexagon of a shining background; places count from the middle of the object around it.</summary>
public sealed class ShineHexComponent(Image renderer) : ShineComponent
{
    private const float DimmestAlpha = 0.02f, BrightestAlpha = 0.09f;

    private Vector2 _offset, _posCorrection;

    public override float Height => renderer.Rect.Height;
    public override float Width => renderer.Rect.Width;

    protected override Color ShineColor { get => renderer.Color; set => renderer.Color = value; }

    /// <summary>Tells the gaps between the cells, and where the first place of the grid lies.</summary>
    public void SetData(float horizontalOffset, float verticalOffset, Vector2 posCorrection) =>
        (_offset, _posCorrection) = (new Vector2(horizontalOffset, verticalOffset), posCorrection);

    protected override void UpdatePosition(Vector2 position)
    {
        // odd columns stand half a cell higher, so that the hexagons interlock
        var lift = position.X % 2 * (Height + _offset.Y) / 2;
        var place = _posCorrection + position * (new Vector2(Width * 0.75f, Height) + _offset) + new Vector2(0, lift);
        renderer.Rect.AnchoredPosition = place;

        // darkest in the middle, where the texts are
        var outwards = Math.Min(1, (place / _posCorrection).LengthSquared() * 1.4f);
        MaxAlpha = outwards * RandomSource.Range(DimmestAlpha, BrightestAlpha);
    }
}
