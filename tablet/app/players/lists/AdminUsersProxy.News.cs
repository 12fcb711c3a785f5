using System;
using System.Linq;
using Engine;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

public abstract partial class AdminUsersProxy
{
    private readonly Lifetime _news = new();
    private readonly IPlayersPoolEndpoint _pool = CorranGateway.Instance.PlayersPool;
    private readonly IArenaEndpoint _arena = CorranGateway.Instance.Arena;
    private readonly IGamesEndpoint _games = CorranGateway.Instance.Games;
    private readonly IArmoriesService _armories = AppController.Instance.Admin.ArmoriesService;
    private readonly IUpsellPackageService _packages = AppController.Instance.Admin.UpsellPackageService;

    /// <summary>The arena has put a player on a deck or into the game, and his row shows nothing but what it told.</summary>
    public Signal<PlayerProxyWithUpsells> PlayerArrived { get; } = new();

    /// <summary>The arena has taken a player out of the game and named no other place for him yet. His row is gone.</summary>
    public Signal<int> PlayerLeftGame { get; } = new();

    /// <summary>The rows stay as they are.</summary>
    public void Dispose() => _news.End();

    private void FollowArena()
    {
        _news.Listen(_pool.PlayerAddedToPool, OnPlayerAddedToPool);
        _news.Listen(_pool.PlayerRemovedFromPool, OnPlayerRemovedFromPool);
        _news.Listen(_pool.GunAssignmentChanged, OnGunAssignmentChanged);
        _news.Listen(_arena.UpsellPackageAssigned, OnUpsellPackageAssigned);
        _news.Listen(_arena.UpsellPackageDeassigned, OnUpsellPackageDeassigned);
        _news.Listen(_packages.HolderReloaded, OnHolderReloaded);
        _news.Listen(_games.GameNotificationReceived, OnGameNotification);
        _news.Listen(_armories.GunConnectionChanged, OnGunConnectionChanged);
        _news.Listen(_armories.Reloaded, SetChangedAndCommit);
        _news.Listen(_armories.ArmoryAdded, SetChangedAndCommit);
        _news.Listen(_armories.ArmoryRemoved, SetChangedAndCommit);
        _news.Listen(_armories.ItemsAddedToArmory, SetChangedAndCommit);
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

    private void OnHolderReloaded(int playerId) =>
        Change(playerId, player => player.UpdateUpsellPackage(_packages.GetAssignedPackageId(playerId)));

    private void OnGunConnectionChanged(IGunInfo gun) =>
        Values.FirstOrDefault(player => player.AssignedGunIdForPlayerInPool == gun.Id)?.SetChangedAndCommit();

    private void OnGameNotification(GameNotification notification)
    {
        if (notification.GameId != GameId) return;
        switch (notification)
        {
            case PlayerAddedToGameNotification news:
                AddPlayerToGame(news.Player, news.NewTeamId);
                break;
            case PlayerRemovedFromGameNotification news:
                RemovePlayerFromGame(news.PlayerId);
                break;
            case GameDeviceStateChangedNotification news:
                ChangeGun(news.DeviceId, news.NewState);
                break;
            case PlayerTeamChangedNotification news:
                Change(news.PlayerId, player => MoveToTeam(player, news.NewTeamId));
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

    private void MoveToTeam(PlayerProxy player, string teamId)
    {
        player.TeamId = teamId;
        foreach (var team in Teams) ProcessAvailableTeam(team.Id);
    }

    private void AddPlayerToGame(JoinedPlayerDto player, string teamId)
    {
        if (Find(player.Profile.Id) is { } row) row.Update(player, teamId);
        else row = new PlayerProxyWithUpsells(player, teamId);
        AddWithPackage(row).UpdateDeck(null);
        ProcessAvailableTeam(teamId);
        PlayerArrived.Raise(row);
        row.SetChangedAndCommit();
        FireDataUpdated();
    }

    private void RemovePlayerFromGame(int playerId)
    {
        // the news of his deck may have come first
        if (Find(playerId) is not { Location: PlayerProxy.PlayerLocation.InPool })
        {
            _playersMap.Remove(playerId);
            PlayerLeftGame.Raise(playerId);
        }

        foreach (var team in Teams) ProcessAvailableTeam(team.Id);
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
