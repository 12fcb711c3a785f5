using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>A value or null.</summary>
internal sealed class NullableShape<T>(JsonMapper mapper) : JsonShape<T?> where T : struct
{
    private JsonShape<T>? _shape;

    private JsonShape<T> Shape => _shape ??= mapper.Shape<T>();

    public override void Write(JsonText text, T? value)
    {
        if (value is { } present)
            Shape.Write(text, present);
        else
            text.Plain("null");
    }

    public override T? Read(JsonReading reading, JsonElement json) =>
        json.ValueKind == JsonValueKind.Null ? null : Shape.Read(reading, json);
}
