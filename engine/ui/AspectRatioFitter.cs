using System;
using System.Numerics;

namespace Engine.UI;

/// <summary>
/// Keeps the proportions of its rectangle, in the middle of its parent; in a layout group its height follows from its width.
/// </summary>
public sealed class AspectRatioFitter : Component, IFitter, ILayoutSizes
{
    private float _ratio = 1;
    private bool _envelope;

    /// <summary>Width by height.</summary>
    public float Ratio { get => _ratio; set { if (_ratio != value) { _ratio = value; Host?.Rect.LayoutChanged(); } } }
    /// <summary>Covers the parent instead of standing inside it.</summary>
    public bool Envelope { get => _envelope; set { if (_envelope != value) { _envelope = value; Host?.Rect.LayoutChanged(); } } }

    void IFitter.Fit(int axis)
    {
        // both sides follow from the parent's final size, known in the second pass
        if (axis == 0 || Rect.Parent is not { } parent || !(_ratio > 0)) return;
        if (parent.Group is not null && !LayoutQueue.IsLeftAlone(Rect)) return;
        var room = parent.Size;
        var width = _envelope ? Math.Max(room.X, room.Y * _ratio) : Math.Min(room.X, room.Y * _ratio);
        Rect.AnchorMin = Rect.AnchorMax = new Vector2(0.5f);
        Rect.SizeDelta = new Vector2(width, width / _ratio);
        Rect.AnchoredPosition = Rect.SizeDelta * (Rect.Pivot - new Vector2(0.5f));
    }

    float ILayoutSizes.Minimum(int axis) => -1;
    float ILayoutSizes.Preferred(int axis) => axis == 1 && _ratio > 0 ? Rect.Width / _ratio : -1;
    float ILayoutSizes.Flexible(int axis) => -1;

    protected internal override void HandleEnable()
    {
        Rect.Fitter = this;
        Rect.LayoutChanged();
    }

    protected internal override void HandleDisable()
    {
        if (Rect.Fitter == this) Rect.Fitter = null;
    }
}
