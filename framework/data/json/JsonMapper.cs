using System;
using System.Collections.Concurrent;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>
/// Turns objects into JSON and back by the rules of one dialect. Safe to use from several threads.
/// Failures to read are <see cref="JsonException"/>s.
/// </summary>
public sealed class JsonMapper
{
    private readonly ConcurrentDictionary<Type, JsonShape> _shapes = new();
    private readonly Func<Type, JsonShape> _makeShape;

    public JsonMapper(JsonDialect dialect)
    {
        Dialect = dialect;
        _makeShape = new JsonShapeFactory(this).Make;
    }

    public JsonDialect Dialect { get; }

    /// <summary>Writes the value by its run-time class.</summary>
    public string Write(object? value)
    {
        if (value is null)
            return "null";

        var shape = Shape(value.GetType());
        var text = new JsonText(Dialect);
        shape.WriteBoxed(text, value);
        if (!text.HasRepeatedObjects)
            return text.ToString();

        // only now is it known which objects others refer to
        var marked = new JsonText(Dialect, text);
        shape.WriteBoxed(marked, value);
        return marked.ToString();
    }

    /// <summary>Reads a text that holds one JSON value and nothing else.</summary>
    public object? Read(string json, Type type)
    {
        using var document = Parse(json);
        return Read(document.RootElement, type);
    }

    public T? Read<T>(string json) => (T?)Read(json, typeof(T));

    public object? Read(JsonElement json, Type type) =>
        Guarded(() => Shape(type).ReadBoxed(new JsonReading(this), json));

    /// <summary>
    /// Sets the members, read-only ones included, that the JSON object has. With <paramref name="skipNulls"/>
    /// a null leaves the object's own members as they are, whatever their type.
    /// </summary>
    public void Fill(object target, JsonElement json, bool skipNulls = false) => Guarded<object?>(() =>
    {
        Shape(target.GetType()).Fill(new JsonReading(this), target, json, skipNulls);
        return null;
    });

    /// <summary>Parses a text as the dialect allows it; for callers that look into it before they choose a class.</summary>
    public JsonDocument Parse(string json)
    {
        json = JsonText.WithoutHalfCharacters(json);
        try
        {
            return JsonDocument.Parse(Dialect.IsConfiguration ? JsonText.WithStandardEscapes(json) : json);
        }
        catch (JsonException exception)
        {
            throw new JsonException("Error while parsing: " + exception.Message, exception);
        }
    }

    internal JsonShape Shape(Type type) => _shapes.GetOrAdd(type, _makeShape);

    internal JsonShape<T> Shape<T>() => (JsonShape<T>)Shape(typeof(T));

    private static T Guarded<T>(Func<T> read)
    {
        try
        {
            return read();
        }
        catch (Exception exception) when (JsonReading.IsMismatch(exception))
        {
            throw new JsonException(exception.Message, exception);
        }
    }
}
