using System.Collections.Generic;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the lobby's two weapon lists, whose rows are reused for models of the same type only.</summary>
public abstract class LobbyWeaponList
    : ScrollRectAdapter<WeaponBaseItemModel, ItemBaseViewHolder, BaseParamsWithData<WeaponBaseItemModel>>
{
    protected void AddItems(List<WeaponBaseItemModel> items)
    {
        Params.Data = items;
        List.KindOf = index => (int)items[index].Type;
        List.SizeOf = index => HeightOf(items[index].Type);
        List.Reset(items.Count);
    }

    protected virtual float HeightOf(WeaponScrollItemType type) => List.DefaultRowSize;

    protected override void UpdateViewsHolder(ItemBaseViewHolder newOrRecycled) =>
        newOrRecycled.SetModel(Params.Data![newOrRecycled.ItemIndex]);
}
