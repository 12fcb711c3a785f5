using System;
using Engine;

namespace Trevano.Utils;

/// <summary>A picture that arrives later.</summary>
public abstract class DynamicImage : DynamicFile
{
    public Texture? Texture { get; private set; }

    /// <summary>Animated formats are not.</summary>
    public bool IsSupported { get; private set; }

    public override void Load(WebFetch request)
    {
        Texture = Texture.Decode(request.Bytes);
        if (Texture is null)
            IsSupported = false;
        else if (request.Bytes.Length >= 3)
            IsSupported = !request.Bytes.AsSpan().StartsWith("GIF"u8);
    }
}
