using System;
using System.Runtime.InteropServices;
using Engine;

namespace Zorvex.CorranCustomer.UI.PopUps.UseCamera;

/// <summary>Makes a photo of what a camera's sensor saw.</summary>
internal static class CameraPhoto
{
    /// <summary>Turns the picture clockwise by a quarter, after mirroring it if wanted.</summary>
    public static Texture Turn(byte[] pixels, int width, int height, bool isMirrored)
    {
        var photo = new Texture(height, width);
        ReadOnlySpan<uint> from = MemoryMarshal.Cast<byte, uint>(pixels);
        var to = MemoryMarshal.Cast<byte, uint>(photo.Pixels);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                to[(isMirrored ? width - 1 - x : x) * height + height - 1 - y] = from[y * width + x];
        return photo;
    }
}
