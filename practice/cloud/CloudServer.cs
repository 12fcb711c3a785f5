/*
 * Hosts the practice cloud on the loopback address. The constructor builds the web application,
 * creates the shared state and lets each group of routes map itself; Start then opens the port,
 * and disposal stops the server without waiting for requests in progress. Accounts, Tokens, Clock
 * and Troubles are single objects shared between the routes and whoever holds the server.
 */
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Text.Json.Serialization;
using System.Threading;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Extensions.DependencyInjection;

namespace Practice.Cloud;

/// <summary>A cloud with accounts, waivers and pictures that lives in memory.</summary>
public sealed class CloudServer : IPracticeServer
{
    public const int UsualPort = 27080;

    private readonly WebApplication _app;
    private readonly TerminalRoutes _terminal;
    private readonly FileRoutes _files;

    private CloudServer(int port, Settings settings)
    {
        // The empty builder brings no defaults, so routing and Kestrel have to be added by hand.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.Services.AddRouting();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Listen(IPAddress.Loopback, port));
        builder.Services.ConfigureHttpJsonOptions(json => json.SerializerOptions.Converters.Add(new JsonStringEnumConverter()));
        _app = builder.Build();

        // Tokens needs the clock, which exists by now because property initializers run before the
        // constructor's body.
        Tokens = new Tokens(Clock);
        _terminal = new TerminalRoutes(Accounts, Tokens);
        _files = new FileRoutes(settings);
        var signUp = new SignUpRoutes(Accounts, Tokens);

        new ControlRoutes(Troubles, Clock, _files, signUp).Map(_app);
        new TokenRoutes(Accounts, Tokens, settings).Map(_app);
        new PlayerRoutes(Accounts, Tokens).Map(_app);
        signUp.Map(_app);
        new PictureRoutes(Accounts).Map(_app);
        new SocialRoutes(Clock).Map(_app);
        _terminal.Map(_app);
        _files.Map(_app);
        // WebApplication runs its endpoints at the end of the pipeline, so Troubles.Meet comes
        // before the routes although it is added last. Paths under /practice go round it.
        _app.UseWhen(http => !http.Request.Path.StartsWithSegments("/practice"), app => app.Use(Troubles.Meet));
    }

    public PracticeClock Clock { get; } = new();
    public Troubles Troubles { get; } = new();
    public Accounts Accounts { get; } = new();
    public Tokens Tokens { get; }
    public IEnumerable<SignedWaiver> SignedWaivers => _terminal.Signed;

    /// <summary>
    /// Filled when Kestrel starts, which is how the real port becomes known after asking for port
    /// 0.
    /// </summary>
    public string Address => _app.Urls.First();
    public IReadOnlyList<string> Addresses => [$"cloud {Address}"];

    /// <summary>
    /// An explicit port 0 is kept, since the usual port steps in for a missing option alone.
    /// </summary>
    public static async Task<IPracticeServer> Start(ServerOptions options) =>
        await Start(
            options.Whole("port") ?? UsualPort, options.Text("settings") is { } file ? Settings.Read(file) : Settings.ReadNearest());

    /// <summary>Starts on a port of this machine; 0 takes a free one.</summary>
    public static async Task<CloudServer> Start(int port, Settings settings)
    {
        var server = new CloudServer(port, settings);
        await server._app.StartAsync();
        return server;
    }

    public async ValueTask DisposeAsync()
    {
        // callers that are kept waiting on purpose must not hold up the end
        await _app.StopAsync(new CancellationToken(canceled: true));
        await _app.DisposeAsync();
    }
}
