using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// The players of the running game and of the pool, with everything the operator has changed since they were loaded. A dirty change
/// is the operator's and waits to be sent; any other is the arena's own, which is newer than what was planned and drops it.
/// </summary>
public sealed partial class GameUsersModel : DomainObject, IEquipmentModel
{
    private readonly ActiveGameInfo _game;

    public GameUsersModel(int arenaId, ActiveGameInfo game)
    {
        (_game, _gameState) = (game, game.State);
        UsersProxy = new GameSortedUsersProxy(arenaId, game);
        UsersProxy.ApplySort("", FilterType, OnDeckFilterType, AdminUsersSortType.Nickname);
        Equipment = new EquipmentPlan(Result.PlayersGunAssignment, Result.PlayersUpsellsAssignment, () => UsersProxy.Values);
        UsersProxy.PlayerArrived.Add(Equipment.Resume);
        UsersProxy.PlayerLeftGame.Add(playerId => RemovePlayerFromPool(playerId, isDirty: false));
    }

    public string GameId => _game.GameId;
    /// <summary>Follows the arena until it is disposed.</summary>
    public GameSortedUsersProxy UsersProxy { get; }
    public GameActiveResult Result { get; } = new();
    public EquipmentPlan Equipment { get; }
    /// <summary>There while the changes are on their way to the arena.</summary>
    public ProgressInfo? Progress { get; set; }
    public AdminUsersFilterType FilterType { get; set; } = AdminUsersFilterType.Deferred;
    /// <summary>Goes with the tab on show.</summary>
    public IGameActivePlayerManagerStrategy? Strategy { get; set; }
    public OnDeckUsersFilterType OnDeckFilterType { get; set; } = OnDeckUsersFilterType.OnDeck1;
    /// <summary>Guns that were taken from players here and are free for others.</summary>
    public List<int> UnassignedGunIds => Equipment.FreedGunIds;

    /// <summary>Puts a player into a team, or out of it when he is in it. A full team takes nobody.</summary>
    public void OnPlayerTeamChoosed(PlayerProxy player, AdminUsersTeam? team)
    {
        var teamId = team?.Id == player.TeamId ? null : team?.Id;
        player.PlayerTypeName = null;
        if (!string.IsNullOrEmpty(teamId) && UsersProxy.GetPlayersCountInTeam(teamId) >= team!.MaxPlayers) return;

        ChangePlayerTeam(player, teamId);
        UsersProxy.ProcessAvailableTeam(teamId);
        UsersProxy.SetChangedAndCommit();
        player.SetChanged();
    }

    public void ChangePlayerTeam(PlayerProxy playerProxy, string? team)
    {
        RememberPlace(playerProxy);
        // a player who was put on a deck here still has his team in the arena
        var arenaTeam = _game.FindPlayer(playerProxy.Id) is { HasLeft: false } player ? player.TeamId : null;
        ChangePlayerTeam(playerProxy.Id, team, playerProxy.TeamId ?? arenaTeam, isDirty: true);
        playerProxy.TeamId = team;
    }

    public void ChangePlayerTeam(int playerId, string? team, string? currentTeam, bool isDirty)
    {
        var oldTeam = Result.PlayersMovedToTeam.GetValueOrDefault(playerId)?.OldTeam ?? currentTeam ?? "";
        if (isDirty) Result.PlayersMovedToTeam[playerId] = new ChangeTeamProperties(oldTeam, team);
        else ForgetPlace(playerId);
        SetChanged();
    }

    /// <summary>Takes in a player who was in the arena only. Notifies the list's observers alone.</summary>
    public void AddPlayerFromArena(ArenaPlayerInfo playerInfo, int targetDeckId) =>
        AddFromArena(new PlayerProxyWithUpsells(playerInfo), targetDeckId);

