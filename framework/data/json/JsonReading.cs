using System;
using System.Collections.Generic;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>What one run of the reader has to remember.</summary>
internal sealed class JsonReading(JsonMapper mapper)
{
    private Dictionary<string, object>? _objectsById;

    public JsonMapper Mapper { get; } = mapper;

    public void Remember(string id, object value) => (_objectsById ??= [])[id] = value;

    public object Recall(string id) => _objectsById?.GetValueOrDefault(id)
        ?? throw new JsonException($"No object has the id '{id}'");

    public bool Skips(JsonElement item) => item.ValueKind == JsonValueKind.Null && Mapper.Dialect.SkipsNullItems;

    /// <summary>Whether the failure means that a JSON value doesn't fit the type it is read as.</summary>
    public static bool IsMismatch(Exception exception) =>
        exception is InvalidOperationException or FormatException or OverflowException or ArgumentException
            or InvalidCastException or KeyNotFoundException;
}
