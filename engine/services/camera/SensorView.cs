using System;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Lays an upright picture down by a quarter turn, as the sensor of a tablet would have seen it.</summary>
internal static class SensorView
{
    public static CameraPicture Turn(CameraPicture upright, bool clockwise)
    {
        var (width, height) = (upright.Width, upright.Height);
        var turned = new byte[upright.Pixels.Length];
        ReadOnlySpan<uint> from = MemoryMarshal.Cast<byte, uint>(upright.Pixels);
        var to = MemoryMarshal.Cast<byte, uint>(turned.AsSpan());
        for (var y = 0; y < height; y++)
        {
            var row = from.Slice(y * width, width);
            for (var x = 0; x < width; x++)
                to[clockwise ? x * height + height - 1 - y : (width - 1 - x) * height + y] = row[x];
        }
        return new CameraPicture(height, width, turned);
    }
}
