using System.Numerics;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>One square of a shining background; places count from the lower left corner of the object around it.</summary>
public sealed class ShineSquareComponent(Image shiningImage) : ShineComponent
{
    public override float Height => shiningImage.Rect.Height;
    public override float Width => shiningImage.Rect.Width;

    protected override Color ShineColor { get => shiningImage.Color; set => shiningImage.Color = value; }

    protected override void UpdatePosition(Vector2 position) => shiningImage.Rect.AnchoredPosition = position * new Vector2(Width, Height);
}
