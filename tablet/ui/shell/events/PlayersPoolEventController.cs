using System;
using Trevano;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Tells a screen who comes into the pool, who leaves it, and whose gun changes.</summary>
public sealed class PlayersPoolEventController : TrvComponent
{
    /// <summary>With the player and his deck.</summary>
    public event Action<int, int>? PlayerAddedToPool;
    public event Action<int>? PlayerRemovedFromPool;
    public event Action<int>? GunAssignmentChanged;

    private static IPlayersPoolEndpoint Pool => CorranGateway.Instance.PlayersPool;

    protected override void OnStart()
    {
        base.OnStart();
        Pool.PlayerAddedToPool += OnPlayerAdded;
        Pool.PlayerRemovedFromPool += OnPlayerRemoved;
        Pool.GunAssignmentChanged += OnGunAssignmentChanged;
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        Pool.PlayerAddedToPool -= OnPlayerAdded;
        Pool.PlayerRemovedFromPool -= OnPlayerRemoved;
        Pool.GunAssignmentChanged -= OnGunAssignmentChanged;
    }

    private void OnPlayerAdded(PlayerAddedToPoolNotification news) => PlayerAddedToPool.SafeInvoke(news.Player.Profile.Id, news.DeckId);

    private void OnPlayerRemoved(PlayerRemovedFromPoolNotification news) => PlayerRemovedFromPool.SafeInvoke(news.PlayerId);

    private void OnGunAssignmentChanged(GunAssignmentChangedInPoolNotification news) => GunAssignmentChanged.SafeInvoke(news.Player.Profile.Id);
}
