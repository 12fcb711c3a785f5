using System.Collections.Generic;
using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

/// <summary>Something with a colour that is drawn in its object's rectangle.</summary>
public abstract class Graphic : Component
{
    private Color _color = Color.White;

    public Color Color { get => _color; set => Set(ref _color, value); }

    /// <summary>What the state of the control around it makes of the colour; see <see cref="ControlLook"/>.</summary>
    internal Color? StateColor { get; set; }
    protected internal Color ShownColor => StateColor ?? _color;

    /// <summary>Off: touches go through.</summary>
    public bool RaycastTarget { get; set; } = true;

    /// <summary>How far the drawing reaches beyond the rectangle.</summary>
    protected internal virtual float Overhang => 0;

    protected internal override void HandleEnable() => Changed();
    protected internal override void HandleDisable() => Changed();

    /// <summary>The picture has to be drawn again.</summary>
    protected void Changed() => Host?.Stage?.Invalidate();

    /// <summary>Takes a new value; the picture is drawn again if it is another one.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Changed();
    }

    /// <summary>Draws in a space whose origin is the upper left corner of the rectangle, y down.</summary>
    protected internal abstract void Draw(SKCanvas canvas, Vector2 size);
}
