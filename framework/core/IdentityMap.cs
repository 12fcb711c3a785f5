using System.Collections.Generic;

namespace Trevano.Core;

/// <summary>Keeps one object per key and merges later versions into it.</summary>
public abstract class IdentityMap<T>
{
    private readonly Dictionary<string, T> _items = [];

    protected abstract string MakeKey(T item);

    protected abstract void Merge(T currentItem, T updatedItem);

    /// <summary>Stores the item or merges it into the stored one; returns the stored one.</summary>
    public T Add(T item)
    {
        var key = MakeKey(item);
        if (_items.TryGetValue(key, out var current))
        {
            Merge(current, item);
            return current;
        }

        _items.Add(key, item);
        return item;
    }

    public T Get(string key)
    {
        if (!_items.ContainsKey(key))
            Logger.LogWarning(LogChannel.Core, $"Object with key {key} does not exists");
        return _items[key];
    }

    public bool Contains(string key) => _items.ContainsKey(key);
}
