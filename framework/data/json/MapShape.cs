using System;
using System.Collections.Generic;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>Dictionaries: JSON objects, or in settings arrays of pairs when the keys aren't texts.</summary>
internal sealed class MapShape<TMap, TKey, TValue>(JsonMapper mapper) : ObjectShape<TMap>(mapper)
    where TMap : IEnumerable<KeyValuePair<TKey, TValue>>
    where TKey : notnull
{
    private JsonShape<TKey>? _keys;
    private JsonShape<TValue>? _values;

    private JsonShape<TKey> Keys => _keys ??= Mapper.Shape<TKey>();

    private JsonShape<TValue> Values => _values ??= Mapper.Shape<TValue>();

    private bool IsArray => Mapper.Dialect.IsConfiguration && !Keys.IsText;

    protected override Type NaturalType { get; } = typeof(TMap).IsAssignableFrom(typeof(Dictionary<TKey, TValue>))
        ? typeof(Dictionary<TKey, TValue>)
        : typeof(TMap);

    protected override IEnumerable<Type> KnownSubtypes => [typeof(Dictionary<TKey, TValue>)];

    protected override void WriteContent(JsonText text, TMap value, string? label)
    {
        if (IsArray)
            WritePairs(text, value);
        else
            WriteMembers(text, value);
    }

    protected override TMap ReadContent(JsonReading reading, JsonElement json)
    {
        var map = (IDictionary<TKey, TValue>)Activator.CreateInstance(NaturalType, nonPublic: true)!;
        if (IsArray)
        {
            foreach (var pair in json.EnumerateArray())
                map.Add(Keys.Read(reading, pair.GetProperty("Key")), Values.Read(reading, pair.GetProperty("Value")));
        }
        else
        {
            foreach (var member in json.EnumerateObject())
                if (!reading.Skips(member.Value))
                    map[Keys.FromKey(member.Name)] = Values.Read(reading, member.Value);
        }

        return (TMap)map;
    }

    private void WriteMembers(JsonText text, TMap value)
    {
        text.BeginObject();
        foreach (var (key, item) in value)
        {
            text.Name(Keys.ToKey(key));
            Values.Write(text, item);
        }

        text.EndObject();
    }

    private void WritePairs(JsonText text, TMap value)
    {
        text.BeginArray();
        foreach (var (key, item) in value)
        {
            text.BeginObject();
            text.Name("Key");
            Keys.Write(text, key);
            text.Name("Value");
            Values.Write(text, item);
            text.EndObject();
        }

        text.EndArray();
    }
}
