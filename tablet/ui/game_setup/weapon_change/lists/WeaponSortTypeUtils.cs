/*
 * Ties the sort menu's labels to SortType and puts lists in order. LINQ's OrderBy is stable, which
 * lets the model sort by name first and by the chosen order second: items that tie in the second
 * keep their name order. The RPM order compares what the item model reports, for guns a whole
 * percentage, so rates of 450 and 455 both count as 50 and tie.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.Utils;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The labels of the orders, and what each does to a list.</summary>
public static class WeaponSortTypeUtils
{
    public static readonly IReadOnlyDictionary<string, SortType> SortByMap = new Dictionary<string, SortType>
    {
        ["Sort By Name"] = SortType.Name,
        ["Sort By Date"] = SortType.Date,
        ["Sort By Category"] = SortType.Category,
        ["Sort By Ranked"] = SortType.Ranked,
        ["Sort By RPM"] = SortType.RPM,
        ["Sort By Shot Type"] = SortType.ShotType,
    };

    private static readonly Comparer<string> NaturalOrder = Comparer<string>.Create(StringUtils.ComareWithNumbersTo);

    /// <summary>
    /// Searches by value; an order missing from the map gives null, the key of a default pair.
    /// </summary>
    public static string? GetLabelByType(SortType sortType) => SortByMap.FirstOrDefault(entry => entry.Value == sortType).Key;

    /// <summary>
    /// Gives null for an unknown label; upper and lower case must match.
    /// </summary>
    public static SortType? GetTypeByLabel(string categoryLabel) => SortByMap.TryGetValue(categoryLabel, out var type) ? type : null;

    /// <summary>Melee weapons have neither rank nor shot type, so those orders leave them as they are.</summary>
    public static IEnumerable<BaseWeaponItemModel> InOrder(this IEnumerable<BaseWeaponItemModel> weapons, SortType order) => order switch
    {
        SortType.Name => weapons.OrderBy(static weapon => weapon.Name, NaturalOrder),
        SortType.Date => weapons.OrderByDescending(static weapon => weapon.WeaponType.CreatedDate),
        SortType.Category => weapons.OrderBy(static weapon => weapon.Category, NaturalOrder),
        SortType.Ranked => weapons.OrderByDescending(static weapon => weapon is RegularWeaponItemModel { IsRanked: true }),
        SortType.RPM => weapons.OrderByDescending(static weapon => weapon.RPM),
        SortType.ShotType => weapons.OrderBy(static weapon => (weapon as RegularWeaponItemModel)?.Type, StringComparer.CurrentCulture),
        _ => weapons,
    };
}
