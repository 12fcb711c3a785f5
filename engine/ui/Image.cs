/*
 * Paints a rectangle in layers: the shadow, then the content, then the outline on top. The content
 * is a plain fill, a drawing or a texture, whichever the shown sprite calls for, and each kind has
 * its own way to round corners and keep proportions. Textures are coloured by a filter that is
 * cached here and lent to a shared brush for one draw.
 */
using System;
using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

/// <summary>A picture, or without one a plain fill, with round corners, an outline and a shadow if wanted.</summary>
public class Image : Graphic
{
    private Sprite? _sprite, _override;
    private float _fill = 1, _corner, _outline;
    private Color _outlineColor = Color.Clear;
    private Shadow _shadow;
    private bool _preserveAspect, _cover;
    /// <summary>
    /// Made for _tintColor and owned by this image, which disposes it when the colour changes or
    /// the image is destroyed.
    /// </summary>
    private SKColorFilter? _tint;
    private Color _tintColor;

    /// <summary>The picture the layout was designed with.</summary>
    public Sprite? Sprite { get => _sprite; set => Set(ref _sprite, value); }
    /// <summary>Stands in for the designed picture while it is set.</summary>
    public Sprite? OverrideSprite { get => _override; set => Set(ref _override, value); }
    public Sprite? ShownSprite => _override ?? _sprite;

    /// <summary>The share that is drawn, from the left.</summary>
    public float FillAmount { get => _fill; set => Set(ref _fill, value); }
    /// <summary>The corners' radius; never more than makes the ends round.</summary>
    public float Corner { get => _corner; set => Set(ref _corner, value); }
    /// <summary>The width of the outline, which lies inside the rectangle.</summary>
    public float Outline { get => _outline; set => Set(ref _outline, value); }
    public Color OutlineColor { get => _outlineColor; set => Set(ref _outlineColor, value); }
    public Shadow Shadow { get => _shadow; set => Set(ref _shadow, value); }

    /// <summary>Keeps the picture's proportions inside the rectangle.</summary>
    public bool PreserveAspect { get => _preserveAspect; set => Set(ref _preserveAspect, value); }
    /// <summary>Cuts the picture so that it fills the rectangle.</summary>
    public bool Cover { get => _cover; set => Set(ref _cover, value); }

    /// <summary>
    /// Unlike OutlineColor and Outline, setting these two asks for no new picture; whoever sets
    /// them has to see to that.
    /// </summary>
    internal Color? StateOutlineColor { get; set; }
    internal float? StateOutline { get; set; }

    protected internal override float Overhang => _shadow.Reach;

