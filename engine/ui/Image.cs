using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

/// <summary>A picture, or without one a plain fill, with round corners and an outline if wanted.</summary>
public class Image : Graphic
{
    private Sprite? _sprite, _override;
    private float _fill = 1, _corner, _outline;
    private Color _outlineColor = Color.Clear;

    /// <summary>The picture the layout was designed with.</summary>
    public Sprite? Sprite { get => _sprite; set { _sprite = value; Changed(); } }
    /// <summary>Stands in for the designed picture while it is set.</summary>
    public Sprite? OverrideSprite { get => _override; set { _override = value; Changed(); } }
    public Sprite? ShownSprite => _override ?? _sprite;

    /// <summary>The share that is drawn, from the left.</summary>
    public float FillAmount { get => _fill; set { _fill = value; Changed(); } }
    public float Corner { get => _corner; set { _corner = value; Changed(); } }
    public float Outline { get => _outline; set { _outline = value; Changed(); } }
    public Color OutlineColor { get => _outlineColor; set { _outlineColor = value; Changed(); } }

    /// <summary>Keeps the picture's proportions inside the rectangle.</summary>
    public bool PreserveAspect { get; set; }
    /// <summary>Cuts the picture so that it fills the rectangle.</summary>
    public bool Cover { get; set; }

    protected internal override void Draw(SKCanvas canvas, Vector2 size) { }
}

/// <summary>Shows a texture that may change at any time, such as a camera's picture.</summary>
public sealed class RawImage : Graphic
{
    private Texture? _texture;
    public Texture? Texture { get => _texture; set { _texture = value; Changed(); } }
    protected internal override void Draw(SKCanvas canvas, Vector2 size) { }
}
