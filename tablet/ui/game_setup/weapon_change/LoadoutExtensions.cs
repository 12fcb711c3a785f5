/*
 * Maps each weapon slot to its id in a loadout and copies the list of available weapons, with null
 * loadouts allowed.
 */
using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>Reads a player's loadout by slots; a missing one counts as empty.</summary>
internal static class LoadoutExtensions
{
    /// <summary>
    /// Right is served by the last arm, as is any value not named above it, so a new slot needs its
    /// own arm.
    /// </summary>
    public static string? GetWeaponId(this PlayerWeaponSettingsDto? loadout, WeaponSlotType slot) => slot switch
    {
        WeaponSlotType.Primary => loadout?.PrimaryWeaponTypeId,
        WeaponSlotType.Secondary => loadout?.SecondaryWeaponTypeId,
        WeaponSlotType.Melee => loadout?.MeleeWeaponTypeId,
        WeaponSlotType.Left => loadout?.LeftAttachmentWeaponTypeId,
        WeaponSlotType.Mode => loadout?.ModeAttachmentWeaponTypeId,
        _ => loadout?.RightAttachmentWeaponTypeId,
    };

    /// <summary>
    /// A new list, so removing ids from it leaves the loadout untouched. A null loadout or null
    /// list gives an empty one.
    /// </summary>
    public static List<string> CopyAvailableIds(this PlayerWeaponSettingsDto? loadout) => [.. loadout?.AvailabledWeaponTypeIds ?? []];
}