    protected internal override void HandleDestroy() => _tint?.Dispose();

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        // In a rectangle of 100 by 40 a corner of 30 becomes 20.
        var corner = Math.Min(_corner, Math.Min(size.X, size.Y) / 2);
        if (_shadow.Strength > 0) DrawShadow(canvas, size, corner);
        // At 0 only the content is left out; shadow and outline are still drawn.
        if (_fill > 0) DrawContent(canvas, size, corner);
        var (outline, outlineColor) = (StateOutline ?? _outline, StateOutlineColor ?? _outlineColor);
        if (outline <= 0 || outlineColor.A <= 0) return;
        // A stroke lies half to each side of its path, so the path moves in by half the width. An
        // outline of 4 on a corner of 10 runs 2 inside with radius 8, and its outer edge meets the
        // corner of 10.
        var inset = outline / 2;
        canvas.DrawRoundRect(new SKRect(inset, inset, size.X - inset, size.Y - inset),
            Math.Max(0, corner - inset), Math.Max(0, corner - inset), Brush.Line(outlineColor, outline));
    }

    private void DrawShadow(SKCanvas canvas, Vector2 size, float corner)
    {
        // Cutting the middle out is right only under a full, opaque plain fill, as anything else
        // would show the hole. The hole keeps the corner's radius away from each edge, so it
        // doesn't reach the round corners. Restoring lifts the clip before the content is drawn.
        canvas.Save();
        // most of a shadow lies under its plate, and under a pop-up that is half of the frame's time
        if (ShownSprite is null && ShownColor.A >= 1 && _fill >= 1)
            canvas.ClipRect(new SKRect(corner, corner, size.X - corner, size.Y - corner), SKClipOperation.Difference);
        Shadows.Draw(canvas, size, corner, _shadow, PixelsPerUnit(canvas));
        canvas.Restore();
    }

    private void DrawContent(SKCanvas canvas, Vector2 size, float corner)
    {
        var sprite = ShownSprite;
        if (sprite is null)
        {
            DrawPlain(canvas, size, corner);
            return;
        }
        // DrawDrawing sets its round clip without saving, so this condition has to cover that
        // case, or the clip would stay on for the outline.
        var isClipped = _fill < 1 || (corner > 0 && sprite.IsDrawing);
        if (isClipped) canvas.Save();
        if (_fill < 1) canvas.ClipRect(new SKRect(0, 0, size.X * _fill, size.Y));
        if (sprite.IsDrawing) DrawDrawing(canvas, sprite, size, corner);
        else if (sprite.Texture is { IsDisposed: false } texture) DrawTexture(canvas, sprite, texture, size, corner);
        if (isClipped) canvas.Restore();
    }

    /// <summary>
    /// At width 200, corner 10 and fill 0.02 the bar would be 4 wide; it is drawn 20 wide, the
    /// least that holds two round ends.
    /// </summary>
    private void DrawPlain(SKCanvas canvas, Vector2 size, float corner)
    {
        if (ShownColor.A <= 0) return;
        // a part of a bar with round ends has round ends itself
        var area = new SKRect(0, 0, _fill < 1 ? Math.Max(size.X * _fill, 2 * corner) : size.X, size.Y);
        if (corner > 0) canvas.DrawRoundRect(area, corner, corner, Brush.Fill(ShownColor));
        else canvas.DrawRect(area, Brush.Fill(ShownColor));
    }

    private void DrawDrawing(SKCanvas canvas, Sprite sprite, Vector2 size, float corner)
    {
        if (corner > 0) Brush.ClipRound(canvas, new SKRect(0, 0, size.X, size.Y), corner);
        // A drawing of 100 by 50 in 200 by 200 is scaled by the smaller factor, 2, to 200 by 100,
        // and then moved down by 50.
        var fitted = _preserveAspect ? sprite.NaturalSize * Math.Min(size.X / sprite.NaturalSize.X, size.Y / sprite.NaturalSize.Y) : size;
        if (fitted == size)
        {
            sprite.DrawInto(canvas, size, ShownColor);
            return;
        }
        canvas.Save();
        canvas.Translate((size.X - fitted.X) / 2, (size.Y - fitted.Y) / 2);
        sprite.DrawInto(canvas, fitted, ShownColor);
        canvas.Restore();
    }

    private void DrawTexture(SKCanvas canvas, Sprite sprite, Texture texture, Vector2 size, float corner)
    {
        // The brush carries only the opacity, and the colour comes from the filter, which is
        // opaque. With the alpha in both it would count twice.
        var paint = Brush.Fill(Color.White.WithAlpha(ShownColor.A));
        paint.ColorFilter = Tint();
        try
        {
            // A sprite with a border goes by its nine parts alone: Corner, Cover and
            // PreserveAspect have no effect on it.
            if (sprite.Border != default) DrawNinePatch(canvas, sprite, texture, size, paint);
            else DrawWhole(canvas, sprite, texture, size, corner, paint);
        }
        // the brush is everyone's
        finally { paint.ColorFilter = null; }
    }

    private void DrawWhole(SKCanvas canvas, Sprite sprite, Texture texture, Vector2 size, float corner, SKPaint paint)
    {
        var (part, area) = (sprite.PartFromTop, new SKRect(0, 0, size.X, size.Y));
        // Cover narrows the part taken from the picture, PreserveAspect the area drawn to. With
        // both set, Cover wins.
        if (_cover) part = Covering(part, size);
        else if (_preserveAspect) area = Inside(part, size);
        var scale = PixelsPerUnit(canvas);
        // Asks for the cut in the size it has on the canvas, at least one pixel each way. The
        // corner is scaled alike and goes into the shape, because DrawContent clips round corners
        // only for drawings.
        var shape = new CutShape(
            part, Math.Max(1, (int)MathF.Round(area.Width * scale)), Math.Max(1, (int)MathF.Round(area.Height * scale)), corner * scale);
        canvas.DrawImage(texture.Cut(shape), area, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    private static void DrawNinePatch(SKCanvas canvas, Sprite sprite, Texture texture, Vector2 size, SKPaint paint)
    {
        var (part, border) = (sprite.PartFromTop, sprite.Border);
        // The stretched middle, in pixels of the cut, which is therefore made in the part's own
        // size. A part of 30 by 30 with borders of 10 gives 10 to 20 both ways.
        var center = new SKRectI((int)border.Left, (int)border.Top, (int)(part.Width - border.Right), (int)(part.Height - border.Bottom));
        canvas.DrawImageNinePatch(texture.Cut(new CutShape(part, (int)part.Width, (int)part.Height, 0)),
            center, new SKRect(0, 0, size.X, size.Y), SKFilterMode.Linear, paint);
    }

    private static SKRect Covering(SKRect part, Vector2 size)
    {
        // The smaller ratio keeps the cut inside the part. For a part of 200 by 100 and a square
        // of 100 it is 1, so the middle 100 by 100 is taken.
        var scale = Math.Min(part.Width / size.X, part.Height / size.Y);
        return SKRect.Create(part.MidX - size.X * scale / 2, part.MidY - size.Y * scale / 2, size.X * scale, size.Y * scale);
    }

    private static SKRect Inside(SKRect part, Vector2 size)
    {
        // The same part in the same square is scaled by 0.5 to 100 by 50 and starts 25 from the
        // top.
        var scale = Math.Min(size.X / part.Width, size.Y / part.Height);
        return SKRect.Create(
            (size.X - part.Width * scale) / 2, (size.Y - part.Height * scale) / 2, part.Width * scale, part.Height * scale);
    }

    private SKColorFilter? Tint()
    {
        var color = ShownColor.WithAlpha(1);
        // Multiplying by white changes nothing, so no filter is needed.
        if (color == Color.White) return null;
        if (_tint is not null && _tintColor == color) return _tint;
        _tint?.Dispose();
        _tintColor = color;
        return _tint = SKColorFilter.CreateBlendMode(color.ToSkia(), SKBlendMode.Modulate);
    }

    private static float PixelsPerUnit(SKCanvas canvas)
    {
        var matrix = canvas.TotalMatrix;
        // The root of the area scale, which holds under rotation too. Doubled and turned by a
        // right angle, both scales are 0 and the skews are 2 and -2, which gives the root of 4,
        // again 2.
        return MathF.Sqrt(MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY));
    }
}