    public void AddPlayerToPool(PlayerProxy playerProxy, int targetDeckId, bool isDirty)
    {
        RememberPlace(playerProxy);
        AddPlayerToPool(playerProxy.Id, targetDeckId, isDirty);
        UpdatePlayerInDeck(playerProxy, targetDeckId);
    }

    public void AddPlayerToPool(int playerId, int targetDeckId, bool isDirty)
    {
        // who is yet to be added stays an addition
        var decks = Result.PlayersAddedToPool.ContainsKey(playerId) ? Result.PlayersAddedToPool : Result.PlayersMovedInPool;
        ClearDataAboutPlayer(playerId);
        if (isDirty) decks[playerId] = targetDeckId;
        else ForgetPlace(playerId);
        SetChanged();
    }

    public void RemovePlayerFromPool(PlayerProxy playerProxy, bool isDirty)
    {
        RememberPlace(playerProxy);
        UsersProxy.RemovePlayerFromPool(playerProxy.Id);
        RemovePlayerFromPool(playerProxy.Id, isDirty);
    }

    /// <summary>All that was planned for the player goes with him; a team left behind would send him into the game.</summary>
    public void RemovePlayerFromPool(int playerId, bool isDirty)
    {
        if (isDirty)
        {
            var isKnownToArena = !Result.PlayersAddedToPool.ContainsKey(playerId);
            ClearDataAboutPlayer(playerId);
            Result.ClearEquipment(playerId);
            if (isKnownToArena && !Result.PlayersRemovedFromPool.Contains(playerId)) Result.PlayersRemovedFromPool.Add(playerId);
        }
        else
        {
            ForgetPlace(playerId);
            Equipment.SetAside(playerId);
        }
        SetChanged();
    }

    public void ChangeUpsellAssignment(PlayerProxyWithUpsells playerProxy, int? upsellpackageId)
    {
        playerProxy.UpdateUpsellPackage(upsellpackageId);
        playerProxy.SetChanged();
        ChangeUpsellAssignment(playerProxy.Id, upsellpackageId, isDirty: true);
    }

    public void ChangeUpsellAssignment(int playerId, int? upsellpackageId, bool isDirty)
    {
        if (isDirty) Result.PlayersUpsellsAssignment[playerId] = upsellpackageId;
        else Result.PlayersUpsellsAssignment.Remove(playerId);
        SetChanged();
    }

    public void ChangeGunAssignment(PlayerProxyWithUpsells playerProxy, int? gunId)
    {
        Equipment.ChangeGun(playerProxy, gunId);
        SetChanged();
    }

    /// <summary>The arena has changed the player's gun meanwhile, and his row shows that one.</summary>
    public void ForgetGunAssignment(int playerId)
    {
        Equipment.ForgetGun(playerId);
        SetChanged();
    }

    private PlayerProxyWithUpsells AddFromArena(PlayerProxyWithUpsells player, int deckId)
    {
        _placesInArena.TryAdd(player.Id, RosterPlace.Of(null));
        player.UpdateUpsellPackage(AppController.Instance.Admin.UpsellPackageService.GetAssignedPackageId(player.Id));
        Result.PlayersAddedToPool[player.Id] = deckId;
        UpdatePlayerInDeck(player, deckId);
        UsersProxy.AddPlayerToPool(player);
        return player;
    }

    private static void UpdatePlayerInDeck(PlayerProxy player, int deckId)
    {
        player.UpdateDeck(deckId);
        player.IsExtended = false;
        player.TeamId = null;
    }

    private void ForgetPlace(int playerId)
    {
        ClearDataAboutPlayer(playerId);
        Result.PlayersRemovedFromPool.Remove(playerId);
        _placesInArena.Remove(playerId);
    }

    private void ClearDataAboutPlayer(int playerId)
    {
        Result.PlayersAddedToPool.Remove(playerId);
        Result.PlayersMovedInPool.Remove(playerId);
        Result.PlayersMovedToTeam.Remove(playerId);
    }
}
