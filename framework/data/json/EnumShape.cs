/*
 * Writes an enumeration value as its name, or as a number where the dialect asks for that, and
 * reads both forms whatever the dialect. The constructor builds two tables, name to value and
 * value to name, which values and map keys share.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>An enumeration value by its name; read by number too.</summary>
internal sealed class EnumShape<T> : JsonShape<T> where T : struct, Enum
{
    private readonly JsonDialect _dialect;
    private readonly Dictionary<string, T> _values;
    private readonly Dictionary<T, string> _names = [];

    public EnumShape(JsonDialect dialect)
    {
        _dialect = dialect;
        _values = new(dialect.IsCamelCase ? StringComparer.OrdinalIgnoreCase : StringComparer.Ordinal);
        foreach (var name in Enum.GetNames<T>())
        {
            var value = Enum.Parse<T>(name);
            _values.TryAdd(name, value);
            // Names that share one value are all readable, but ToString picks a single one for
            // writing.
            _names.TryAdd(value, value.ToString());
        }
    }

    public override bool IsText => !_dialect.AreEnumsNumbers;

    public override void Write(JsonText text, T value)
    {
        if (_dialect.AreEnumsNumbers)
            text.Plain(value.ToString("D"));
        else
            text.Text(ToKey(value));
    }

    public override T Read(JsonReading reading, JsonElement json) => json.ValueKind == JsonValueKind.Number
        ? (T)Enum.ToObject(typeof(T), json.GetInt64())
        : FromName(json.GetString() ?? throw new JsonException($"Null is no {typeof(T).Name}"));

    /// <summary>
    /// A value outside the table is a set of flags or has no name: "A, B" is written as "A,B", an
    /// unnamed 8 as "8".
    /// </summary>
    public override string ToKey(T value) =>
        _names.TryGetValue(value, out var name) ? name : value.ToString().Replace(", ", ",");

    /// <summary>A key is always a text, so its number comes as digits.</summary>
    public override T FromKey(string key) => long.TryParse(key, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
        ? (T)Enum.ToObject(typeof(T), number)
        : FromName(key);

    private T FromName(string name)
    {
        // settings also hold sets of flags and values without a name
        if (_values.TryGetValue(name, out var value) || _dialect.IsConfiguration && Enum.TryParse(name, out value))
            return value;
        // Reached for an unknown name; outside the configuration dialect also for a combination
        // such as "A,B", which only Enum.TryParse can read.
        throw new JsonException($"'{name}' is no {typeof(T).Name}");
    }
}
