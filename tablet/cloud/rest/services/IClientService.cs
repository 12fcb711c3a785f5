using System;

namespace Zorvex.Network.RestClient;

public interface IRestClientLogger
{
    void Log(string message);
    void LogException(Exception exception);
}

/// <summary>What the clients need of the application they run in.</summary>
public interface IClientService
{
    IRestClientLogger Logger { get; }

    /// <summary>Runs the action on the main thread, later. May be called from any thread.</summary>
    void RunOnMainThread(Action action);
}

public interface IRestClientService : IClientService
{
    ICacheService Cache { get; }
    ICacheRegister CacheRegister { get; }
    ITimeoutRegister TimeoutRegister { get; }
}
