/*
 * Passes bodies to a JsonMapper, by default one shared by the serializers made without their own,
 * and names the matching content type.
 */
using Trevano.Data.Serialization;

namespace Zorvex.Network.RestClient;

/// <summary>Writes request bodies.</summary>
public sealed class JsonBodySerializer(JsonMapper mapper)
{
    private static readonly JsonMapper Default = new(JsonDialect.Cloud);

    public JsonBodySerializer() : this(Default) { }

    public string ContentType => "application/json";

    public string Serialize(object? body) => mapper.Write(body);
}
