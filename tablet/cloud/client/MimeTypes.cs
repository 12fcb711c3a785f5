using System;
using System.Collections.Frozen;
using System.Collections.Generic;
using System.IO;

namespace Zorvex.Network.Cloud;

/// <summary>Tells the media type of a file by its name.</summary>
public static class MimeTypes
{
    public const string FallbackMimeType = "application/octet-stream";

    public static IReadOnlyDictionary<string, string> TypeMap { get; } = ReadList().ToFrozenDictionary(StringComparer.OrdinalIgnoreCase);

    public static string GetMimeType(string fileName)
    {
        var dot = fileName.LastIndexOf('.');
        return dot >= 0 && TypeMap.TryGetValue(fileName[(dot + 1)..], out var type) ? type : FallbackMimeType;
    }

    private static Dictionary<string, string> ReadList()
    {
        var types = new Dictionary<string, string>();
        using var reader = new StreamReader(typeof(MimeTypes).Assembly.GetManifestResourceStream("mime.types")!);
        while (reader.ReadLine() is { } line)
        {
            if (line.StartsWith('#'))
                continue;

            var words = line.Split(' '); // a type and its extensions; the first type that claims one has it
            foreach (var extension in words.AsSpan(1))
                types.TryAdd(extension, words[0]);
        }
        return types;
    }
}
