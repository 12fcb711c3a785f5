/*
 * Holds objects under a segment and a key, each with the clock time at which it ends. Set makes a
 * segment on first use, Get looks in one segment only, and clearing drops whole segments.
 */
using System.Collections.Generic;
using Engine;

namespace Zorvex.Network.RestClient;

/// <summary>Keeps results in memory, in segments that can be dropped one by one.</summary>
public interface ICacheService
{
    T? Get<T>(string cacheKey, string segment) where T : class;
    void Set(string cacheKey, object item, int sec, string segment);
    bool Clear(string segment);
    void ClearAll();
}

public sealed class WebCache : ICacheService
{
    private readonly Dictionary<string, Dictionary<string, CahceData>> _segments = [];

    /// <summary>
    /// Gives null alike for an unknown segment or key, an entry past its time and an item of
    /// another type. An expired entry stays stored until Set replaces it or its segment is cleared.
    /// </summary>
    public T? Get<T>(string cacheKey, string segment) where T : class =>
        _segments.TryGetValue(segment, out var items) && items.TryGetValue(cacheKey, out var data) && data.EndLifeTime >= Clock.RealTime
            ? data.Item as T
            : null;

    public void Set(string cacheKey, object item, int sec, string segment)
    {
        if (!_segments.TryGetValue(segment, out var items))
            _segments[segment] = items = [];
        items[cacheKey] = new CahceData(item, Clock.RealTime + sec);
    }

    public bool Clear(string segment) => _segments.Remove(segment);

    public void ClearAll() => _segments.Clear();

    private sealed record CahceData(object Item, double EndLifeTime);
}
