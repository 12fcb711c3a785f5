/*
 * Turns envelopes and payloads into single JSON lines and holds the serializer options that
 * Message uses for reading as well. Line serializes envelope and payload apart and joins their
 * members into one flat object.
 */
using System;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Practice.Arena.Wire;

/// <summary>How values look on the wire: names as they are, enumerations by name, everything beyond ASCII escaped.</summary>
public static class Json
{
    /// <summary>
    /// The Z is a literal and converts nothing, so a value has to be in UTC before it is written.
    /// Shapes tests incoming dates against this same format.
    /// </summary>
    public const string DateFormat = "yyyy-MM-dd'T'HH:mm:ss.fff'Z'";

    public static JsonSerializerOptions Options { get; } = new()
    {
        Converters = { new JsonStringEnumConverter(allowIntegerValues: false), new WireDate() },
    };

    /// <summary>One message as one line, the envelope first.</summary>
    public static string Line(string type, string group, string? id, object? payload)
    {
        object envelope = id is null ? new { Type = type, GroupType = group } : new { Id = id, Type = type, GroupType = group };
        var members = payload is null ? "" : Members(payload);
        // The comma depends on the payload having members: PING without Id or payload becomes
        // {"Type":"PING","GroupType":"Request"}.
        return $"{{{Members(envelope)}{(members.Length == 0 ? "" : ",")}{members}}}";
    }

    private static string Members(object record) => JsonSerializer.Serialize(record, Options)[1..^1];

    private sealed class WireDate : JsonConverter<DateTime>
    {
        public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.GetDateTime();

        public override void Write(Utf8JsonWriter writer, DateTime value, JsonSerializerOptions options) =>
            writer.WriteStringValue(value.ToString(DateFormat, CultureInfo.InvariantCulture));
    }
}
