/*
 * Sorts a list of weapons by one option and returns a new list, leaving the given one as it was.
 * InitController must run before SortList, which otherwise returns an empty list. The kind of
 * weapon decides which options apply and which model type the keys are read from, so it must fit
 * the weapons handed in.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Orders the lobby's picker. An option that does not apply to a kind of weapon gives the order by name.</summary>
public sealed class SortWeaponsController
{
    private WeaponScrollItemType _currentTypeInScroll;
    private SortingOptions _sortBy;
    private List<WeaponModel> _weaponsToSort = [];

    private bool IsMelee => _currentTypeInScroll == WeaponScrollItemType.Melee;
    private bool AreGuns => _currentTypeInScroll is WeaponScrollItemType.Basic or WeaponScrollItemType.AvailablePanels;

    public void InitController(WeaponScrollItemType currentTypeInScroll, SortingOptions sortBy, List<WeaponModel> weaponsToSort) =>
        (_currentTypeInScroll, _sortBy, _weaponsToSort) = (currentTypeInScroll, sortBy, weaponsToSort);

    /// <summary>
    /// The melee arm of ShotType must stand before the general one, whose cast to
    /// RegularWeaponModel fails for a melee weapon. Options whose guard fails, such as ReloadDelay
    /// for abilities, drop to the order by name. Range, CreatedDate and ClipSize have no second
    /// key, so there the incoming order decides ties.
    /// </summary>
    public List<WeaponModel> SortList() => _sortBy switch
    {
        SortingOptions.Damage => ThenByName(Descending<WeaponModel>(static weapon => weapon.DMG)),
        SortingOptions.RPM => ThenByName(Descending<WeaponModel>(static weapon => weapon.RPM)),
        SortingOptions.Range => [.. Ascending<WeaponModel>(static weapon => weapon.Range)],
        SortingOptions.ShotType when IsMelee => ThenByName(Ascending<MeleeWeaponSlotModel>(static weapon => weapon.DamageType)),
        SortingOptions.ShotType => ThenByName(Ascending<RegularWeaponModel>(static weapon => weapon.WpnShotType)),
        SortingOptions.ReloadDelay when AreGuns => ThenByName(Ascending<RegularWeaponModel>(static gun => gun.ReloadDelay)),
        SortingOptions.Category when AreGuns => ThenByName(Ascending<RegularWeaponModel>(static gun => gun.Category)),
        SortingOptions.Magazines when AreGuns => ThenByName(Descending<RegularWeaponModel>(static gun => gun.Ammo)),
        SortingOptions.Ranked when AreGuns => ThenByName(Descending<RegularWeaponModel>(static gun => gun.IsRanking)),
        SortingOptions.CreatedDate => [.. Ascending<WeaponModel>(static weapon => weapon.CreatedDate)],
        SortingOptions.ClipSize when !IsMelee => [.. Descending<RegularWeaponModel>(static weapon => weapon.Bullets)],
        _ => [.. Ascending<WeaponModel>(static weapon => weapon.Name)],
    };

    /// <summary>
    /// Called as a static method because List has its own Reverse, which turns the list in place
    /// and returns nothing.
    /// </summary>
    private static List<WeaponModel> InverseList(List<WeaponModel> listToInverse) => [.. Enumerable.Reverse(listToInverse)];

    /// <summary>
    /// Names rise even under a falling first key: damage 50 "B", 30 "C", 50 "A" becomes A, B, C.
    /// </summary>
    private static List<WeaponModel> ThenByName(IOrderedEnumerable<WeaponModel> weapons) =>
        [.. weapons.ThenBy(static weapon => weapon.Name)];

    /// <summary>
    /// The sort is stable, so equal keys keep their incoming order. The cast throws if a weapon is
    /// not a T.
    /// </summary>
    private IOrderedEnumerable<WeaponModel> Ascending<T>(Func<T, IComparable> key) where T : WeaponModel =>
        _weaponsToSort.OrderBy(weapon => key((T)weapon));

    /// <summary>The ascending order backwards, so weapons with equal keys change places too.</summary>
    private IOrderedEnumerable<WeaponModel> Descending<T>(Func<T, IComparable> key) where T : WeaponModel =>
        InverseList(_weaponsToSort).OrderByDescending(weapon => key((T)weapon));
}
