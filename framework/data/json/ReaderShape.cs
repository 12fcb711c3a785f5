using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>Values that a reader of their own reads.</summary>
internal sealed class ReaderShape<T>(JsonShape<T> written, JsonValueReader reader) : JsonShape<T>
{
    public override bool IsText => written.IsText;

    public override void Write(JsonText text, T value) => written.Write(text, value);

    public override T Read(JsonReading reading, JsonElement json) => json.ValueKind == JsonValueKind.Null
        ? default!
        : reader.Read(json, typeof(T), reading.Mapper) is { } value ? (T)value : default!;

    public override string ToKey(T value) => written.ToKey(value);

    public override T FromKey(string key) => written.FromKey(key);

    public override void Fill(JsonReading reading, object target, JsonElement json, bool skipNulls) =>
        written.Fill(reading, target, json, skipNulls);
}
