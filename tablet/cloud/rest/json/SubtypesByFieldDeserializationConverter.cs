/*
 * Subtypes are registered under labels first; Read then takes the discriminator's value from the
 * JSON, finds the type for that label, creates it and lets the mapper fill it from the same
 * object. A missing discriminator or an unknown label is an error, not an empty result.
 */
using System;
using System.Collections.Generic;
using System.Text.Json;
using Trevano.Data.Serialization;

namespace Zorvex.Network.RestClient;

/// <summary>Reads a record as the subtype that one of its members names.</summary>
public sealed class SubtypesByFieldDeserializationConverter(Type baseType, string discriminator) : JsonValueReader
{
    private readonly Dictionary<string, Type> _subtypes = [];

    public void RegisterSubtype(Type type, object value) => RegisterSubtype(type, value.ToString()!);

    /// <summary>
    /// The base type itself is refused, as it is no subclass of itself. A label stands for one
    /// type, but a type may be registered under several labels.
    /// </summary>
    public void RegisterSubtype(Type type, string label)
    {
        if (!type.IsSubclassOf(baseType))
            throw new ArgumentException($"type '{type.Name}' must be subtype of '{baseType.Name}'", nameof(type));
        if (!_subtypes.TryAdd(label, type))
            throw new ArgumentException("labels must be unique", nameof(label));
    }

    public override bool CanConvert(Type type) => type.IsAssignableTo(baseType);

    public override object? Read(JsonElement json, Type type, JsonMapper mapper)
    {
        if (json.ValueKind == JsonValueKind.Null)
            return null;
        if (json.ValueKind != JsonValueKind.Object || !json.TryGetProperty(discriminator, out var value))
            throw new JsonException($"Can not deserialize '{baseType.Name}' because it does not define a field named '{discriminator}'");
        // The value's text is looked up, with its case, so the number 3 and the string "3" both
        // match label "3". The label decides the class, even when the caller asked for a
        // particular subtype.
        if (!_subtypes.TryGetValue(value.ToString(), out var subtype))
            throw new JsonException(
                $"Can not deserialize '{baseType.Name}' subtype by value '{value}'. Did you forget to register a subtype?");

        // Needs a public constructor without parameters on every registered subtype.
        var record = Activator.CreateInstance(subtype)!;
        mapper.Fill(record, json);
        return record;
    }
}
