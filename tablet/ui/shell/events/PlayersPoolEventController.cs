/*
 * Passes the arena's pool notifications on to a screen as plain ids, so its listeners need not
 * know the gateway's message types. OnStart ties one handler to each of three endpoint signals,
 * and each handler takes the id out of its message and raises the matching signal. Nothing is
 * stored or filtered, so news of every player reported by the endpoint gets through.
 */
using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Tells a screen who comes into the pool, who leaves it, and whose gun changes.</summary>
public sealed class PlayersPoolEventController : TrvComponent
{
    /// <summary>With the player and his deck.</summary>
    public Signal<int, int> PlayerAddedToPool { get; } = new();
    public Signal<int> PlayerRemovedFromPool { get; } = new();
    public Signal<int> GunAssignmentChanged { get; } = new();

    private static IPlayersPoolEndpoint Pool => CorranGateway.Instance.PlayersPool;

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Pool.PlayerAddedToPool, OnPlayerAdded);
        Listen(Pool.PlayerRemovedFromPool, OnPlayerRemoved);
        Listen(Pool.GunAssignmentChanged, OnGunAssignmentChanged);
    }

    private void OnPlayerAdded(PlayerAddedToPoolNotification news) => PlayerAddedToPool.Raise(news.Player.Profile.Id, news.DeckId);

    private void OnPlayerRemoved(PlayerRemovedFromPoolNotification news) => PlayerRemovedFromPool.Raise(news.PlayerId);

    /// <summary>
    /// Only the id goes on, so a listener that needs the new gun has to get it elsewhere.
    /// </summary>
    private void OnGunAssignmentChanged(GunAssignmentChangedInPoolNotification news) => GunAssignmentChanged.Raise(news.Player.Profile.Id);
}
