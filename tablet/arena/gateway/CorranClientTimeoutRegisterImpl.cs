using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>Seconds to wait for the responses that take longer than others, by the names of their requests.</summary>
public sealed class CorranClientTimeoutRegisterImpl : ITimeoutRegister
{
    private readonly Dictionary<string, float> _timeouts = [];

    public void Add(string requestType, float timeout) => _timeouts[requestType] = timeout;

    public bool Remove(string requestType) => _timeouts.Remove(requestType);

    public bool TryGetTimeout(string requestType, out float timeout) => _timeouts.TryGetValue(requestType, out timeout);
}
