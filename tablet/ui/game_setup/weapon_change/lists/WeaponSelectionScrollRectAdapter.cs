using System;
using System.Collections.Generic;
using Engine;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A list of the pop-up's weapons. Rows report to the list, so a reused one reaches whoever listens now.</summary>
public sealed class WeaponSelectionScrollRectAdapter
    : ScrollRectAdapter<BaseWeaponItemModel, WeaponChangeItemViewHolder, BaseParamsWithData<BaseWeaponItemModel>>
{
    /// <summary>Makes a row for weapons of this one's class.</summary>
    public required Func<BaseWeaponItemModel, BaseWeaponItemView> ItemTemplate { get; init; }

    public Signal<BaseWeaponItemModel> ItemSelected { get; } = new();
    public Signal<AvailableWeaponItemModel, bool> ItemToggled { get; } = new();

    public void UpdateList(List<BaseWeaponItemModel> items)
    {
        Params.Data = items;
        List.KindOf = index => items[index] is MeleeWeaponItemModel ? 1 : 0;
        List.Reset(items.Count);
        List.ScrollTo(0);
    }

    protected override WeaponChangeItemViewHolder CreateViewsHolder(int itemIndex)
    {
        var row = ItemTemplate(Params.Data![itemIndex]);
        Listen(row.Selected, ItemSelected.Raise);
        if (row is AvailableWeaponItemView choice) Listen(choice.onToggled, ItemToggled.Raise);
        return new WeaponChangeItemViewHolder(row);
    }

    protected override void UpdateViewsHolder(WeaponChangeItemViewHolder newOrRecycled) =>
        newOrRecycled.Renderer.Model = Params.Data![newOrRecycled.ItemIndex];
}
