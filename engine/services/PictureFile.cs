using System;
using System.IO;
using SkiaSharp;

namespace Engine;

/// <summary>What a picture file says about itself; the orientation counts as cameras write it (1 upright, 3, 6 and 8 turned).</summary>
public readonly record struct PictureHeader(int Width, int Height, int Orientation);

/// <summary>Reads what is needed of picture files before they are decoded in full.</summary>
public static class PictureFile
{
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
        // photos can be decoded in a smaller size, which is much quicker
        var size = codec.GetScaledDimensions(MathF.Min(1, 2f * side / Math.Min(codec.Info.Width, codec.Info.Height)));
        using var decoded = SKBitmap.Decode(codec, new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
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
        var cut = Math.Min(size.Width, size.Height);
        var part = SKRect.Create((size.Width - cut) / 2f, (size.Height - cut) / 2f, cut, cut);
        canvas.DrawImage(picture, part, new SKRect(0, 0, side, side), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), null);
        return new Texture(small);
    }
}
