/*
 * Maps a method's name to its own time-out through one dictionary, which all three calls share.
 */
using System.Collections.Generic;

namespace Zorvex.Network.RestClient;

/// <summary>Gives single calls a time-out of their own, in seconds.</summary>
public interface ITimeoutRegister
{
    void Register(string methodName, float timeout);
    bool Remove(string methodName);
    bool TryGetTimeout(string methodName, out float timeout);
}

public sealed class TimeoutRegister : ITimeoutRegister
{
    private readonly Dictionary<string, float> _timeouts = [];

    /// <summary>
    /// The indexer overwrites, so registering a name again replaces its time-out instead of
    /// throwing.
    /// </summary>
    public void Register(string methodName, float timeout) => _timeouts[methodName] = timeout;

    public bool Remove(string methodName) => _timeouts.Remove(methodName);

    /// <summary>
    /// Returns false and sets the time-out to 0 for a name not registered, so test the result
    /// first.
    /// </summary>
    public bool TryGetTimeout(string methodName, out float timeout) => _timeouts.TryGetValue(methodName, out timeout);
}
