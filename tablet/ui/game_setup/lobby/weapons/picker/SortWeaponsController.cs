using System;
using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Orders the lobby's picker.</summary>
public static class SortWeaponsController
{
    /// <summary>The names decide between equal keys, and where an option does not apply to a kind of weapon.</summary>
    public static List<WeaponModel> SortList(IEnumerable<WeaponModel> weapons, SortingOptions sortBy)
    {
        var byName = weapons.OrderBy(static weapon => weapon.Name, StringComparer.CurrentCulture).ToList();
        return [.. sortBy switch
        {
            SortingOptions.Damage => byName.OrderByDescending(static weapon => weapon.DMG),
            SortingOptions.RPM => byName.OrderByDescending(static weapon => weapon.RPM),
            SortingOptions.Range => byName.OrderBy(static weapon => weapon.Range),
            SortingOptions.ShotType => byName.OrderBy(ShotTypeOf, StringComparer.CurrentCulture),
            SortingOptions.ReloadDelay => byName.OrderBy(static weapon => AsGun(weapon)?.ReloadDelay),
            SortingOptions.Category => byName.OrderBy(static weapon => AsGun(weapon)?.Category, StringComparer.CurrentCulture),
            SortingOptions.Magazines => byName.OrderByDescending(static weapon => AsGun(weapon)?.Ammo),
            SortingOptions.Ranked => byName.OrderByDescending(static weapon => AsGun(weapon)?.IsRanking),
            SortingOptions.CreatedDate => byName.OrderBy(static weapon => weapon.CreatedDate),
            SortingOptions.ClipSize when byName.All(static weapon => weapon is RegularWeaponModel) =>
                byName.OrderBy(static weapon => ((RegularWeaponModel)weapon).Bullets).Reverse(),
            _ => byName,
        }];
    }

    private static RegularWeaponModel? AsGun(WeaponModel weapon) => weapon is AbilityWeaponSlotModel ? null : weapon as RegularWeaponModel;

    private static string ShotTypeOf(WeaponModel weapon) =>
        weapon is MeleeWeaponSlotModel melee ? melee.DamageType : ((RegularWeaponModel)weapon).WpnShotType;
}
