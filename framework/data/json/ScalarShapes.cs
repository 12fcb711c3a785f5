/*
 * Converts single values to JSON and back. A ScalarShape pairs a write and a read delegate for one
 * type, and the frozen tables below hold such shapes by type. Find asks the common table first,
 * then the one for the dialect, because only floats, doubles and dates are written differently
 * there.
 */
using System;
using System.Collections.Frozen;
using System.Collections.Generic;
using System.Globalization;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>A value without parts.</summary>
internal sealed class ScalarShape<T>(Action<JsonText, T> write, Func<JsonElement, T> read, bool isText = false)
    : JsonShape<T> where T : IParsable<T>
{
    public override bool IsText => isText;

    public override void Write(JsonText text, T value)
    {
        // Only a reference type such as string can be null here, so the write delegates need no
        // check of their own.
        if (value is null)
            text.Plain("null");
        else
            write(text, value);
    }

    /// <summary>
    /// Where the dialect allows it, a quoted "42" is parsed as the number 42. Text shapes are
    /// excluded because a JSON string is their normal form and their own reader must handle it.
    /// </summary>
    public override T Read(JsonReading reading, JsonElement json) =>
        !isText && json.ValueKind == JsonValueKind.String && reading.Mapper.Dialect.ReadsQuotedValues
            ? FromKey(json.GetString()!)
            : read(json);

    /// <summary>
    /// The invariant culture keeps the result the same on every machine. Text that doesn't parse
    /// throws.
    /// </summary>
    public override T FromKey(string key) => T.Parse(key, CultureInfo.InvariantCulture);
}

/// <summary>Texts, numbers, flags, dates and GUIDs.</summary>
internal static class ScalarShapes
{
    private static readonly FrozenDictionary<Type, JsonShape> Common = ByType(
        new ScalarShape<string>((text, value) => text.Text(value), json => json.GetString()!, isText: true),
        new ScalarShape<bool>((text, value) => text.Plain(value ? "true" : "false"), json => json.GetBoolean()),
        new ScalarShape<Guid>((text, value) => text.Text(value.ToString()), json => json.GetGuid(), isText: true),
        Number(json => json.GetSByte()),
        Number(json => json.GetByte()),
        Number(json => json.GetInt16()),
        Number(json => json.GetUInt16()),
        Number(json => json.GetInt32()),
        Number(json => json.GetUInt32()),
        Number(json => json.GetInt64()),
        Number(json => json.GetUInt64()),
        Number(json => json.GetDecimal()));

    private static readonly FrozenDictionary<Type, JsonShape> Plain = ByType(
        new ScalarShape<float>((text, value) => text.Number(Finite(value)), json => json.GetSingle()),
        new ScalarShape<double>((text, value) => text.Number(Finite(value)), json => json.GetDouble()),
        Date(JsonDialect.IsoDateTimeFormat));

    /// <summary>
    /// Has the same keys as the plain table, which is why Types needs only this one beside the
    /// common table.
    /// </summary>
    private static readonly FrozenDictionary<Type, JsonShape> Configuration = ByType(
        new ScalarShape<float>((text, value) => text.Plain(WithPoint(value)), json => json.GetSingle()),
        new ScalarShape<double>((text, value) => text.Plain(WithPoint(value)), json => json.GetDouble()),
        Date("O"));

    /// <summary>The types that a settings file may name for a member of any type.</summary>
    public static IEnumerable<Type> Types => [.. Common.Keys, .. Configuration.Keys];

    /// <summary>
    /// Null for a type in neither table, for instance an enumeration.
    /// </summary>
    public static JsonShape? Find(Type type, JsonDialect dialect) =>
        Common.GetValueOrDefault(type) ?? (dialect.IsConfiguration ? Configuration : Plain).GetValueOrDefault(type);

    private static ScalarShape<T> Number<T>(Func<JsonElement, T> read) where T : IParsable<T>, ISpanFormattable =>
        new((text, value) => text.Number(value), read);

    private static ScalarShape<DateTime> Date(string format) =>
        new((text, value) => text.Text(value.ToString(format, CultureInfo.InvariantCulture)), ReadDate, isText: true);

    /// <summary>
    /// TryGetDateTime accepts only ISO forms; other texts get a second try by the invariant rules,
    /// which read 01/02 month first. RoundtripKind keeps a UTC mark instead of converting to local
    /// time.
    /// </summary>
    private static DateTime ReadDate(JsonElement json) => json.TryGetDateTime(out var date)
        ? date
        : DateTime.Parse(json.GetString()!, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind);

    /// <summary>
    /// Marks a whole number as a fraction: 3 becomes "3.0", while 0.5 and 1E+20 already show what
    /// they are. G15 rounds to fifteen significant digits.
    /// </summary>
    private static string WithPoint(double value)
    {
        var text = Finite(value).ToString("G15", CultureInfo.InvariantCulture);
        return text.Contains('.') || text.Contains('E') ? text : text + ".0";
    }

    /// <summary>
    /// JSON has no literal for NaN or the infinities, so they fail here before the value reaches
    /// the text.
    /// </summary>
    private static T Finite<T>(T value) where T : System.Numerics.IFloatingPoint<T> => T.IsFinite(value)
        ? value
        : throw new JsonException($"{value} has no JSON form");

    /// <summary>
    /// The key is the T of ScalarShape&lt;T&gt;, taken from the shape's run-time type; a shape
    /// passed in must therefore be generic with its value type first.
    /// </summary>
    private static FrozenDictionary<Type, JsonShape> ByType(params JsonShape[] shapes) =>
        shapes.ToFrozenDictionary(shape => shape.GetType().GetGenericArguments()[0]);
}
