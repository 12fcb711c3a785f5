/*
 * Maps a box's mode to two types without creating either. The ready state executes the first, the
 * play command, with the box's settings; the pop-up's controller adds the second, the event
 * controller, as a child component. A mode that is not listed gets no command but still gets an
 * event controller, as Respawn does.
 */
using System;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Which command shows, and which controller follows, each kind of box.</summary>
public static class UtilityBoxDisplayRegister
{
    /// <summary>Null for a box that has nothing to say beside its picture.</summary>
    public static Type? GetUtilityBoxDisplayPlayCommandType(UtilityBoxMode mode) => mode switch
    {
        UtilityBoxMode.Death or UtilityBoxMode.KingOfHill or UtilityBoxMode.Armor or UtilityBoxMode.KillStreak =>
            typeof(UtilityBoxDisplayPlayPopUpBoxWithValueCommand),
        UtilityBoxMode.Ammo => typeof(UtilityBoxDisplayPlayPopUpAmmoCommand),
        UtilityBoxMode.Medic => typeof(UtilityBoxDisplayPlayPopUpMedicCommand),
        UtilityBoxMode.Shield => typeof(UtilityBoxDisplayPlayPopUpShieldCommand),
        UtilityBoxMode.SingleEvent => typeof(UtilityBoxDisplayPlayPopUpSingleEventCommand),
        UtilityBoxMode.Weapon => typeof(UtilityBoxDisplayPlayPopUpWeaponCommand),
        UtilityBoxMode.RespawnWithWeapon => typeof(UtilityBoxDisplayPlayPopUpRespawnWithWeaponCommand),
        UtilityBoxMode.Flag => typeof(UtilityBoxDisplayPlayPopUpFlagCommand),
        UtilityBoxMode.FlagBase => typeof(UtilityBoxDisplayPlayPopUpFlagBaseCommand),
        UtilityBoxMode.ProximityMine => typeof(UtilityBoxDisplayPlayPopUpProximityMineCommand),
        UtilityBoxMode.Domination => typeof(UtilityBoxDisplayPlayPopUpDominationCommand),
        UtilityBoxMode.Cover => typeof(UtilityBoxDisplayPlayPopUpCoverCommand),
        UtilityBoxMode.BombBase => typeof(UtilityBoxDisplayPlayPopUpBombBaseCommand),
        _ => null,
    };

    /// <summary>
    /// Five modes have a controller of their own and any other defined mode shares the common one.
    /// The IsDefined guard catches a number cast to the enum that names no member: it throws here,
    /// while the command lookup would quietly give null. A type added here must implement
    /// IUtilityBoxDisplayEventController, because the caller casts the new component to it.
    /// </summary>
    public static Type GetUtilityBoxDisplayEventControllerType(UtilityBoxMode mode) => mode switch
    {
        UtilityBoxMode.FlagBase => typeof(UtilityBoxDisplayFlagBaseEventController),
        UtilityBoxMode.ProximityMine => typeof(UtilityBoxDisplayProximityEventController),
        UtilityBoxMode.Domination => typeof(UtilityBoxDisplayDominationEventController),
        UtilityBoxMode.Cover => typeof(UtilityBoxDisplayCoverEventController),
        UtilityBoxMode.BombBase => typeof(UtilityBoxDisplayBombBaseEventController),
        _ when Enum.IsDefined(mode) => typeof(UtilityBoxDisplayEventController),
        _ => throw new NotSupportedException($"There is no box of the mode {mode}"),
    };
}
