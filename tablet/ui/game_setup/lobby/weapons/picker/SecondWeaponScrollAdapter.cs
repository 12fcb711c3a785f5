/*
 * Lists weapons of one kind and passes on what is chosen or ticked. AddItems replaces all rows,
 * and SortItems sends the rows on show through the sort controller and back into AddItems. Three
 * kinds report a chosen model through one signal, while available guns report IDs through an add
 * and a remove signal.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The lobby's picker: weapons to choose one from, or guns to tick as available.</summary>
public sealed class SecondWeaponScrollAdapter : LobbyWeaponList<SecondWeaponBaseParams>
{
    private readonly SortWeaponsController _sortController = new();

    public Signal<WeaponModel> OnSelectWeaponInList { get; } = new();
    public Signal<string> AddAvailableWeaponToList { get; } = new();
    public Signal<string> RemobeAvailableWeaponFromList { get; } = new();

    /// <summary>
    /// Must match the rows on show before SortItems is called, because the sort controller picks
    /// its casts by it; AddItems does not set it.
    /// </summary>
    public WeaponScrollItemType CurrentDisplayedWeaponType { get; set; }

    /// <summary>Shows exactly these, from the first on.</summary>
    public void AddItems(IEnumerable<WeaponModel> items)
    {
        Params.Data = [.. items];
        RebuildRows();
        List.ScrollTo(0);
    }

    public void SortItems(SortingOptions sortBy)
    {
        // The cast holds because AddItems fills the list with WeaponModel rows only.
        _sortController.InitController(CurrentDisplayedWeaponType, sortBy, [.. Data.Cast<WeaponModel>()]);
        AddItems(_sortController.SortList());
    }

    protected override ItemBaseViewHolder CreateViewsHolder(int itemIndex) => Data[itemIndex].Type switch
    {
        WeaponScrollItemType.Basic => new NotMeleeSlotViewHolder(Connect(Params.BaseWeaponItem())),
        WeaponScrollItemType.Melee => new MeleeSlotViewHolder(Connect(Params.MeleeWeaponItem())),
        WeaponScrollItemType.Ability => new AbilityWeaponViewHolder(Connect(Params.AbilityWeaponItem())),
        _ => new AvailableWeaponViewHolder(Connect(Params.AvailableWpnItem())),
    };

    /// <summary>
    /// The signal carries the base type WeaponModel, so one listener serves guns, melee weapons and
    /// abilities.
    /// </summary>
    private SlotItemRenderer<T> Connect<T>(SlotItemRenderer<T> renderer) where T : WeaponModel
    {
        Listen(renderer.OnModelSelected, OnSelectWeaponInList.Raise);
        return renderer;
    }

    private AvailableWeaponItemRenderer Connect(AvailableWeaponItemRenderer renderer)
    {
        Listen(renderer.OnSelectedWeaponAddToList, AddAvailableWeaponToList.Raise);
        Listen(renderer.OnSelectedWeaponRemoveFromList, RemobeAvailableWeaponFromList.Raise);
        return renderer;
    }
}
