using System;
using System.Collections.Generic;
using SkiaSharp;

namespace Engine;

/// <summary>Pixels that can be read and written: red, green, blue, alpha, rows from the top.</summary>
public sealed class Texture : IDisposable
{
    private const int MostCuts = 6;

    private readonly List<(CutShape Shape, SKImage Picture)> _cuts = [];
    private SKImage? _image;

    public Texture(int width, int height) : this(Empty(width, height)) { }

    internal Texture(SKBitmap bitmap) => Bitmap = bitmap;

    internal SKBitmap Bitmap { get; private set; }
    public int Width => Bitmap.Width;
    public int Height => Bitmap.Height;
    public bool IsDisposed { get; private set; }

    /// <summary>Shows hard pixels when enlarged.</summary>
    public bool PointFiltering { get; set; }
    /// <summary>Begins anew beyond its edges.</summary>
    public bool Repeat { get; set; }

    /// <summary>Counts the changes, so that what was made from the pixels can be made anew.</summary>
    public int Version { get; private set; }

    /// <summary>The pixels themselves; call <see cref="Apply"/> after writing.</summary>
    public Span<byte> Pixels => Bitmap.GetPixelSpan();

    private static SKBitmap Empty(int width, int height) => new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul));

    /// <summary>Begins anew with empty pixels; whoever shows the texture goes on with them.</summary>
    internal void Resize(int width, int height)
    {
        ForgetPictures();
        Bitmap.Dispose();
        Bitmap = Empty(width, height);
    }

    /// <summary>Column from the left, row from the bottom.</summary>
    public Color GetPixel(int x, int y)
    {
        var at = Offset(x, y);
        var pixels = Pixels;
        return Color.FromBytes(pixels[at], pixels[at + 1], pixels[at + 2], pixels[at + 3]);
    }

    public void SetPixel(int x, int y, Color color)
    {
        var (at, value) = (Offset(x, y), color.ToSkia());
        var pixels = Pixels;
        (pixels[at], pixels[at + 1], pixels[at + 2], pixels[at + 3]) = (value.Red, value.Green, value.Blue, value.Alpha);
    }

    private int Offset(int x, int y)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)x, (uint)Width, nameof(x));
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)y, (uint)Height, nameof(y));
        return (Height - 1 - y) * Bitmap.RowBytes + x * 4;
    }

    public void Apply()
    {
        Bitmap.NotifyPixelsChanged();
        Version++;
        ForgetPictures();
        if (Stage.IsRunning) Stage.Current.Invalidate();
    }

    /// <summary>The pixels as something that can be drawn, without a copy of them.</summary>
    internal SKImage Image => _image ??= SKImage.FromPixels(Bitmap.PeekPixels());

    /// <summary>A part scaled and cut for one place on the screen; made once, then drawn as it is.</summary>
    internal SKImage Cut(CutShape shape)
    {
        foreach (var (known, picture) in _cuts)
            if (known == shape) return picture;
        if (_cuts.Count == MostCuts)
        {
            _cuts[0].Picture.Dispose();
            _cuts.RemoveAt(0);
        }
        var cut = shape.Make(this);
        _cuts.Add((shape, cut));
        return cut;
    }

    private void ForgetPictures()
    {
        _image?.Dispose();
        _image = null;
        foreach (var (_, picture) in _cuts) picture.Dispose();
        _cuts.Clear();
    }

    /// <summary>
    /// Null when the bytes are no picture that can be read, or far too large a one. A picture whose shorter side is longer than
    /// <paramref name="longestShortSide"/> is shrunk to it; 0 keeps every size.
    /// </summary>
    public static Texture? Decode(byte[] encoded, int longestShortSide = 0)
    {
        using var codec = SKCodec.Create(new System.IO.MemoryStream(encoded));
        if (codec is null) return null;
        var (width, height) = (codec.Info.Width, codec.Info.Height);
        var shortSide = Math.Min(width, height);
        if (longestShortSide <= 0 || shortSide <= longestShortSide)
            return PictureFile.Decode(codec, 0) is { } pixels ? new Texture(pixels) : null;

        using var decoded = PictureFile.Decode(codec, longestShortSide);
        if (decoded is null) return null;
        var scale = (float)longestShortSide / shortSide;
        var size = new SKImageInfo((int)(width * scale), (int)(height * scale), SKColorType.Rgba8888, SKAlphaType.Unpremul);
        return decoded.Resize(size, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)) is { } shrunk
            ? new Texture(shrunk)
            : null;
    }

    public byte[] EncodePng() => Encode(SKEncodedImageFormat.Png, 100);
    public byte[] EncodeJpeg(int quality = 75) => Encode(SKEncodedImageFormat.Jpeg, quality);

    private byte[] Encode(SKEncodedImageFormat format, int quality)
    {
        using var data = Bitmap.Encode(format, quality);
        return data.ToArray();
    }

    public void Dispose()
    {
        if (IsDisposed) return;
        IsDisposed = true;
        ForgetPictures();
        Bitmap.Dispose();
    }
}

/// <summary>A part of a texture (in pixels from its upper left corner) as it is shown: pixels wide and high, corners cut.</summary>
internal readonly record struct CutShape(SKRect Part, int Width, int Height, float Corner)
{
    public SKImage Make(Texture texture)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var area = new SKRect(0, 0, Width, Height);
        if (Corner > 0) Brush.ClipRound(surface.Canvas, area, Corner);
        var sampling = texture.PointFiltering
            ? new SKSamplingOptions(SKFilterMode.Nearest)
            : new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        surface.Canvas.DrawImage(texture.Image, Part, area, sampling, null);
        return surface.Snapshot();
    }
}
