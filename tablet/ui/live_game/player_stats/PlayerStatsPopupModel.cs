using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>The player of the pop-up, what the arena last told of him, and the loadout that waits to be applied.</summary>
public sealed class PlayerStatsPopupModel(PlayerProxyWithUpsells playerProxy, GameWeaponsDto? gameWeapons) : Observable
{
    public PlayerProxyWithUpsells PlayerProxy { get; } = playerProxy;
    public GameWeaponsDto? GameWeapons { get; } = gameWeapons;
    /// <summary>Null until the operator applies.</summary>
    public PlayerStatsPopupResult? Result { get; set; }
    /// <summary>Null until the operator has chosen a loadout.</summary>
    public PlayerWeaponSettingsDto? PlayerWeapon { get; set; }
    /// <summary>Null until it is loaded, and for a player of the pool.</summary>
    public PlayerGameEntityDto? EtalonPlayerdata { get; private set; }

    public void UpdateEtalonPlayerData(PlayerGameEntityDto record)
    {
        EtalonPlayerdata = record;
        SetChanged();
    }
}
