using System;
using System.Linq;
using System.Text.Json;
using Trevano.Data.Serialization;
using Zorvex.Network.RestClient.Utils;

namespace Zorvex.CorranCustomer;

/// <summary>Reads the tasks that are known here; the network adds new ones now and then.</summary>
public sealed class PageTasksReader : JsonValueReader
{
    public override bool CanConvert(Type type) => type == typeof(PagePermissionType[]);

    public override object Read(JsonElement json, Type type, JsonMapper mapper) =>
        (json.ValueKind == JsonValueKind.Array ? json.EnumerateArray() : default)
            .Select(task => EnumUtils.ParseSafe<PagePermissionType>(task.ToString()))
            .OfType<PagePermissionType>()
            .ToArray();
}
