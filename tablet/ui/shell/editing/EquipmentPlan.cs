using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the pending guns and packages of a screen in step with what the arena does to players and guns meanwhile.</summary>
/// <param name="guns">The pending ones by player, as they will be sent.</param>
/// <param name="packages">Likewise.</param>
/// <param name="rows">All players of the screen. A row shows the pending gun, where there is one.</param>
public sealed class EquipmentPlan(
    Dictionary<int, int?> guns, Dictionary<int, int?> packages, Func<IEnumerable<PlayerProxyWithUpsells>> rows)
{
    /// <summary>The arena tells of a move as a departure and an arrival. Who is away for longer had gone home.</summary>
    private const double MostSecondsOfAMove = 2;

    /// <summary>For each player whose gun was changed here, the one he has as far as the arena knows.</summary>
    private readonly Dictionary<int, int?> _arenaGunIds = [];

    private readonly Dictionary<int, (int? Id, double Since)> _gunsSetAside = [], _packagesSetAside = [];

    /// <summary>The guns that the arena still counts as taken, although their players give them up.</summary>
    public List<int> FreedGunIds => [.. _arenaGunIds.Values.OfType<int>()];

    /// <summary>A gun is promised that somebody else has and does not give up.</summary>
    public bool HasBrokenPromise => FindBrokenPromise() is not null;

    private (Dictionary<int, int?> Guns, Dictionary<int, int?> Packages) Pending => (guns, packages);

    private static IArmoriesService Armories => AppController.Instance.Admin.ArmoriesService;

    public void ChangeGun(PlayerProxyWithUpsells player, int? gunId)
    {
        _arenaGunIds.TryAdd(player.Id, player.GunId);
        guns[player.Id] = gunId;
        ShowGun(player, gunId);
    }

    /// <summary>The arena has changed the player's gun, which is newer than what was planned for him.</summary>
    public void ForgetGun(int playerId)
    {
        guns.Remove(playerId);
        _arenaGunIds.Remove(playerId);
    }

    /// <summary>The arena has handed the gun out, so it is not free, whoever gives it up here.</summary>
    public void ForgetFreedGun(int gunId)
    {
        foreach (var (playerId, _) in _arenaGunIds.Where(held => held.Value == gunId).ToList()) _arenaGunIds[playerId] = null;
    }

    /// <summary>The arena has taken the player from his place. Nothing is sent for him, unless he turns up at another.</summary>
    public void SetAside(int playerId)
    {
        if (guns.Remove(playerId, out var gunId)) _gunsSetAside[playerId] = (gunId, Clock.RealTime);
        if (packages.Remove(playerId, out var packageId)) _packagesSetAside[playerId] = (packageId, Clock.RealTime);
        _arenaGunIds.Remove(playerId);
    }

    /// <summary>Puts what is planned for a player on the row that the arena has just filled.</summary>
    public void Resume(PlayerProxyWithUpsells player)
    {
        _arenaGunIds.Remove(player.Id);
        TakeUp(_gunsSetAside, guns);
        TakeUp(_packagesSetAside, packages);
        if (guns.TryGetValue(player.Id, out var gunId)) ChangeGun(player, gunId);
        if (packages.TryGetValue(player.Id, out var packageId)) player.UpdateUpsellPackage(packageId);

        void TakeUp(Dictionary<int, (int? Id, double Since)> setAside, Dictionary<int, int?> pending)
        {
            if (setAside.Remove(player.Id, out var plan) && Clock.RealTime - plan.Since < MostSecondsOfAMove) pending[player.Id] = plan.Id;
        }
    }

    /// <summary>Takes over the plan from before a reload. False when some of it had to go, as its players or guns have.</summary>
    public bool Repeat(EquipmentPlan earlier)
    {
        var players = rows().ToDictionary(static row => row.Id);
        var areAllKept = earlier.Pending.Guns.Keys.Concat(earlier.Pending.Packages.Keys).All(players.ContainsKey);
        foreach (var player in players.Values)
        {
            if (earlier.Pending.Packages.TryGetValue(player.Id, out var packageId))
                player.UpdateUpsellPackage(packages[player.Id] = packageId);
            if (!earlier.Pending.Guns.TryGetValue(player.Id, out var gunId)) continue;
            if (player.GunId == earlier.GetFreedGunId(player.Id)) ChangeGun(player, gunId);
            else areAllKept &= player.GunId == gunId;
        }
        return WithdrawBrokenPromises() is [] && areAllKept;
    }

    /// <summary>Who does not get his new gun keeps the old one, which may have been promised in turn.</summary>
    public List<(PlayerProxy Player, int GunId)> WithdrawBrokenPromises()
    {
        var withdrawn = new List<(PlayerProxy, int)>();
        while (FindBrokenPromise() is var (player, gunId))
        {
            var ownGunId = GetFreedGunId(player.Id);
            ForgetGun(player.Id);
            ShowGun(player, ownGunId);
            withdrawn.Add((player, gunId));
        }
        return withdrawn;
    }

    /// <summary>The gun that a player gives up for his pending one.</summary>
    private int? GetFreedGunId(int playerId) => _arenaGunIds.GetValueOrDefault(playerId);

    private (PlayerProxyWithUpsells Player, int GunId)? FindBrokenPromise()
    {
        foreach (var (playerId, promised) in guns)
            if (promised is { } gunId && IsTaken(gunId) && rows().FirstOrDefault(row => row.Id == playerId) is { } player)
                return (player, gunId);
        return null;
    }

    // only the armories know of a holder who is not on this screen
    private bool IsTaken(int gunId) => !_arenaGunIds.ContainsValue(gunId)
        && (Armories.GetGunById(gunId) is { Assigned: true } || rows().Any(row => row.GunId == gunId && !guns.ContainsKey(row.Id)));

    private static void ShowGun(PlayerProxyWithUpsells player, int? gunId)
    {
        if (player.Location == PlayerProxy.PlayerLocation.InGame) player.Gun = gunId is { } id ? DescribeGun(id) : null;
        else player.AssignedGunIdForPlayerInPool = gunId;
        player.SetChangedAndCommit();
    }

    private static DeviceDto DescribeGun(int gunId) => new()
    {
        Id = gunId,
        State = Armories.GetGunById(gunId) is { Connected: true } ? DeviceStateDto.Connected : DeviceStateDto.Disconnected,
        ArmoryColor = Armories.GetArmoryByGunId(gunId)?.Color ?? default,
    };
}
