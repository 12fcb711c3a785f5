using System;
using System.Text.Json;
using Trevano.Data.Serialization;

namespace Zorvex.Network.RestClient;

/// <summary>Reads the code of a fault as text, whether the cloud sent its name or its number.</summary>
public sealed class FaultCodeConverter : JsonValueReader
{
    public override bool CanConvert(Type type) => type == typeof(string);

    public override object? Read(JsonElement json, Type type, JsonMapper mapper) =>
        json.ValueKind == JsonValueKind.Number ? json.GetRawText() : json.GetString();
}
