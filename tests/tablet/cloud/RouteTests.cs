/*
 * Finds the public methods of the cloud clients by reflection, invokes them with sample arguments
 * and turns each recorded request into a line of text. The lines must equal those of routes.txt,
 * in the same order. Record repeats a call for each status in Statuses to learn which ones pass as
 * success, and IsSuccess works the bench's queue until the REST client raises an event for the end
 * of the call. The constructor fills the static settings with a secret for each client id, and
 * Dispose resets static state.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Microsoft.Extensions.Configuration;
using Trevano.Core;
using Vorbelkantis;
using Xunit;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Tablet.Tests.Cloud;

/// <summary>Calls every endpoint method once and compares what was sent with the table in "routes.txt".</summary>
public sealed class RouteTests : IDisposable
{
    private static readonly int[] Statuses = [200, 201, 204, 304];

    private readonly CloudBench _bench = new();
    private readonly WebRestClient _rest;
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public RouteTests()
    {
        _rest = _bench.Client("https://cloud");
        string[] clients = ["corranterminalbyuserclient", "corranterminalclient", "velkanclient", "velkanserverclient", "corranappclient"];
        DeploymentSettings.Current = new DeploymentSettings(new ConfigurationBuilder()
            .AddInMemoryCollection(
                clients.Select(id => KeyValuePair.Create<string, string?>($"ClientSecrets:{id}", $"secret-of-{id}"))).Build());
    }

    public void Dispose()
    {
        Statics.Reset();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Every_method_sends_its_request()
    {
        var file = Path.Combine(_folder, "file.png");
        File.WriteAllText(file, "bytes");
        var shared = new GlobalServerClient(_rest);
        object[] clients =
        [
            new VelkanClient(shared), new CorranTerminalClient(shared), new BusinessOwnerClient(shared), new AdminClient(shared),
            new CorranIssueReportClient(shared),
        ];

        // DeclaredOnly leaves out inherited methods, and IsSpecialName leaves out property
        // accessors. The query is lazy, so the calls happen only while the assertion below walks
        // through it.
        var sent = clients.SelectMany(client => client.GetType()
            .GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(method => !method.IsSpecialName)
            .Select(method => $"{client.GetType().Name}.{method.Name} {Record(client, method, new Sample(file))}"));

        Assert.Equal(File.ReadAllLines(TableFile()), sent);
    }

    /// <summary>The statuses that count as success, the request's first line, and its body on one line.</summary>
    private string Record(object client, MethodInfo method, Sample sample)
    {
        object?[] arguments = [.. method.GetParameters().Select(parameter => sample.Of(parameter.ParameterType, parameter.Name!))];
        // ToList makes the calls happen here. Without it, the last request would be read below
        // before this method had sent any.
        var successes = Statuses.Where(status =>
        {
            _bench.Answer = _ => (status, "");
            return IsSuccess(() => method.Invoke(client, arguments));
        }).ToList();

        var request = _bench.Requests[^1];
        // The boundary of a multipart body is different on each run, so its 36 characters are cut
        // out. Line breaks and the blanks around them then shrink to one space, which keeps the
        // body on a single table line.
        var body = Regex.Replace(Regex.Replace(request.Body, "--[-0-9a-f]{36}", "--"), @"\s*\n\s*", " ");
        return sample.Explain($"{string.Join(',', successes)} {request.Line.Replace("https://cloud", "")} {body}").TrimEnd();
    }

    /// <summary>
    /// Only a fault with the status ServiceFault counts as a failure; any other end passes, even
    /// another fault. The handlers are attached before the call, so its end cannot be missed, and
    /// removed afterwards, so they do not pile up on the shared client.
    /// </summary>
    private bool IsSuccess(Func<object?> call)
    {
        WebCallEvent? end = null;
        _rest.WebCallSucceed += OnEnd;
        _rest.WebCallFaulted += OnEnd;
        call();
        _bench.RunUntil(() => end is not null);
        _rest.WebCallSucceed -= OnEnd;
        _rest.WebCallFaulted -= OnEnd;

        // an empty body is no number, but the status was right
        return end is not WebCallFaultedEvent { Error.Status: WebServerErrorStatus.ServiceFault };

        void OnEnd(WebCallEvent ended) => end = ended;
    }

    /// <summary>
    /// The compiler fills in the path of this source file when the argument is left out, so the
    /// table is read from the source folder and not from the build output.
    /// </summary>
    private static string TableFile([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "routes.txt");
}
