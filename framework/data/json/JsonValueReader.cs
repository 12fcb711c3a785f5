using System;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>Reads values of some classes in place of the mapper's own rules.</summary>
public abstract class JsonValueReader
{
    public abstract bool CanConvert(Type type);

    /// <summary>Returns the value; <see cref="JsonMapper.Fill"/> fills a created object by the usual member rules.</summary>
    public abstract object? Read(JsonElement json, Type type, JsonMapper mapper);
}
