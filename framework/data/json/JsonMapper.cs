using System;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>
/// Turns objects into JSON and back by the rules of one dialect. Safe to use from several threads.
/// Failures to read are <see cref="JsonException"/>s.
/// </summary>
public sealed class JsonMapper(JsonDialect dialect)
{
    public JsonDialect Dialect { get; } = dialect;

    /// <summary>Writes the value by its run-time class.</summary>
    public string Write(object? value) => throw new NotImplementedException();

    /// <summary>Reads a text that holds one JSON value and nothing else.</summary>
    public object? Read(string json, Type type) => throw new NotImplementedException();

    public T? Read<T>(string json) => (T?)Read(json, typeof(T));

    public object? Read(JsonElement json, Type type) => throw new NotImplementedException();

    /// <summary>
    /// Sets the members, read-only ones included, that the JSON object has. With <paramref name="skipNulls"/>
    /// a null leaves the object's own members as they are, whatever their type.
    /// </summary>
    public void Fill(object target, JsonElement json, bool skipNulls = false) => throw new NotImplementedException();
}
