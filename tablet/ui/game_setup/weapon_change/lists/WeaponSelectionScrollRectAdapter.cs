/*
 * Serves guns, abilities and melee weapons with one list by taking the row factory along with the
 * items.
 */
using System;
using System.Collections.Generic;
using Engine;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The weapons of which one is picked for a slot.</summary>
public sealed class WeaponSelectionScrollRectAdapter : WeaponListAdapter
{
    public Signal<BaseWeaponItemModel> ItemSelected { get; } = new();

    public void InitFor(List<BaseWeaponItemModel> items, Func<BaseWeaponItemView> itemView)
    {
        // Set before UpdateList, so that rows created for the new items come from the right
        // factory.
        Params.ItemTemplate = itemView;
        UpdateList(items);
    }

    protected override void OnItemCreated(BaseWeaponItemView row) => Listen(row.Selected, ItemSelected.Raise);
}
