using System;
using System.Collections.Generic;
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

    /// <summary>The arena has named the team of a player who is in the game already.</summary>
    public Signal<PlayerProxyWithUpsells> PlayerMoved { get; } = new();

    /// <summary>The arena has taken a player from his place and named no other for him yet. His row is gone.</summary>
    public Signal<int> PlayerLeft { get; } = new();

    /// <summary>The arena has described a player anew who stays where he is.</summary>
    public Signal<PlayerProxyWithUpsells> PlayerDescribed { get; } = new();

    /// <summary>The arena has given a player another gun, or has taken his.</summary>
    public Signal<int> GunChanged { get; } = new();

    /// <summary>The arena has told which package a player has.</summary>
    public Signal<PlayerProxyWithUpsells> PackageChanged { get; } = new();

    /// <summary>The same, when it was asked: nobody has told of the change itself.</summary>
    public Signal<PlayerProxyWithUpsells> PackageReloaded { get; } = new();

    /// <summary>The arena has changed a package, which had the other id before.</summary>
    public Signal<UpsellPackage, int> PackageUpdated { get; } = new();

    /// <summary>The rows stay as they are.</summary>
    public void Dispose() => _news.End();

    /// <summary>Wraps a callback so that it does nothing once the list is disposed.</summary>
    public Action<T> Guard<T>(Action<T> callback) => _news.Guard(callback);

    private void FollowArena()
    {
        _news.Listen(_pool.PlayerAddedToPool, OnPlayerAddedToPool);
        _news.Listen(_pool.PlayerRemovedFromPool, OnPlayerRemovedFromPool);
        _news.Listen(_pool.GunAssignmentChanged, OnGunAssignmentChanged);
        _news.Listen(_arena.UpsellPackageAssigned, OnUpsellPackageAssigned);
        _news.Listen(_arena.UpsellPackageDeassigned, OnUpsellPackageDeassigned);
        _news.Listen(_packages.HolderReloaded, OnHolderReloaded);
        _news.Listen(_packages.UpsellPackageUpdated, PackageUpdated.Raise);
        _news.Listen(_games.GameNotificationReceived, OnGameNotification);
        _news.Listen(_armories.GunConnectionChanged, OnGunConnectionChanged);
        _news.Listen(_armories.Reloaded, SetChangedAndCommit);
        _news.Listen(_armories.ArmoryAdded, SetChangedAndCommit);
        _news.Listen(_armories.ArmoryRemoved, SetChangedAndCommit);
        _news.Listen(_armories.ItemsAddedToArmory, SetChangedAndCommit);
    }

    private void OnPlayerAddedToPool(PlayerAddedToPoolNotification news) => AddPlayerToPool(news.Player, news.DeckId);

    private void OnPlayerRemovedFromPool(PlayerRemovedFromPoolNotification news) =>
        Remove(news.PlayerId, PlayerProxy.PlayerLocation.InPool);

    private void OnGunAssignmentChanged(GunAssignmentChangedInPoolNotification news) =>
        ChangeGun(news.Player.Profile.Id, player => player.AssignedGunIdForPlayerInPool = news.Player.AssignedGunId);

    private void OnUpsellPackageAssigned(int playerId, int packageId) => ChangePackage(playerId, packageId, PackageChanged);

    private void OnUpsellPackageDeassigned(int playerId) => ChangePackage(playerId, null, PackageChanged);

    private void OnHolderReloaded(int playerId) =>
        ChangePackage(playerId, _packages.GetAssignedPackageId(playerId), PackageReloaded);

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
                Remove(news.PlayerId, PlayerProxy.PlayerLocation.InGame);
                break;
            case GameDeviceStateChangedNotification news:
                ChangeGunState(news.DeviceId, news.NewState);
                break;
            case PlayerTeamChangedNotification news:
                Change(news.PlayerId, player => MoveToTeam(player, news.NewTeamId));
                break;
            case GunDetachedFromPlayerNotification news:
                ChangeGun(news.PlayerId, player => player.Gun = null);
                break;
            case GunAttachedToPlayerNotification news:
                ChangeGun(news.PlayerId, player => player.Gun = news.Gun);
                break;
            case PlayerStateChangedNotification news:
                Change(news.PlayerId, player =>
                    (player.PlayerInGameState, player.PlayerPreviousInGameState) = (news.NewState, news.PreviousState));
                break;
            case PlayerChangedNotification news:
                Change(news.Player.Profile.Id, player =>
                {
                    player.Update(news.Player, player.TeamId);
                    player.UpdateUpsellPackage(_packages.GetAssignedPackageId(player.Id));
                    PlayerDescribed.Raise(player);
                });
                break;
        }
    }

    private void Change(int playerId, Action<PlayerProxyWithUpsells> change)
    {
        if (_playersMap.GetValueOrDefault(playerId) is not { } player) return;
        change(player);
        player.SetChangedAndCommit();
        FireDataUpdated();
    }

    private void ChangeGun(int playerId, Action<PlayerProxyWithUpsells> change) => Change(playerId, player =>
    {
        change(player);
        GunChanged.Raise(playerId);
    });

    private void ChangePackage(int playerId, int? packageId, Signal<PlayerProxyWithUpsells> news) => Change(playerId, player =>
    {
        player.UpdateUpsellPackage(packageId);
        news.Raise(player);
    });

    private void MoveToTeam(PlayerProxyWithUpsells player, string teamId)
    {
        player.TeamId = teamId;
        player.UpdateDeck(null);
        if (ShowIfListed(player)) PlayerMoved.Raise(player);
        else PlayerLeft.Raise(player.Id);
    }

    private void AddPlayerToGame(JoinedPlayerDto player, string teamId)
    {
        var row = _playersMap.GetValueOrDefault(player.Profile.Id);
        if (row is null) row = new PlayerProxyWithUpsells(player, teamId);
        else row.Update(player, teamId);
        Arrive(row, deckId: null);
    }

    private void Arrive(PlayerProxyWithUpsells player, int? deckId)
    {
        AddWithPackage(player).UpdateDeck(deckId);
        if (ShowIfListed(player)) PlayerArrived.Raise(player);
        else PlayerLeft.Raise(player.Id);
        player.SetChangedAndCommit();
        FireDataUpdated();
    }

    /// <summary>False for a player of a team that is not on the list: a running game's leaves out hidden teams.</summary>
    protected bool ShowIfListed(PlayerProxy player)
    {
        var isListed = IsInListedTeam(player);
        if (isListed) _hidden.Remove(player.Id);
        else _hidden.Add(player.Id);
        ProcessAvailableTeams();
        return isListed;
    }

    private bool IsInListedTeam(PlayerProxy player) =>
        player.TeamId is null || Array.Exists(Teams, team => team.Id == player.TeamId);

    private void Remove(int playerId, PlayerProxy.PlayerLocation from)
    {
        // the news of his next place may have come first
        if (_playersMap.TryGetValue(playerId, out var player) && player.Location != from) return;
        _playersMap.Remove(playerId);
        _hidden.Remove(playerId);
        ProcessAvailableTeams();
        PlayerLeft.Raise(playerId);
        FireDataUpdated();
    }

    private void ChangeGunState(int gunId, DeviceStateDto state)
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
