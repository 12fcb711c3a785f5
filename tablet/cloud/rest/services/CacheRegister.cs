/*
 * Keeps, in memory, one set of caching rules per method name; it stores no responses itself, only
 * what a caller needs to decide about them.
 */
using System.Collections.Generic;

namespace Zorvex.Network.RestClient;

/// <summary>
/// Several methods may name the same segment, each with a lifetime of its own.
/// </summary>
public sealed record CacheSegmentData(string SegmentName, int CacheLifeTime, bool OnlySuccessfulResponse);

/// <summary>Says which calls may be answered from the cache, and for how long.</summary>
public interface ICacheRegister
{
    void Register(string methodName, string segment, int lifeTime, bool onlySuccessfulResponse);
    CacheSegmentData? GetSegment(string methodName);
    bool Remove(string methodName);
}

public sealed class CacheRegister : ICacheRegister
{
    private readonly Dictionary<string, CacheSegmentData> _segments = [];

    /// <summary>
    /// Registering a name again replaces its earlier rules.
    /// </summary>
    public void Register(string methodName, string segment, int lifeTime, bool onlySuccessfulResponse) =>
        _segments[methodName] = new CacheSegmentData(segment, lifeTime, onlySuccessfulResponse);

    /// <summary>
    /// Null means that nothing is registered under this name; names are compared with their case.
    /// </summary>
    public CacheSegmentData? GetSegment(string methodName) => _segments.GetValueOrDefault(methodName);

    public bool Remove(string methodName) => _segments.Remove(methodName);
}
