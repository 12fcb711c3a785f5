using System;
using SkiaSharp;

namespace Engine;

/// <summary>Pixels that can be read and written: red, green, blue, alpha, rows from the top.</summary>
public sealed class Texture : IDisposable
{
    public Texture(int width, int height) : this(new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul))) { }

    internal Texture(SKBitmap bitmap) => Bitmap = bitmap;

    internal SKBitmap Bitmap { get; }
    public int Width => Bitmap.Width;
    public int Height => Bitmap.Height;
    public bool IsDisposed { get; private set; }

    /// <summary>Counts the changes, so that what was made from the pixels can be made anew.</summary>
    public int Version { get; private set; }

    /// <summary>The pixels themselves; call <see cref="Apply"/> after writing.</summary>
    public Span<byte> Pixels => Bitmap.GetPixelSpan();
    public void Apply()
    {
        Bitmap.NotifyPixelsChanged();
        Version++;
    }

    /// <summary>Null when the bytes are no picture that can be read.</summary>
    public static Texture? Decode(byte[] encoded)
    {
        using var codec = SKCodec.Create(new System.IO.MemoryStream(encoded));
        using var decoded = codec is null ? null : SKBitmap.Decode(codec);
        return decoded?.Copy(SKColorType.Rgba8888) is { } pixels ? new Texture(pixels) : null;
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
        Bitmap.Dispose();
    }
}
