using System;
using System.IO;
using System.Runtime.InteropServices;
using Engine;

namespace Zorvex.CorranCustomer;

/// <summary>Reads photos as players see them: upright, and no larger than a profile needs. The file stays as it is.</summary>
internal static class UprightPhoto
{
    private const int LongestSide = 300;

    /// <summary>Null when the file is no picture.</summary>
    public static Texture? Load(string path)
    {
        if (PictureFile.ReadHeader(path) is not { } header) return null;
        var longSide = Math.Max(header.Width, header.Height);
        var shortSide = longSide > LongestSide ? Math.Min(header.Width, header.Height) * LongestSide / longSide : 0;
        if (Texture.Decode(File.ReadAllBytes(path), longSide > LongestSide ? Math.Max(1, shortSide) : 0) is not { } photo) return null;
        var quarterTurns = header.Orientation switch { 6 => 1, 3 => 2, 8 => 3, _ => 0 };
        if (quarterTurns == 0) return photo;
        using (photo) return Turn(photo, quarterTurns);
    }

    /// <summary>Turns clockwise about the middle. The frame keeps its shape, so a long photo laid across it loses its ends.</summary>
    private static Texture Turn(Texture source, int quarterTurns)
    {
        var (width, height) = (source.Width, source.Height);
        var turned = new Texture(width, height);
        ReadOnlySpan<uint> from = MemoryMarshal.Cast<byte, uint>(source.Pixels);
        var to = MemoryMarshal.Cast<byte, uint>(turned.Pixels);
        to.Clear();
        // counted in half pixels from the middle, which may lie between two pixels
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var (right, down) = (2 * x + 1 - width, 2 * y + 1 - height);
                for (var i = 0; i < quarterTurns; i++) (right, down) = (down, -right);
                var (column, row) = ((right + width - 1) >> 1, (down + height - 1) >> 1);
                if ((uint)column < (uint)width && (uint)row < (uint)height) to[y * width + x] = from[row * width + column];
            }
        }
        return turned;
    }
}
