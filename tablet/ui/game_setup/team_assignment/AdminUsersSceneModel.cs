using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of the next game and of the pool, with everything the operator has changed since they were loaded.</summary>
public sealed class AdminUsersSceneModel : DomainObject, IEquipmentModel
{
    /// <summary>Takes in who leaves a team.</summary>
    public const int DefaultDeckId = 1;

    /// <summary>Of each player with a pending move, since his row shows the planned place.</summary>
    private readonly Dictionary<int, RosterPlace> _placesInArena = [];

    public AdminUsersSceneModel() => Equipment = PlanEquipment();

    /// <summary>Null until they are loaded.</summary>
    public AdminSortedUsersProxy? CurrentUsersProxy { get; private set; }
    public string GameId { get; set; } = "";

    /// <summary>There while the changes are on their way to the arena.</summary>
    public ProgressInfo? Progress { get; set; }
    public AdminUsersFilterType FilterType { get; set; }
    public OnDeckUsersFilterType OnDeckFilterType { get; set; } = OnDeckUsersFilterType.OnDeck1;
    public AdminUsersSceneResult Result { get; } = new();
    public EquipmentPlan Equipment { get; private set; }

    /// <summary>Null on the tabs that show more than one deck, or none.</summary>
    public OnDeckUsersFilterType? ShownDeck => FilterType == AdminUsersFilterType.OnDeck ? OnDeckFilterType : null;

    /// <summary>The operator has agreed to set the game up without the pending changes.</summary>
    public bool AreChangesGivenUp { get; set; }

    /// <summary>Guns that were taken from players here and are free for others.</summary>
    public List<int> UnassignedGunIds => Equipment.FreedGunIds;

    /// <summary>Packages count in this game.</summary>
    public bool EnableAllowUpsells { get; set; }

    /// <summary>
    /// Takes a freshly loaded list in place of the present one and makes the pending changes on it again. False when some had
    /// to go, because the arena has placed their players elsewhere meanwhile.
    /// </summary>
    public bool ReplacePlayers(AdminSortedUsersProxy players)
    {
        var moves = _placesInArena.Select(move => (Id: move.Key, From: move.Value, Plan: CurrentUsersProxy!.Find(move.Key))).ToList();
        var (packages, guns) = (Result.PlayersUpsellsAssignment.ToList(), Result.PlayersGunAssignment.ToList());
        CurrentUsersProxy?.Dispose();
        CurrentUsersProxy = players;
        players.PlayerArrived.Add(OnPlayerArrived);
        players.PlayerLeftGame.Add(ForgetPlayer);
        _placesInArena.Clear();
        Result.Clear();
        Equipment = PlanEquipment();

        var areAllKept = true;
        foreach (var (playerId, from, plan) in moves) areAllKept &= RepeatMove(playerId, from, plan);
        foreach (var (playerId, packageId) in packages) Repeat(playerId, player => ChangeUpsellAssignment(player, packageId));
        foreach (var (playerId, gunId) in guns) Repeat(playerId, player => ChangeGunAssignment(player, gunId));
        foreach (var team in players.Teams) players.ProcessAvailableTeam(team.Id);
        return areAllKept;

        void Repeat(int playerId, Action<PlayerProxyWithUpsells> change)
        {
            if (players.Find(playerId) is { } player) change(player);
            else areAllKept &= moves.Exists(move => move.Id == playerId && move.Plan is null);
        }
    }

    /// <summary>Puts a player into a team, or out of it when he is in it. A full team takes nobody.</summary>
    public void ChangePlayerTeam(PlayerProxy player, AdminUsersTeam team)
    {
        var players = CurrentUsersProxy!;
        var oldTeamId = player.TeamId;
        var newTeamId = team.Id == oldTeamId ? null : team.Id;
        player.PlayerTypeName = null;
        if (newTeamId is not null && players.GetPlayersCountInTeam(newTeamId) >= team.MaxPlayers) return;

        ChangePlayerTeam(player, newTeamId);
        players.ProcessAvailableTeam(oldTeamId);
        players.ProcessAvailableTeam(newTeamId);
        players.SetChangedAndCommit();
        player.SetChangedAndCommit();
    }

    /// <summary>Without a team the player goes to the pool.</summary>
    public void ChangePlayerTeam(PlayerProxy player, string? teamId)
    {
        if (string.IsNullOrEmpty(teamId)) MovePlayerFromGameToPool(player, DefaultDeckId);
        else
        {
            RememberPlace(player);
            ClearDataAboutPlayer(player.Id);
            Result.PlayersMovedToTeam[player.Id] = new ChangeTeamProperties(_placesInArena[player.Id].TeamId ?? "", teamId);
            player.UpdateDeck(null);
            player.TeamId = teamId;
        }
        SetChangedAndCommit();
    }

    /// <summary>Puts a player on a deck, from wherever he is.</summary>
    public void AddPlayerToPool(PlayerProxy player, int deckId)
    {
        if (string.IsNullOrEmpty(player.TeamId))
        {
            MoveInPool(player.Id, deckId);
            UpdatePlayerInDeck(player, deckId);
        }
        else MovePlayerFromGameToPool(player, deckId);
        SetChangedAndCommit();
    }

    /// <summary>Takes in a player who was in the arena only. Notifies no observer: such players come by the dozen.</summary>
    public void AddPlayerFromArena(ArenaPlayerInfo info, int deckId) => AddFromArena(new PlayerProxyWithUpsells(info), deckId);

