using System;
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the pending guns and packages of a screen in step with what the arena does to players and guns meanwhile.</summary>
/// <param name="guns">The pending ones by player, as they will be sent.</param>
/// <param name="packages">Likewise.</param>
/// <param name="rows">All players of the screen. A row shows the pending gun, where there is one.</param>
public sealed class EquipmentPlan(
    Dictionary<int, int?> guns, Dictionary<int, int?> packages, Func<IEnumerable<PlayerProxyWithUpsells>> rows)
{
    private readonly PlannedItems _guns = new(guns), _packages = new(packages);

    /// <summary>The guns that the arena still counts as taken, although their players give them up.</summary>
    public List<int> FreedGunIds => [.. _guns.InArena.Values.OfType<int>()];

    /// <summary>A gun is promised that somebody else has and does not give up.</summary>
    public bool HasBrokenPromise => FindBrokenPromise() is not null;

    private static IArmoriesService Armories => AppController.Instance.Admin.ArmoriesService;

    public int? FindGunInArena(PlayerProxyWithUpsells player) =>
        _guns.InArena.TryGetValue(player.Id, out var gunId) ? gunId : player.GunId;

    public void ChangeGun(PlayerProxyWithUpsells player, int? gunId)
    {
        _guns.Change(player.Id, player.GunId, gunId);
        ShowGun(player, gunId);
    }

    public void ChangePackage(PlayerProxyWithUpsells player, int? packageId)
    {
        _packages.Change(player.Id, player.UpsellPackageId, packageId);
        ShowPackage(player, packageId);
    }

    /// <summary>The arena has changed the player's gun, which is newer than what was planned for him.</summary>
    public void ForgetGun(int playerId) => _guns.Forget(playerId);

    /// <summary>
    /// The arena has told which package a player has. The plan stays unless that is another than before; false when it is lost.
    /// </summary>
    public bool FollowHolder(PlayerProxyWithUpsells player)
    {
        var isPlanned = packages.TryGetValue(player.Id, out var planned) && planned != player.UpsellPackageId;
        var isKept = isPlanned && _packages.InArena[player.Id] == player.UpsellPackageId;
        if (isKept) ShowPackage(player, planned);
        else _packages.Forget(player.Id);
        return isKept == isPlanned;
    }

    /// <summary>The arena has changed a package, and counts it as another.</summary>
    public void FollowPackage(int oldId, int id)
    {
        _packages.Replace(oldId, id);
        foreach (var player in rows().Where(row => packages.TryGetValue(row.Id, out var planned) && planned == oldId).ToList())
            ChangePackage(player, id);
    }

    /// <summary>The arena has handed the gun out, so it is not free, whoever gives it up here.</summary>
    public void ForgetFreedGun(int gunId) => _guns.Replace(gunId, null);

    /// <summary>False when somebody was to get a package that the arena does not offer any more.</summary>
    public bool WithdrawPackagesExcept(List<UpsellPackage> offered)
    {
        var gone = packages.Where(plan => plan.Value is { } id && !offered.Exists(package => package.Id == id))
            .Select(static plan => plan.Key).ToHashSet();
        foreach (var player in rows().Where(row => gone.Contains(row.Id)).ToList())
        {
            ShowPackage(player, _packages.InArena[player.Id]);
            _packages.Forget(player.Id);
        }
        return gone.Count == 0;
    }

    /// <summary>The arena has taken the player from his place. Nothing is sent for him, unless he turns up at another.</summary>
    public void SetAside(int playerId)
    {
        _guns.SetAside(playerId);
        _packages.SetAside(playerId);
    }

    /// <summary>Puts what is planned for a player on the row that the arena has just filled.</summary>
    public void Resume(PlayerProxyWithUpsells player)
    {
        if (_guns.TryResume(player.Id, out var gunId)) ChangeGun(player, gunId);
        if (_packages.TryResume(player.Id, out var packageId)) ChangePackage(player, packageId);
    }

    /// <summary>
    /// Sent for somebody who is deleted, a package would keep coins reserved and a gun would stay taken. His row shows again what he
    /// has, in case he is taken back.
    /// </summary>
    public void Withdraw(PlayerProxyWithUpsells player)
    {
        if (guns.Remove(player.Id)) ShowGun(player, _guns.InArena[player.Id]);
        if (packages.Remove(player.Id)) ShowPackage(player, _packages.InArena[player.Id]);
    }

    /// <summary>Takes over the plan from before a reload. False when some of it had to go, as its players or guns have.</summary>
    public bool Repeat(EquipmentPlan earlier)
    {
        var players = rows().ToDictionary(static row => row.Id);
        var areAllKept = earlier._guns.Planned.Keys.Concat(earlier._packages.Planned.Keys).All(players.ContainsKey);
        foreach (var player in players.Values)
        {
            areAllKept &= earlier._packages.Repeat(player.Id, player.UpsellPackageId, packageId => ChangePackage(player, packageId));
            areAllKept &= earlier._guns.Repeat(player.Id, player.GunId, gunId => ChangeGun(player, gunId));
        }
        return WithdrawBrokenPromises() is [] && areAllKept;
    }

    /// <summary>Who does not get his new gun keeps the old one, which may have been promised in turn.</summary>
    public List<(PlayerProxy Player, int GunId)> WithdrawBrokenPromises()
    {
        var withdrawn = new List<(PlayerProxy, int)>();
        while (FindBrokenPromise() is var (player, gunId))
        {
            var ownGunId = _guns.InArena.GetValueOrDefault(player.Id);
            ForgetGun(player.Id);
            ShowGun(player, ownGunId);
            withdrawn.Add((player, gunId));
        }
        return withdrawn;
    }

    private (PlayerProxyWithUpsells Player, int GunId)? FindBrokenPromise()
    {
        foreach (var (playerId, promised) in guns)
            if (promised is { } gunId && IsTaken(gunId) && rows().FirstOrDefault(row => row.Id == playerId) is { } player)
                return (player, gunId);
        return null;
    }

    // only the armories know of a holder who is not on this screen
    private bool IsTaken(int gunId) => !_guns.InArena.ContainsValue(gunId)
        && (Armories.GetGunById(gunId) is { Assigned: true } || rows().Any(row => row.GunId == gunId && !guns.ContainsKey(row.Id)));

    private static void ShowGun(PlayerProxyWithUpsells player, int? gunId)
    {
        if (player.Location == PlayerProxy.PlayerLocation.InGame) player.Gun = gunId is { } id ? DescribeGun(id) : null;
        else player.AssignedGunIdForPlayerInPool = gunId;
        player.SetChangedAndCommit();
    }

    private static void ShowPackage(PlayerProxyWithUpsells player, int? packageId)
    {
        player.UpdateUpsellPackage(packageId);
        player.SetChangedAndCommit();
    }

    private static DeviceDto DescribeGun(int gunId) => new()
    {
        Id = gunId,
        State = Armories.GetGunById(gunId) is { Connected: true } ? DeviceStateDto.Connected : DeviceStateDto.Disconnected,
        ArmoryColor = Armories.GetArmoryByGunId(gunId)?.Color ?? default,
    };
}
