/*
 * Extends a player's row with the package id and the gun assigned in the pool, so that one object
 * can follow him between pool and game. Location, which the base class sets to InGame on joining,
 * decides which of the two guns GunId reports. The lists fill in package and deck after
 * construction.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Zorvex.CorranCustomer;

/// <summary>A player with his package and the gun he gets when he leaves the pool.</summary>
public sealed class PlayerProxyWithUpsells : PlayerProxy
{
    public PlayerProxyWithUpsells(ActiveGamePlayerInfo player) : base(player) { }

    public PlayerProxyWithUpsells(ArenaPlayerInfo player) : base(player) { }

    public PlayerProxyWithUpsells(PlayerArenaProfileDto profile) : base(profile) { }

    public PlayerProxyWithUpsells(PlayerArenaProfileDto profile, string? teamId) : base(profile, teamId) { }

    public PlayerProxyWithUpsells(JoinedPlayerDto player, string teamId) : base(player, teamId) { }

    public PlayerProxyWithUpsells(PlayerProxyWithUpsells player, string? teamId) : base(player, teamId) =>
        UpsellPackageId = player.UpsellPackageId;

    /// <summary>
    /// Location needs no assignment, since InPool is the enum's zero value.
    /// </summary>
    public PlayerProxyWithUpsells(PlayerInPoolDto player) : base(player.Profile)
    {
        AssignedGunIdForPlayerInPool = player.AssignedGunId;
        PlayerKind = ActiveGamePlayerInfo.ConvertPlayerKind(player.Profile.PlayerKind);
    }

    public int? UpsellPackageId { get; private set; }
    /// <summary>
    /// Joining a game leaves this value standing; GunId merely ignores it there.
    /// </summary>
    public int? AssignedGunIdForPlayerInPool { get; set; }
    public PlayerKind PlayerKind { get; set; }

    /// <summary>The gun he has, wherever he is.</summary>
    public int? GunId => Location == PlayerLocation.InGame ? Gun?.Id : AssignedGunIdForPlayerInPool;

    public void UpdateUpsellPackage(int? upsellPackageId) => UpsellPackageId = upsellPackageId;

    public void Update(PlayerInPoolDto player)
    {
        // Clears team, game gun and states, but leaves Location alone; another player's id changes
        // nothing.
        if (!LeaveGame(player.Profile.Id, null)) return;
        // Without this, a player back from a game with gun 7 and now assigned 3 would show none,
        // as Gun is already null.
        Location = PlayerLocation.InPool;
        AssignedGunIdForPlayerInPool = player.AssignedGunId;
    }
}
