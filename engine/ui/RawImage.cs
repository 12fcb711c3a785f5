using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

/// <summary>Shows a texture that may change at any time, such as a camera's picture.</summary>
public sealed class RawImage : Graphic
{
    private Texture? _texture;
    private Rect _part = new(0, 0, 1, 1);

    public Texture? Texture { get => _texture; set => Set(ref _texture, value); }

    /// <summary>
    /// The part shown, in shares of the texture from its lower left corner. Beyond 0 to 1 a repeating texture begins anew.
    /// </summary>
    public Rect Part { get => _part; set => Set(ref _part, value); }

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (_texture is null or { IsDisposed: true })
        {
            canvas.DrawRect(0, 0, size.X, size.Y, Brush.Fill(ShownColor));
            return;
        }
        var (width, height) = (_texture.Width, _texture.Height);
        var part = new SKRect(_part.X * width, (1 - _part.Top) * height, _part.Right * width, (1 - _part.Y) * height);
        var sampling = new SKSamplingOptions(_texture.PointFiltering ? SKFilterMode.Nearest : SKFilterMode.Linear);
        var paint = Brush.Fill(Color.White.WithAlpha(ShownColor.A));
        if (!_texture.Repeat)
        {
            canvas.DrawImage(_texture.Image, part, new SKRect(0, 0, size.X, size.Y), sampling, paint);
            return;
        }
        var place = SKMatrix.CreateTranslation(
            -part.Left, -part.Top).PostConcat(SKMatrix.CreateScale(size.X / part.Width, size.Y / part.Height));
        using var shader = _texture.Image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, sampling, place);
        paint.Shader = shader;
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
        paint.Shader = null;
    }
}
