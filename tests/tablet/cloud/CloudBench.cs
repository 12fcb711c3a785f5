/*
 * Plays everything around the REST client in one object: HTTP handler, logger and main thread. A
 * client made by Client sends its requests to SendAsync, which records each one and replies with
 * what Answer returns. Actions given to RunOnMainThread are only queued, and they run on the
 * test's thread while Await or RunUntil is working. A WebRestClient that gets the bench without
 * Http uses real connections but still shares this log and queue.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Net;
using System.Net.Http;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Xunit;
using Zorvex.Network.RestClient;

namespace Tablet.Tests.Cloud;

/// <summary>Stands for the application around the cloud client: its log, its main thread and, if wanted, the cloud.</summary>
internal sealed class CloudBench : HttpMessageHandler, IRestClientService, IRestClientLogger
{
    /// <summary>
    /// Filled from whatever thread finishes a call and emptied by the test's thread, so it has to
    /// be a collection that can block and be shared.
    /// </summary>
    private readonly BlockingCollection<Action> _mainThread = [];

    public List<string> Records { get; } = [];
    public List<Exception> Exceptions { get; } = [];
    public List<SentRequest> Requests { get; } = [];

    /// <summary>Answers the requests that go through <see cref="Http"/>.</summary>
    public Func<SentRequest, (int Status, string Body)> Answer { get; set; } = _ => (200, "");

    public HttpMessageInvoker Http => new(this);
    public IRestClientLogger Logger => this;
    public ICacheService Cache { get; init; } = new WebCache();
    public ICacheRegister CacheRegister { get; } = new CacheRegister();
    public ITimeoutRegister TimeoutRegister { get; } = new TimeoutRegister();

    public WebRestClient Client(string address = "https://cloud.example.com") => new(address, this, Http);

    public void RunOnMainThread(Action action) => _mainThread.Add(action);

    /// <summary>Lets this thread be the main one until the call has ended.</summary>
    public TResult Await<TResult>(IWebAsyncCall<TResult> call)
    {
        // Only results delivered on the queue's thread end up here. Assert.Single fails if one
        // action delivered the result twice.
        var results = new List<TResult>();
        call.AddListener(results.Add);
        RunUntil(() => results.Count > 0);
        return Assert.Single(results);
    }

    /// <summary>Waits until something is handed to the main thread, and leaves it there.</summary>
    public void AwaitHandOver() => Assert.True(SpinWait.SpinUntil(() => _mainThread.Count > 0, TimeSpan.FromSeconds(20)));

    /// <summary>
    /// Runs queued actions one at a time and checks the condition before each, so actions left over
    /// when it becomes true stay queued. The 20 seconds limit each wait for an action, not the
    /// whole run.
    /// </summary>
    public void RunUntil(Func<bool> condition)
    {
        while (!condition())
        {
            Assert.True(_mainThread.TryTake(out var action, TimeSpan.FromSeconds(20)), "the call never ended");
            action();
        }
    }

    public void Log(string message) => Records.Add(message);

    public void LogException(Exception exception) => Exceptions.Add(exception);

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        // The body is read now, while the request is still alive. Request and content headers are
        // joined with plain line feeds, so tests can match a whole header line on any system.
        var sent = new SentRequest(
            $"{request.Method} {request.RequestUri!.AbsoluteUri}",
            $"{request.Headers}{request.Content?.Headers}".ReplaceLineEndings("\n"),
            request.Content is null ? "" : await request.Content.ReadAsStringAsync(cancellationToken));
        Requests.Add(sent);
        var (status, body) = Answer(sent);
        return new HttpResponseMessage(
            (HttpStatusCode)status)
        { RequestMessage = request, Content = new StringContent(body, Encoding.UTF8, "application/json") };
    }
}

internal sealed record SentRequest(string Line, string Headers, string Body);
