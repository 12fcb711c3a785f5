using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>Values whose class may be derived from the one their member declares.</summary>
internal abstract class ObjectShape<T>(JsonMapper mapper) : JsonShape<T>
{
    private const string TypeName = "$type";
    private const string ContentName = "$content";

    protected JsonMapper Mapper { get; } = mapper;

    /// <summary>The class of a value that needs no type mark.</summary>
    protected virtual Type NaturalType => typeof(T);

    /// <summary>Further classes, not of our own libraries, that a settings file may name for this type.</summary>
    protected virtual IEnumerable<Type> KnownSubtypes => [];

    /// <param name="label">The type mark that the object gets, if any.</param>
    protected abstract void WriteContent(JsonText text, T value, string? label);

    protected abstract T ReadContent(JsonReading reading, JsonElement json);

    public sealed override void Write(JsonText text, T value)
    {
        if (value is null)
        {
            text.Plain("null");
            return;
        }

        var type = value.GetType();
        if (type == NaturalType)
            WriteContent(text, value, null);
        else
            WriteDerived(text, value, type);
    }

    public sealed override T Read(JsonReading reading, JsonElement json)
    {
        if (json.ValueKind == JsonValueKind.Null && default(T) is null)
            return default!;
        if (json.ValueKind != JsonValueKind.Object)
            return ReadContent(reading, json);
        if (Mapper.Dialect.IsConfiguration)
            return ReadMarked(reading, json);

        return FindLeadingSubtype(json) is { } subtype && subtype != typeof(T)
            ? (T)Mapper.Shape(subtype).ReadBoxed(reading, json)!
            : ReadContent(reading, json);
    }

    private void WriteDerived(JsonText text, T value, Type type)
    {
        var shape = Mapper.Shape(type);
        if (shape is IMarkedShape marked)
        {
            marked.WriteMarked(text, value!, LabelOf(type));
        }
        else if (!Mapper.Dialect.IsConfiguration)
        {
            shape.WriteBoxed(text, value!);
        }
        else
        {
            text.BeginObject();
            text.Name(ContentName);
            shape.WriteBoxed(text, value!);
            WriteLabel(text, LabelOf(type));
            text.EndObject();
        }
    }

    protected static void WriteLabel(JsonText text, string? label)
    {
        if (label is null)
            return;
        text.Name(TypeName);
        text.Text(label);
    }

    private string? LabelOf(Type type) => Mapper.Dialect.IsConfiguration
        ? type.FullName
        : Mapper.Dialect.Subtypes.FirstOrDefault(subtype => subtype.Value == type).Key;

    private T ReadMarked(JsonReading reading, JsonElement json)
    {
        if (json.TryGetProperty("$ref", out var id))
            return (T)reading.Recall(id.GetString()!);
        if (!json.TryGetProperty(TypeName, out var label))
            return ReadContent(reading, json);

        var type = JsonSubtypes.Find(typeof(T), label.GetString()!, KnownSubtypes);
        var content = json.TryGetProperty(ContentName, out var inner) ? inner : json;
        return type == typeof(T) ? ReadContent(reading, content) : (T)Mapper.Shape(type).ReadBoxed(reading, content)!;
    }

    private Type? FindLeadingSubtype(JsonElement json)
    {
        var members = json.EnumerateObject();
        if (Mapper.Dialect.Subtypes.Count == 0 || !members.MoveNext() || !members.Current.NameEquals(TypeName))
            return null;

        var label = members.Current.Value.GetString()!;
        if (!Mapper.Dialect.Subtypes.TryGetValue(label, out var type) || !typeof(T).IsAssignableFrom(type))
            throw new JsonException($"'{label}' is no {typeof(T).Name}");
        return type;
    }
}

/// <summary>A shape whose JSON objects can carry a type mark.</summary>
internal interface IMarkedShape
{
    void WriteMarked(JsonText text, object value, string? label);
}
