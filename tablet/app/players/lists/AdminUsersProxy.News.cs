using System;
using System.Collections.Generic;
using System.Linq;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

public abstract partial class AdminUsersProxy
{
    private readonly IPlayersPoolEndpoint _pool = CorranGateway.Instance.PlayersPool;
    private readonly IArenaEndpoint _arena = CorranGateway.Instance.Arena;
    private readonly IGamesEndpoint _games = CorranGateway.Instance.Games;
    private readonly IArmoriesService _armories = AppController.Instance.Admin.ArmoriesService;

    /// <summary>The rows stay as they are.</summary>
    public void Dispose()
    {
        _pool.PlayerAddedToPool.Remove(OnPlayerAddedToPool);
        _pool.PlayerRemovedFromPool.Remove(OnPlayerRemovedFromPool);
        _pool.GunAssignmentChanged.Remove(OnGunAssignmentChanged);
        _arena.UpsellPackageAssigned.Remove(OnUpsellPackageAssigned);
        _arena.UpsellPackageDeassigned.Remove(OnUpsellPackageDeassigned);
        _games.GameNotificationReceived.Remove(OnGameNotification);
        _armories.GunConnectionChanged.Remove(OnGunConnectionChanged);
        _armories.Reloaded.Remove(SetChangedAndCommit);
        _armories.ArmoryAdded.Remove(OnArmoryChanged);
        _armories.ArmoryRemoved.Remove(OnArmoryChanged);
        _armories.ItemsAddedToArmory.Remove(OnItemsAddedToArmory);
    }

    private void FollowArena()
    {
        _pool.PlayerAddedToPool.Add(OnPlayerAddedToPool);
        _pool.PlayerRemovedFromPool.Add(OnPlayerRemovedFromPool);
        _pool.GunAssignmentChanged.Add(OnGunAssignmentChanged);
        _arena.UpsellPackageAssigned.Add(OnUpsellPackageAssigned);
        _arena.UpsellPackageDeassigned.Add(OnUpsellPackageDeassigned);
        _games.GameNotificationReceived.Add(OnGameNotification);
        _armories.GunConnectionChanged.Add(OnGunConnectionChanged);
        _armories.Reloaded.Add(SetChangedAndCommit);
        _armories.ArmoryAdded.Add(OnArmoryChanged);
        _armories.ArmoryRemoved.Add(OnArmoryChanged);
        _armories.ItemsAddedToArmory.Add(OnItemsAddedToArmory);
    }

    private void OnPlayerAddedToPool(PlayerAddedToPoolNotification news) => AddPlayerToPool(news.Player, news.DeckId);

    private void OnPlayerRemovedFromPool(PlayerRemovedFromPoolNotification news) => RemovePlayerFromPool(news.PlayerId);

    private void OnGunAssignmentChanged(GunAssignmentChangedInPoolNotification news)
    {
        if (Find(news.Player.Profile.Id) is not { } player) return;
        player.AssignedGunIdForPlayerInPool = news.Player.AssignedGunId;
        SetChangedAndCommit();
    }

    private void OnUpsellPackageAssigned(int playerId, int packageId) =>
        Change(playerId, player => player.UpdateUpsellPackage(packageId));

    private void OnUpsellPackageDeassigned(int playerId) => Change(playerId, player => player.UpdateUpsellPackage(null));

    private void OnGunConnectionChanged(IGunInfo gun) =>
        Values.FirstOrDefault(player => player.AssignedGunIdForPlayerInPool == gun.Id)?.SetChangedAndCommit();

    private void OnArmoryChanged(IArmoryInfo armory) => SetChangedAndCommit();

    private void OnItemsAddedToArmory(IArmoryInfo armory, List<IGunInfo> guns) => SetChangedAndCommit();

    /// <summary>Who leaves the game stays in the list: the operator still sees how he did.</summary>
    private void OnGameNotification(GameNotification notification)
    {
        if (notification.GameId != GameId) return;
        switch (notification)
        {
            case PlayerAddedToGameNotification news:
                AddPlayerToGame(news.Player, news.NewTeamId);
                break;
            case PlayerRemovedFromGameNotification:
                FireDataUpdated();
                break;
            case GameDeviceStateChangedNotification news:
                ChangeGun(news.DeviceId, news.NewState);
                break;
            case PlayerTeamChangedNotification news:
                Change(news.PlayerId, player => player.TeamId = news.NewTeamId);
                break;
            case GunDetachedFromPlayerNotification news:
                Change(news.PlayerId, player => player.Gun = null);
                break;
            case GunAttachedToPlayerNotification news:
                Change(news.PlayerId, player => player.Gun = news.Gun);
                break;
            case PlayerStateChangedNotification news:
                Change(news.PlayerId, player =>
                    (player.PlayerInGameState, player.PlayerPreviousInGameState) = (news.NewState, news.PreviousState));
                break;
            case PlayerChangedNotification news:
                Change(news.Player.Profile.Id, player => player.Update(news.Player, player.TeamId));
                break;
        }
    }

    private void Change(int playerId, Action<PlayerProxyWithUpsells> change)
    {
        if (Find(playerId) is not { } player) return;
        change(player);
        player.SetChangedAndCommit();
        FireDataUpdated();
    }

    private void AddPlayerToGame(JoinedPlayerDto player, string teamId)
    {
        if (Find(player.Profile.Id) is { } row) row.Update(player, teamId);
        else row = new PlayerProxyWithUpsells(player, teamId);
        AddWithPackage(row).UpdateDeck(null);
        ProcessAvailableTeam(teamId);
        row.SetChangedAndCommit();
        FireDataUpdated();
    }

    private void ChangeGun(int gunId, DeviceStateDto state)
    {
        var holders = Values.Where(player => player.Gun?.Id == gunId).ToList();
        foreach (var player in holders)
        {
            player.Gun!.State = state;
            player.SetChangedAndCommit();
        }

        if (holders.Count > 0) FireDataUpdated();
    }
}
