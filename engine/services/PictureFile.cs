using System;
using System.IO;
using SkiaSharp;

namespace Engine;

/// <summary>What a picture file says about itself; the orientation counts as cameras write it (1 upright, 3, 6 and 8 turned).</summary>
public readonly record struct PictureHeader(int Width, int Height, int Orientation);

/// <summary>Reads what is needed of picture files before they are decoded in full.</summary>
public static class PictureFile
{
    // A small file can describe a huge picture, and every decoded pixel takes four bytes.
    private const long MostPixelsInFile = 8192 * 8192, MostDecodedPixels = 5000 * 4000;

    /// <summary>Null when the file is no picture that can be read.</summary>
    public static PictureHeader? ReadHeader(string path)
    {
        using var codec = File.Exists(path) ? SKCodec.Create(path) : null;
        return codec is null ? null : new PictureHeader(codec.Info.Width, codec.Info.Height, (int)codec.EncodedOrigin);
    }

    /// <summary>A small upright square from the middle of a picture, or null when the file is none that can be read.</summary>
    public static Texture? LoadThumbnail(string path, int side)
    {
        using var codec = File.Exists(path) ? SKCodec.Create(path) : null;
        if (codec is null) return null;
        using var decoded = Decode(codec, side);
        if (decoded is null) return null;

        var small = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(small);
        using var picture = SKImage.FromBitmap(decoded);
        canvas.RotateDegrees(codec.EncodedOrigin switch
        {
            SKEncodedOrigin.BottomRight => 180,
            SKEncodedOrigin.RightTop => 90,
            SKEncodedOrigin.LeftBottom => -90,
            _ => 0,
        }, side / 2f, side / 2f);
        var cut = Math.Min(decoded.Width, decoded.Height);
        var part = SKRect.Create((decoded.Width - cut) / 2f, (decoded.Height - cut) / 2f, cut, cut);
        canvas.DrawImage(
            picture, part, new SKRect(0, 0, side, side), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), null);
        return new Texture(small);
    }

    /// <summary>
    /// Null for a picture that is damaged or too large. A photo that will be shrunk to <paramref name="shortSide"/> is decoded
    /// in a smaller size, which is much quicker; 0 asks for the full size.
    /// </summary>
    internal static SKBitmap? Decode(SKCodec codec, int shortSide)
    {
        var full = codec.Info.Size;
        if (Pixels(full) > MostPixelsInFile) return null;
        var size = shortSide > 0 ? codec.GetScaledDimensions(MathF.Min(1, 2f * shortSide / Math.Min(full.Width, full.Height))) : full;
        if (Pixels(size) > MostDecodedPixels) return null;
        return SKBitmap.Decode(codec, new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
    }

    private static long Pixels(SKSizeI size) => (long)size.Width * size.Height;
}
