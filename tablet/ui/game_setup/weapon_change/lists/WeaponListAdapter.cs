/*
 * Feeds weapon items to a list that reuses its rows. CreateViewsHolder makes a row from
 * Params.ItemTemplate and lets the subclass listen to it once, in OnItemCreated; UpdateViewsHolder
 * then gives a new or reused row its item by index.
 */
using System.Collections.Generic;
using Engine;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The base of the pop-up's lists. Rows report to the list, so a reused one reaches whoever listens now.</summary>
public abstract class WeaponListAdapter : ScrollRectAdapter<BaseWeaponItemModel, WeaponChangeItemViewHolder, WeaponChangeBaseParams>
{
    public SceneObject NothingFound { get; set; } = null!;

    public void UpdateList(List<BaseWeaponItemModel> items)
    {
        // Set before the reset, since rows look up their item in Params.Data.
        Params.Data = items;
        // Tells melee items from the others, as their row views differ and cast to different
        // models.
        List.KindOf = index => items[index] is MeleeWeaponItemModel ? 1 : 0;
        List.Reset(items.Count);
        List.ScrollTo(0);
        NothingFound.Active = items.Count == 0;
    }

    protected abstract void OnItemCreated(BaseWeaponItemView row);

    protected override WeaponChangeItemViewHolder CreateViewsHolder(int itemIndex)
    {
        var row = Params.ItemTemplate();
        OnItemCreated(row);
        return new WeaponChangeItemViewHolder(row);
    }

    protected override void UpdateViewsHolder(WeaponChangeItemViewHolder newOrRecycled) =>
        newOrRecycled.Renderer.Model = Params.Data![newOrRecycled.ItemIndex];
}
