using System;
using System.Text.Json;
using Trevano.Data.Serialization;

namespace Zorvex.Network.RestClient;

/// <summary>Reads objects whose class depends on what they say.</summary>
public abstract class DeserializationJsonConverter<T> : JsonValueReader where T : class
{
    public override bool CanConvert(Type type) => type.IsAssignableTo(typeof(T));

    public override object? Read(JsonElement json, Type type, JsonMapper mapper)
    {
        if (json.ValueKind == JsonValueKind.Null)
            return null;
        if (json.ValueKind != JsonValueKind.Object)
            throw new JsonException($"'{type.Name}' can not be read from a JSON {json.ValueKind}");

        var created = Create(type, json);
        if (created is not null)
            mapper.Fill(created, json);
        return created;
    }

    /// <summary>Chooses the class; null when the object is none of its kind.</summary>
    protected abstract T? Create(Type type, JsonElement json);
}
