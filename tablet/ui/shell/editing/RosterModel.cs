using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// The players that a screen has loaded, with all that the operator has changed since. Their rows show them as he wants them. What the
/// arena tells of a player is newer than what was planned for him, and replaces it. The model notifies of the operator's changes, and
/// the list of everything.
/// </summary>
public abstract class RosterModel<TChanges> : DomainObject, IEquipmentModel where TChanges : RosterChanges, new()
{
    private readonly AdminSortedUsersProxy _players;

    /// <summary>Had gone when he was to be changed. His pop-up asks for several things at once, and one warning is enough.</summary>
    private PlayerProxy? _lastMissed;

    /// <param name="players">Follows the arena until it is disposed.</param>
    protected RosterModel(AdminSortedUsersProxy players)
    {
        _players = players;
        Equipment = new EquipmentPlan(Result.PlayersGunAssignment, Result.PlayersUpsellsAssignment, () => players.Values);
        players.PlayerArrived.Add(OnPlayerArrived);
        players.PlayerMoved.Add(FollowPlace);
        players.PlayerLeft.Add(OnPlayerLeft);
        players.PlayerDescribed.Add(Equipment.Resume);
        players.GunChanged.Add(Equipment.ForgetGun);
        players.PackageChanged.Add(player => Equipment.FollowHolder(player));
        players.PackageReloaded.Add(player =>
        {
            // after an outage the list is loaded again, which tells of all that is lost
            if (!MissesNews && !Equipment.FollowHolder(player)) WarnOfLostChanges();
        });
        players.PackageUpdated.Add((package, oldId) => Equipment.FollowPackage(oldId, package.Id));
    }

    public TChanges Result { get; } = new();
    public EquipmentPlan Equipment { get; }

    /// <summary>There while the changes are on their way to the arena.</summary>
    public ProgressInfo? Progress { get; set; }

    /// <summary>The link was lost since the players were loaded.</summary>
    public bool MissesNews { get; set; }

    /// <summary>Guns that were taken from players here and are free for others.</summary>
    public List<int> UnassignedGunIds => Equipment.FreedGunIds;

    private static IUpsellPackageService Packages => AppController.Instance.Admin.UpsellPackageService;

    /// <summary>Takes in who leaves a team and was on no deck before; null leaves the choice to the arena.</summary>
    protected virtual int? DeckOfLeavers => null;

    /// <summary>
    /// Whether the list knows who plays by this record, in which team and with which gun. The arena may have told that nowhere else.
    /// </summary>
    public bool IsUpToDate(ActiveGameInfo game)
    {
        var told = game.Players.Where(static player => !player.HasLeft).Select(static player => (player.Id, player.TeamId, player.Gun?.Id));
        var known =
            from player in _players.Everybody
            let teamId = Result.FindPlaceInArena(player.Id, RosterPlace.Of(player))?.TeamId
            // the record leaves out hidden teams
            where teamId is not null && game.FindTeam(teamId) is not null
            select (player.Id, teamId, Equipment.FindGunInArena(player));
        return !MissesNews && told.ToHashSet().SetEquals(known);
    }

    /// <summary>For many players at once, or the lists would be sorted and shown anew for each.</summary>
    public void ChangeTogether(Action changes) => SetChangedOnce(() => _players.SetChangedOnce(changes));

    /// <summary>Puts a player into a team, or out of it when he is in it. A full team takes nobody.</summary>
    public void OnPlayerTeamChoosed(PlayerProxy player, AdminUsersTeam team)
    {
        // he is of his type in the team where the arena has him, and in no other
        var isBack = Result.FindPlaceInArena(player.Id, null)?.TeamId == team.Id;
        player.PlayerTypeName = isBack ? GameController.Instance.CurrentGame?.FindPlayer(player.Id)?.PlayerTypeName : null;
        if (player.TeamId == team.Id) ChangePlayerTeam(player, teamId: null);
        else if (_players.GetPlayersCountInTeam(team.Id) < team.MaxPlayers) ChangePlayerTeam(player, team.Id);
    }

    /// <summary>Without a team the player waits on his deck.</summary>
    public void ChangePlayerTeam(PlayerProxy player, string? teamId) => Change(player, row =>
    {
        var deckId = (Result.FindWantedPlace(row.Id) ?? RosterPlace.Of(row))?.DeckId;
        Move(row, new RosterPlace(teamId, teamId is null ? deckId ?? DeckOfLeavers : deckId));
    });

    /// <summary>Puts a player on a deck, from wherever he is.</summary>
    public void AddPlayerToPool(PlayerProxy player, int deckId) => Change(player, row => Move(row, new RosterPlace(null, deckId)));

    /// <summary>Takes in a player who was in the arena only, or takes back one who was deleted here.</summary>
    public void AddPlayerFromArena(ArenaPlayerInfo info, int deckId) =>
        Add(_players.FindHidden(info.Id) ?? new PlayerProxyWithUpsells(info), new RosterPlace(null, deckId));

