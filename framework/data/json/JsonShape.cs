using System;
using System.Globalization;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>How the values of one type look in JSON.</summary>
internal abstract class JsonShape
{
    /// <summary>Whether every value is a JSON string, and so may name the members of an object.</summary>
    public virtual bool IsText => false;

    public abstract void WriteBoxed(JsonText text, object value);

    public abstract object? ReadBoxed(JsonReading reading, JsonElement json);

    public virtual void Fill(JsonReading reading, object target, JsonElement json, bool skipNulls) =>
        throw new JsonException($"'{target.GetType().Name}' has no members to fill");
}

/// <inheritdoc/>
internal abstract class JsonShape<T> : JsonShape
{
    public abstract void Write(JsonText text, T value);

    public abstract T Read(JsonReading reading, JsonElement json);

    public virtual string ToKey(T value) => Convert.ToString(value, CultureInfo.InvariantCulture)!;

    public virtual T FromKey(string key) => throw new JsonException($"'{typeof(T).Name}' can not be a key");

    public sealed override void WriteBoxed(JsonText text, object value) => Write(text, (T)value);

    public sealed override object? ReadBoxed(JsonReading reading, JsonElement json) => Read(reading, json);
}
