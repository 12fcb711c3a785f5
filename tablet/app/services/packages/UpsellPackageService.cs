/*
 * Caches two things with different lives: the packages, fetched on demand, and the map from player
 * to package id, requested on activation and on each reconnection. The arena's signals then keep
 * both current. Assigning and deassigning only send a request; the map changes when the arena's
 * signal comes back. Handlers update the stored state before they raise their own signals.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Keeps the arena's packages and the one each player holds.</summary>
public sealed class UpsellPackageService : ReloadedOnReconnection, IUpsellPackageService
{
    /// <summary>
    /// A player without a package has no entry.
    /// </summary>
    private readonly Dictionary<int, int> _playerIdToAssegnedPackageId = [];
    /// <summary>
    /// Null means not fetched, which sends the next query to the arena; an empty list counts as an
    /// answer.
    /// </summary>
    private List<UpsellPackage>? _upsellPackages;

    public Signal<UpsellPackage, int> UpsellPackageUpdated { get; } = new();
    public Signal<UpsellPackageAssignInfo> UpsellPackageAssigned { get; } = new();
    public Signal<UpsellPackageDeassignInfo> UpsellPackageDeassigned { get; } = new();
    public Signal<int> HolderReloaded { get; } = new();
    public Signal<List<UpsellPackage>> UpsellPackagesReseted { get; } = new();

    private static IArenaEndpoint Arena => CorranGateway.Instance.Arena;

    public void GetUpsellPackages(Action<List<UpsellPackage>?> callback)
    {
        // With the packages at hand the callback runs before this method returns; otherwise it
        // runs when the arena answers or fails.
        if (_upsellPackages is not null)
        {
            callback(_upsellPackages);
            return;
        }

        // Queries made before the first answer each send their own request. On a fault the
        // callback gets the field as it is by then, which is null unless something else has filled
        // it.
        Arena.GetUpsellPackages().AddListener(new AsyncListener<List<UpsellPackageDto>>(
            packages => callback(_upsellPackages = ToLocal(packages)), () => callback(_upsellPackages)));
    }

    /// <summary>
    /// Null can mean either that no packages could be had or that none has this id.
    /// </summary>
    public void GetUpsellPackage(int upsellPackageId, Action<UpsellPackage?> callback) =>
        GetUpsellPackages(packages => callback(packages?.Find(package => package.Id == upsellPackageId)));

    public AsyncCall<UpsellPackageAssigningStatusDto> AssignUpsellPackage(int playerId, int upsellPackageId) =>
        Arena.AssignUpsellPackage(playerId, upsellPackageId);

    public void DeassignUpsellPackage(int playerId) => Arena.DeassignUpsellPackage(playerId);

    public int? GetAssignedPackageId(int playerId) =>
        _playerIdToAssegnedPackageId.TryGetValue(playerId, out var packageId) ? packageId : null;

    public void Activate()
    {
        WhileActive.Listen(Arena.UpsellPackageUpdated, OnUpsellPackageUpdated);
        WhileActive.Listen(Arena.UpsellPackagesReseted, OnUpsellPackagesReseted);
        WhileActive.Listen(Arena.UpsellPackageAssigned, OnUpsellPackageAssigned);
        WhileActive.Listen(Arena.UpsellPackageDeassigned, OnUpsellPackageDeassigned);
        FollowConnection();
        Load();
    }

    public void Deactivate()
    {
        LeaveConnection();
        _upsellPackages = null;
        _playerIdToAssegnedPackageId.Clear();
    }

    /// <summary>The packages themselves are fetched when somebody asks for them.</summary>
    protected override void Load()
    {
        // Updates may have been missed while the link was down, so the next query has to fetch
        // again.
        _upsellPackages = null;
        LoadAssignments();
    }

    private void LoadAssignments() => Request(Arena.GetUpsellPackageAssigningInfo, OnAssignmentsLoaded,
        () => Logger.LogWarning(AppLogChannel.General, "Unable to load upsell packages assigning info"));

    private void OnAssignmentsLoaded(List<UpsellPackageAssigningInfoDto> assignments)
    {
        // A copy of the pairs, needed because the map is cleared and refilled below.
        var before = _playerIdToAssegnedPackageId.ToHashSet();
        _playerIdToAssegnedPackageId.Clear();
        foreach (var assignment in assignments) _playerIdToAssegnedPackageId[assignment.PlayerId] = assignment.UpsellPackageId;
        // Pairs found on one side only. If player 1 held 10 and player 2 held 20, and now player 1
        // holds 11 and player 3 holds 30, the players are 1, 2 and 3; the set names player 1 once
        // although two pairs differ.
        var changed = before.Except(_playerIdToAssegnedPackageId).Concat(_playerIdToAssegnedPackageId.Except(before));
        foreach (var playerId in changed.Select(holder => holder.Key).ToHashSet()) HolderReloaded.Raise(playerId);
    }

    private void OnUpsellPackageUpdated(UpsellPackageDto changed, int oldPackageId)
    {
        // The old id is the key here, because the update may change the id. A package that is not
        // in the cache is built only for the signal and not stored.
        var package = _upsellPackages?.Find(package => package.Id == oldPackageId);
        if (package is null) package = changed.ToLocal();
        else package.Update(changed.Id, changed.Name, changed.Upsells.ToLocal(), changed.Price);
        // The list fixes the holders now: once the loop has moved them to a new id, the same query
        // would no longer find them.
        var holders = _playerIdToAssegnedPackageId.Keys.Where(player => _playerIdToAssegnedPackageId[player] == oldPackageId).ToList();
        foreach (var playerId in holders) _playerIdToAssegnedPackageId[playerId] = package.Id;
        UpsellPackageUpdated.Raise(package, oldPackageId);
        // With an unchanged id the holders' entries are the same as before, so
        // UpsellPackageUpdated is enough; a change from 10 to 12 is told for each holder.
        if (package.Id != oldPackageId) holders.ForEach(HolderReloaded.Raise);
    }

    private void OnUpsellPackagesReseted(List<UpsellPackageDto> packages)
    {
        _upsellPackages = ToLocal(packages);
        // Holders are requested anew with the new packages. Players whose package differs are
        // announced by HolderReloaded when that answer is handled.
        LoadAssignments();
        UpsellPackagesReseted.Raise(_upsellPackages);
    }

    private void OnUpsellPackageAssigned(int playerId, int packageId)
    {
        _playerIdToAssegnedPackageId[playerId] = packageId;
        UpsellPackageAssigned.Raise(new UpsellPackageAssignInfo(playerId, packageId));
    }

    private void OnUpsellPackageDeassigned(int playerId)
    {
        _playerIdToAssegnedPackageId.Remove(playerId);
        UpsellPackageDeassigned.Raise(new UpsellPackageDeassignInfo(playerId));
    }

    private static List<UpsellPackage> ToLocal(List<UpsellPackageDto> packages) => packages.ConvertAll(package => package.ToLocal());
}
