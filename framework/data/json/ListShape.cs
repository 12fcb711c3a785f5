using System;
using System.Collections.Generic;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>Lists, arrays, sets and queues.</summary>
internal sealed class ListShape<TList, T>(JsonMapper mapper) : ObjectShape<TList>(mapper)
    where TList : IEnumerable<T>
{
    private JsonShape<T>? _items;

    private JsonShape<T> Items => _items ??= Mapper.Shape<T>();

    protected override Type NaturalType { get; } =
        typeof(TList).IsAssignableFrom(typeof(List<T>)) ? typeof(List<T>)
        : typeof(TList).IsAssignableFrom(typeof(HashSet<T>)) ? typeof(HashSet<T>)
        : typeof(TList);

    protected override IEnumerable<Type> KnownSubtypes =>
        [typeof(List<T>), typeof(T[]), typeof(HashSet<T>), typeof(Queue<T>)];

    protected override void WriteContent(JsonText text, TList value, string? label)
    {
        text.BeginArray();
        foreach (var item in value)
            Items.Write(text, item);
        text.EndArray();
    }

    protected override TList ReadContent(JsonReading reading, JsonElement json)
    {
        var items = new List<T>(json.GetArrayLength());
        foreach (var item in json.EnumerateArray())
            if (!reading.Skips(item))
                items.Add(Items.Read(reading, item));

        if (items is TList list)
            return list;
        if (typeof(TList) == typeof(T[]))
            return (TList)(object)items.ToArray();
        return Collect(items);
    }

    private TList Collect(List<T> items)
    {
        if (!typeof(ICollection<T>).IsAssignableFrom(NaturalType))
            return (TList)Activator.CreateInstance(NaturalType, items)!;

        var collection = (ICollection<T>)Activator.CreateInstance(NaturalType, nonPublic: true)!;
        foreach (var item in items)
            collection.Add(item);
        return (TList)collection;
    }
}
