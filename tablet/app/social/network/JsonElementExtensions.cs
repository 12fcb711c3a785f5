/*
 * Walks a path of member names through JSON, giving null, an empty list or an undefined element
 * where a step is missing or has another kind.
 */
using System;
using System.Collections.Generic;
using System.Text.Json;

namespace Zorvex.CorranCustomer;

/// <summary>Looks into answers that may lack any of their members.</summary>
internal static class JsonElementExtensions
{
    public static string? TextAt(this JsonElement json, params ReadOnlySpan<string> path) =>
        json.At(path) is { ValueKind: JsonValueKind.String } text ? text.GetString() : null;

    public static IEnumerable<JsonElement> ListAt(this JsonElement json, params ReadOnlySpan<string> path) =>
        json.At(path) is { ValueKind: JsonValueKind.Array } list ? list.EnumerateArray() : [];

    public static JsonElement At(this JsonElement json, params ReadOnlySpan<string> path)
    {
        // TryGetProperty throws on anything but an object, hence the kind test. Each hit becomes
        // the start of the next step; an empty path returns the element itself.
        foreach (var name in path)
            if (json.ValueKind != JsonValueKind.Object || !json.TryGetProperty(name, out json)) return default;
        return json;
    }
}