    /// <summary>The same for all who were picked, but for those who have joined by themselves meanwhile.</summary>
    public void AddPlayersFromArena(List<ArenaPlayerInfo> picked, int deckId)
    {
        var placed = _players.PlacedPlayerIds.ToHashSet();
        ChangeTogether(() => picked.FindAll(player => !placed.Contains(player.Id)).ForEach(player => AddPlayerFromArena(player, deckId)));
    }

    /// <summary>Deletes a player from where the arena has him, whatever was planned for him here.</summary>
    public void RemovePlayerFromPool(PlayerProxy player) => Change(player, row =>
    {
        Result.Move(row.Id, RosterPlace.Of(row), null);
        Equipment.Withdraw(row);
        _players.RemovePlayerFromPool(row.Id);
    });

    public void ChangeUpsellAssignment(PlayerProxy player, int? packageId) =>
        Change(player, row => Equipment.ChangePackage(row, packageId));

    public void ChangeGunAssignment(PlayerProxy player, int? gunId) => Change(player, row =>
    {
        _players.KeepRow(row);
        Equipment.ChangeGun(row, gunId);
    });

    /// <summary>
    /// Makes the pending changes of the model before on this freshly loaded one. False when some had to go, because the arena has
    /// done something else with their players or guns meanwhile.
    /// </summary>
    public bool RepeatChanges(RosterModel<TChanges> earlier)
    {
        _players.GoOnFrom(earlier._players);
        var (areAllKept, placed) = (true, _players.PlacedPlayerIds.ToHashSet());
        foreach (var (playerId, arena, wanted) in earlier.Result.Moves)
        {
            var player = _players.Find(playerId);
            var present = RosterPlace.Of(player);
            if (present == wanted) continue;
            // who is in a team that the list leaves out has no place on it
            if (present != arena || (player is null && placed.Contains(playerId))) areAllKept = false;
            else if (wanted is not { } place) RemovePlayerFromPool(player!);
            else if (player is not null) Move(player, place);
            else Add(new PlayerProxyWithUpsells(earlier._players.Find(playerId)!, null), place);
        }
        areAllKept &= Equipment.Repeat(earlier.Equipment);
        // another tablet may have changed a chosen package unheard, which makes it another
        if (Result.PlayersUpsellsAssignment.Count > 0)
            Packages.GetUpsellPackages(_players.Guard<List<UpsellPackage>?>(WithdrawGonePackages));
        return areAllKept;
    }

    protected virtual void Show(PlayerProxy player, RosterPlace place)
    {
        player.TeamId = place.TeamId;
        player.UpdateDeck(place.DeckId);
        player.IsExtended = false;
        _players.KeepRow(player);
        player.SetChangedAndCommit();
        _players.ProcessAvailableTeams();
        _players.FireDataUpdated();
    }

    /// <summary>While the operator was looking at the player, he may have left or got a new row.</summary>
    private void Change(PlayerProxy player, Action<PlayerProxyWithUpsells> change)
    {
        if (_players.Find(player.Id) is not { } row)
        {
            if (player != _lastMissed) UIManager.ShowWarningDialog(PendingChanges.SomeChangesLost);
            _lastMissed = player;
            return;
        }
        change(row);
        SetChangedAndCommit();
    }

    private void Move(PlayerProxy player, RosterPlace place)
    {
        Result.Move(player.Id, RosterPlace.Of(player), place);
        Show(player, place);
    }

    private void Add(PlayerProxyWithUpsells player, RosterPlace place)
    {
        Result.Move(player.Id, null, place);
        player.UpdateUpsellPackage(Packages.GetAssignedPackageId(player.Id));
        Equipment.Resume(player);
        _players.AddPlayerToPool(player);
        Show(player, place);
    }

    private void OnPlayerArrived(PlayerProxyWithUpsells player)
    {
        FollowPlace(player);
        Equipment.Resume(player);
    }

    /// <summary>
    /// The place planned for him stays when the arena has only told once more where he is. Deleted he is no longer: he has come back.
    /// </summary>
    private void FollowPlace(PlayerProxyWithUpsells player)
    {
        if (Result.FindPlaceInArena(player.Id, null) == RosterPlace.Of(player) && Result.FindWantedPlace(player.Id) is { } wanted)
            Show(player, wanted);
        else Result.ClearDataAboutPlayer(player.Id);
    }

    private void WithdrawGonePackages(List<UpsellPackage>? offered)
    {
        if (offered is null || Equipment.WithdrawPackagesExcept(offered)) return;
        WarnOfLostChanges();
        SetChangedAndCommit();
    }

    private static void WarnOfLostChanges()
    {
        if (!UIManager.IsWarned(PendingChanges.SomeChangesLost)) UIManager.ShowWarningDialog(PendingChanges.SomeChangesLost);
    }

    private void OnPlayerLeft(int playerId)
    {
        Result.ClearDataAboutPlayer(playerId);
        Equipment.SetAside(playerId);
    }
}
