/*
 * Holds the current endpoint for each subject of the arena server, so that callers need not know
 * whether a live or a simulated one answers. Init installs the live set, and CreateStubEndpoints
 * can later put simulated ones in the same properties. Signals belong to the endpoint objects, so
 * handlers subscribed before such a change stay with the earlier object.
 */
using Trevano;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.CorranCustomer.Gateway.Simulated;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>The application's one door to the arena server.</summary>
public sealed class CorranGateway : Singleton<CorranGateway>
{
    /// <summary>
    /// Null until Init has run, despite the non-nullable type; the same holds for the other
    /// endpoints.
    /// </summary>
    public IArenaEndpoint Arena { get; set; } = null!;
    public IAccountsEndpoint Accounts { get; set; } = null!;
    public IGamesEndpoint Games { get; set; } = null!;
    public IPlayersPoolEndpoint PlayersPool { get; set; } = null!;
    public IUBoxDisplayEndpoint UBoxDisplay { get; set; } = null!;

    /// <summary>Does no more than to bring the gateway and its endpoints into being early.</summary>
    public void Activate() => Logger.Log(AppLogChannel.Corran, "Corran Gateway activated");

    /// <summary>
    /// Assigns all five properties, as the stub counterpart does. A new endpoint must be added to
    /// both methods, or the two sets would be mixed after a change.
    /// </summary>
    public void CreateLiveEndpoints()
    {
        Arena = Host.AddChildComponent<LiveArenaEndpoint>();
        Games = Host.AddChildComponent<LiveGamesEndpoint>();
        PlayersPool = Host.AddChildComponent<LivePlayersPoolEndpoint>();
        Accounts = Host.AddChildComponent<LiveAccountsEndpoint>();
        UBoxDisplay = Host.AddChildComponent<LiveUBoxDisplayEndpoint>();
    }

    /// <summary>Replaces the arena server by a simulation.</summary>
    public void CreateStubEndpoints()
    {
        Arena = Host.AddChildComponent<StubArenaEndpoint>();
        Games = Host.AddChildComponent<StubGamesEndpoint>();
        PlayersPool = Host.AddChildComponent<StubPlayersPoolEndpoint>();
        Accounts = Host.AddChildComponent<StubAccountsEndpoint>();
        UBoxDisplay = Host.AddChildComponent<StubUBoxDisplayEndpoint>();
    }

    protected override void Init()
    {
        // The endpoints are made here rather than in OnStart, which only names the object.
        base.Init();
        CreateLiveEndpoints();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Host.Name = nameof(CorranGateway);
    }
}
