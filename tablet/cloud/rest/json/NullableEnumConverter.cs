/*
 * Picks the enumeration behind a possibly nullable type, then looks the JSON value up by name or
 * by number. Null, other JSON kinds and undefined values all give null, even when the requested
 * type is not nullable.
 */
using System;
using System.Text.Json;
using Trevano.Data.Serialization;

namespace Zorvex.Network.RestClient;

/// <summary>Reads an enumeration that may hold values nobody here knows: those are read as empty.</summary>
public sealed class NullableEnumConverter : JsonValueReader
{
    public override bool CanConvert(Type type) => (Nullable.GetUnderlyingType(type) ?? type).IsEnum;

    public override object? Read(JsonElement json, Type type, JsonMapper mapper)
    {
        var enumType = Nullable.GetUnderlyingType(type) ?? type;
        return json.ValueKind switch
        {
            JsonValueKind.String => ByName(enumType, json.GetString()!),
            JsonValueKind.Number when json.TryGetInt32(out var number) && Enum.IsDefined(enumType, number) =>
                Enum.ToObject(enumType, number),
            _ => null,
        };
    }

    /// <summary>
    /// Case is ignored, unlike in EnumUtils, and digits in a string are not taken as a number: "2"
    /// gives null while 2 may be found. Enum.Parse gets the declared name because it minds the
    /// case.
    /// </summary>
    private static object? ByName(Type enumType, string text)
    {
        var name = Array.Find(Enum.GetNames(enumType), name => name.Equals(text, StringComparison.OrdinalIgnoreCase));
        return name is null ? null : Enum.Parse(enumType, name);
    }
}
