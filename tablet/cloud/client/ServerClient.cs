using System;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

public interface IServerClient
{
    event Action<WebCallSucceedEvent> WebCallSucceed;
    event Action<WebCallFaultedEvent> WebCallFaulted;
}

/// <summary>Ties a client to the one that sends its requests, and passes that one's events on.</summary>
public abstract class ServerClient(IWebRestClient restClient) : IServerClient
{
    public virtual event Action<WebCallSucceedEvent> WebCallSucceed
    {
        add => RestClient.WebCallSucceed += value;
        remove => RestClient.WebCallSucceed -= value;
    }

    public virtual event Action<WebCallFaultedEvent> WebCallFaulted
    {
        add => RestClient.WebCallFaulted += value;
        remove => RestClient.WebCallFaulted -= value;
    }

    public virtual IWebRestClient RestClient { get; } = restClient;
}
