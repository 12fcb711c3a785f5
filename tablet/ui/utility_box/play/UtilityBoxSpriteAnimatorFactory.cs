/*
 * Picks an emblem by the box's mode and, for targets, weapons and single events, by its settings
 * too, then wraps it in a floating picture under the given parent. The play controller reads the
 * description anchors of the result straight away, so a picture is returned even when no emblem is
 * found.
 */
using System;
using Engine;
using Trevano;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Chooses and makes a box's picture.</summary>
public static class UtilityBoxSpriteAnimatorFactory
{
    /// <summary>Settings that do not fit the mode give the crate alone, so that colours and descriptions still have their place.</summary>
    public static UtilityBoxSpriteAnimatorComponent BuildComponent(UtilityBoxMode mode, BaseUtilityBoxSettings settings, SceneObject parent)
    {
        // Cover is the one mode with two emblems, so it goes round EmblemOf, where it would fall
        // through to null.
        var picture = mode == UtilityBoxMode.Cover
            ? BoxPictures.Floating(BoxEmblems.Cover, BoxEmblems.CoverActive)
            : BoxPictures.Floating(EmblemOf(mode, settings));
        picture.Host.SetParent(parent);
        return picture;
    }

    private static Emblem? EmblemOf(UtilityBoxMode mode, BaseUtilityBoxSettings settings) => mode switch
    {
        UtilityBoxMode.Ammo => BoxEmblems.Ammo,
        UtilityBoxMode.Medic => BoxEmblems.Medic,
        UtilityBoxMode.Respawn => BoxEmblems.Respawn,
        UtilityBoxMode.RespawnWithWeapon => BoxEmblems.RespawnWithWeapon,
        UtilityBoxMode.Death => BoxEmblems.Death,
        UtilityBoxMode.KingOfHill => BoxEmblems.KingOfHill,
        UtilityBoxMode.Flag => BoxEmblems.Flag,
        UtilityBoxMode.FlagBase => BoxEmblems.FlagBase,
        UtilityBoxMode.Domination => BoxEmblems.Domination,
        UtilityBoxMode.Armor => BoxEmblems.Armor,
        UtilityBoxMode.ProximityMine => BoxEmblems.ProximityMine,
        UtilityBoxMode.Bomb => BoxEmblems.Bomb,
        UtilityBoxMode.Shield => BoxEmblems.Shield,
        UtilityBoxMode.KillStreak => BoxEmblems.KillStreak,
        UtilityBoxMode.BombBase => BoxEmblems.BombBase,
        UtilityBoxMode.Target => By<UtilityBoxTargetSettings>(settings, box => box.Attack ? BoxEmblems.TargetDamage : BoxEmblems.Target),
        UtilityBoxMode.Weapon => By<UtilityBoxWeaponSettings>(settings, box => WeaponEmblems.Of(box.CategoryName)),
        UtilityBoxMode.SingleEvent => By<UtilityBoxStreakSettings>(settings, box => StreakEmblems.Of(box.Type)),
        _ => null,
    };

    /// <summary>
    /// Checks the type first, so the choosing function only ever gets settings of its own kind.
    /// Weapon mode with target settings, for example, logs that the type must be
    /// UtilityBoxWeaponSettings and gives null; a mode that EmblemOf does not list gives null
    /// without a log entry.
    /// </summary>
    private static Emblem? By<TSettings>(BaseUtilityBoxSettings settings, Func<TSettings, Emblem> choose)
    {
        if (settings is TSettings fitting) return choose(fitting);
        Logger.LogError("Setting type must be " + typeof(TSettings).Name);
        return null;
    }
}
