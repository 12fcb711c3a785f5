using System.Collections.Generic;
using System.Linq;

namespace Engine.UI;

/// <summary>For names inside a longer text, where one that runs to the left would turn its neighbours or the whole line round.</summary>
public static class WritingDirection
{
    private const char BeginIsolate = '\u2068', EndIsolate = '\u2069';

    public static string Isolated(this string? name) => TextLayout.IsRightToLeft(name ??= "") ? $"{BeginIsolate}{name}{EndIsolate}" : name;

    public static string JoinIsolated(this IEnumerable<string?> names, string separator = ", ") =>
        string.Join(separator, names.Select(Isolated));
}