    /// <summary>Deletes a player from where the arena has him, whatever was planned for him here.</summary>
    public void RemovePlayerFromPool(PlayerProxy player)
    {
        RememberPlace(player);
        ClearDataAboutPlayer(player.Id);
        Result.ClearEquipment(player.Id);
        var isInGame = _placesInArena[player.Id].TeamId is not null;
        (isInGame ? Result.PlayersRemovedFromGame : Result.PlayersRemovedFromPool).Add(player.Id);
        CurrentUsersProxy!.RemovePlayerFromPool(player.Id);
        CurrentUsersProxy.ProcessAvailableTeam(player.TeamId);
        SetChangedAndCommit();
    }

    public void ChangeUpsellAssignment(PlayerProxyWithUpsells player, int? packageId)
    {
        Result.PlayersUpsellsAssignment[player.Id] = packageId;
        player.UpdateUpsellPackage(packageId);
        player.SetChangedAndCommit();
        SetChangedAndCommit();
    }

    public void ChangeGunAssignment(PlayerProxyWithUpsells player, int? gunId)
    {
        Equipment.ChangeGun(player, gunId);
        SetChangedAndCommit();
    }

    /// <summary>The arena has placed the player meanwhile: that is newer than what was planned for him.</summary>
    public void ForgetPlace(int playerId)
    {
        _placesInArena.Remove(playerId);
        ClearDataAboutPlayer(playerId);
        SetChangedAndCommit();
    }

    /// <summary>The player has left his deck or his team meanwhile, and his row has gone.</summary>
    public void ForgetPlayer(int playerId)
    {
        Equipment.SetAside(playerId);
        ForgetPlace(playerId);
    }

    /// <summary>The arena has changed the player's gun meanwhile, and his row shows that one.</summary>
    public void ForgetGunAssignment(int playerId)
    {
        Equipment.ForgetGun(playerId);
        SetChangedAndCommit();
    }

    /// <summary>The arena has changed the player's package meanwhile.</summary>
    public void ForgetUpsellAssignment(int playerId)
    {
        Result.PlayersUpsellsAssignment.Remove(playerId);
        SetChangedAndCommit();
    }

    private EquipmentPlan PlanEquipment() =>
        new(Result.PlayersGunAssignment, Result.PlayersUpsellsAssignment, () => CurrentUsersProxy?.Values ?? []);

    private void OnPlayerArrived(PlayerProxyWithUpsells player) => Equipment.Resume(player);

    /// <param name="plan">His row in the list before; null when he was to be deleted.</param>
    private bool RepeatMove(int playerId, RosterPlace from, PlayerProxyWithUpsells? plan)
    {
        var player = CurrentUsersProxy!.Find(playerId);
        var target = RosterPlace.Of(plan);
        return RosterPlace.Of(player).RepeatMove(from, target, () =>
        {
            if (plan is null) RemovePlayerFromPool(player!);
            else
            {
                player ??= AddFromArena(new PlayerProxyWithUpsells(plan, null), target.DeckId ?? DefaultDeckId);
                if (target.DeckId is { } deckId) AddPlayerToPool(player, deckId);
                else ChangePlayerTeam(player, target.TeamId);
            }
        });
    }

    private PlayerProxyWithUpsells AddFromArena(PlayerProxyWithUpsells player, int deckId)
    {
        _placesInArena.TryAdd(player.Id, RosterPlace.Of(CurrentUsersProxy!.Find(player.Id)));
        player.UpdateUpsellPackage(AppController.Instance.Admin.UpsellPackageService.GetAssignedPackageId(player.Id));
        CurrentUsersProxy.AddPlayerToPool(player);
        MovePlayerFromGameToPool(player, deckId);
        return player;
    }

    private void MovePlayerFromGameToPool(PlayerProxy player, int deckId)
    {
        Result.PlayersAddedToPool[player.Id] = deckId;
        UpdatePlayerInDeck(player, deckId);
    }

    private void RememberPlace(PlayerProxy player) => _placesInArena.TryAdd(player.Id, RosterPlace.Of(player));

    private void UpdatePlayerInDeck(PlayerProxy player, int deckId)
    {
        RememberPlace(player);
        var oldTeamId = player.TeamId;
        player.UpdateDeck(deckId);
        player.IsExtended = false;
        player.TeamId = null;
        CurrentUsersProxy!.ProcessAvailableTeam(oldTeamId);
        player.SetChangedAndCommit();
    }

    /// <summary>Who is yet to be added stays an addition.</summary>
    private void MoveInPool(int playerId, int deckId)
    {
        Result.PlayersRemovedFromPool.Remove(playerId);
        Result.PlayersRemovedFromGame.Remove(playerId);
        Result.PlayersMovedToTeam.Remove(playerId);
        (Result.PlayersAddedToPool.ContainsKey(playerId) ? Result.PlayersAddedToPool : Result.PlayersMovedInPool)[playerId] = deckId;
    }

    private void ClearDataAboutPlayer(int playerId)
    {
        Result.PlayersAddedToPool.Remove(playerId);
        Result.PlayersMovedInPool.Remove(playerId);
        Result.PlayersMovedToTeam.Remove(playerId);
        Result.PlayersRemovedFromPool.Remove(playerId);
        Result.PlayersRemovedFromGame.Remove(playerId);
    }
}
