/*
 * Wires the REST clients to the application's main thread, log and caches. The constructor adds
 * one dispatcher to the host, and whatever is built afterwards calls back through it. Cloud
 * clients each get a service of their own, while download clients share the builder's.
 */
using System;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.GlobalServer;

/// <summary>Builds cloud clients that log and call back as the application does.</summary>
public sealed class RestClientBuilder
{
    public const int kDefoultRequestTimeOut = 7;
    public const int kDefoultDownloadRequestTimeOut = 7;

    /// <summary>
    /// Serves the download clients directly, and lends its dispatcher to the services made in
    /// BuildClient.
    /// </summary>
    private readonly RestClientService _restClientService;

    public RestClientBuilder(SceneObject host) =>
        _restClientService = new RestClientService(host.AddChildComponent<TrvMainThreadDispatcher>());

    public GlobalServerClient BuildClient(string endpoint)
    {
        Logger.Log(GlobalServerLogChannel.GlobalServer, $"Recreacting client with global server endpoint: {endpoint}");
        // The full name is needed because this namespace has a GlobalServerConfig of its own,
        // which stores the address.
        var config = new Zorvex.Network.Cloud.Domain.GlobalServerConfig(endpoint, kDefoultRequestTimeOut);
        // A new service means a new cache and new registers, so clearing this client's cache
        // leaves the download client's alone. Only the dispatcher is shared.
        return new GlobalServerClient(config, new RestClientService(_restClientService.Dispatcher));
    }

    public TransferFileClient BuildDownloadFileClient() => new(_restClientService, kDefoultDownloadRequestTimeOut);

    /// <summary>The application's main thread and log, with a cache of its own.</summary>
    public sealed class RestClientService(TrvMainThreadDispatcher dispatcher) : IRestClientService
    {
        public TrvMainThreadDispatcher Dispatcher { get; set; } = dispatcher;
        public IRestClientLogger Logger { get; set; } = new RestClientLogger();
        public ICacheService Cache { get; set; } = new WebCache();
        public ICacheRegister CacheRegister { get; set; } = new CacheRegister();
        public ITimeoutRegister TimeoutRegister { get; set; } = new TimeoutRegister();

        public void RunOnMainThread(Action action) => Dispatcher.Enqueue(action);
    }

    public sealed class RestClientLogger : IRestClientLogger
    {
        public void Log(string message) => Logger.Log(GlobalServerLogChannel.GlobalServer, message);

        /// <summary>
        /// The explanation is passed as an argument and not as the format, so that braces in it are
        /// not taken for placeholders.
        /// </summary>
        public void LogException(Exception exception) =>
            Logger.LogException(GlobalServerLogChannel.GlobalServer, exception, "'{0}'", WebFailure.Explain(exception));
    }
}
