using System;
using System.IO;
using SkiaSharp;

namespace Engine;

/// <summary>What a picture file says about itself; the orientation counts as cameras write it (1 upright, 3, 6 and 8 turned).</summary>
public readonly record struct PictureHeader(int Width, int Height, int Orientation);

/// <summary>Reads and shrinks picture files.</summary>
public static class PictureFile
{
    /// <summary>Null when the file is no picture that can be read.</summary>
    public static PictureHeader? ReadHeader(string path)
    {
        using var codec = File.Exists(path) ? SKCodec.Create(path) : null;
        return codec is null ? null : new PictureHeader(codec.Info.Width, codec.Info.Height, (int)codec.EncodedOrigin);
    }

    /// <summary>Null when the file is no picture that can be read. The pixels stay as they are stored, whatever the orientation.</summary>
    public static Texture? Load(string path) => File.Exists(path) ? Texture.Decode(File.ReadAllBytes(path)) : null;

    /// <summary>Writes the picture anew in another size, in the same file, without its orientation mark; false when it cannot be read.</summary>
    public static bool Resize(string path, int width, int height)
    {
        using var source = Load(path);
        if (source is null || width <= 0 || height <= 0) return false;
        using var resized = source.Bitmap.Resize(new SKSizeI(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        if (resized is null) return false;
        var format = Path.GetExtension(path).Equals(".png", StringComparison.OrdinalIgnoreCase) ? SKEncodedImageFormat.Png : SKEncodedImageFormat.Jpeg;
        var fresh = path + ".new";
        using (var file = File.Create(fresh)) resized.Encode(file, format, 90);
        File.Move(fresh, path, overwrite: true);
        return true;
    }
}
