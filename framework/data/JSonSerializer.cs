using System;

namespace Trevano.Data.Serialization;

/// <summary>Turns objects into the JSON of settings files and back.</summary>
public static class JSonSerializer
{
    private static readonly JsonMapper Mapper = new(JsonDialect.Configuration);

    public static string Serialize(object? item) => Mapper.Write(item);

    public static object? Deserialize(string text, Type type) => Mapper.Read(text, type);

    public static T? Deserialize<T>(string text) => Mapper.Read<T>(text);
}
