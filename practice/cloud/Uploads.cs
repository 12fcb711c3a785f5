using System;
using System.IO;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;

namespace Practice.Cloud;

/// <summary>Reads the picture out of an upload.</summary>
public static class Uploads
{
    /// <summary>The bytes of that part of the form, or nothing when it is missing or no picture of that type.</summary>
    public static async Task<byte[]?> Read(HttpRequest request, string mediaType, string part = "file")
    {
        if (!request.HasFormContentType || (await request.ReadFormAsync()).Files[part] is not { } file || file.ContentType != mediaType)
            return null;

        using var copy = new MemoryStream();
        await file.CopyToAsync(copy);
        var content = copy.ToArray();
        return StartsAs(mediaType, content) ? content : null;
    }

    private static bool StartsAs(string mediaType, ReadOnlySpan<byte> content) => mediaType switch
    {
        "image/jpeg" => content.StartsWith((byte[])[0xFF, 0xD8]),
        "image/png" => content.StartsWith((byte[])[0x89, 0x50, 0x4E, 0x47]),
        _ => false,
    };
}
