using System.Collections.Generic;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the lobby's two weapon lists, whose rows are reused for models of the same type only.</summary>
public abstract class LobbyWeaponList<TParams> : ScrollRectAdapter<WeaponBaseItemModel, ItemBaseViewHolder, TParams>
    where TParams : BaseParamsWithData<WeaponBaseItemModel>, new()
{
    protected List<WeaponBaseItemModel> Data => Params.Data ??= [];

    /// <summary>Makes the rows agree with <see cref="Data"/>.</summary>
    protected void RebuildRows()
    {
        List.KindOf = index => (int)Data[index].Type;
        List.SizeOf = index => HeightOf(Data[index].Type);
        List.Reset(Data.Count);
    }

    protected virtual float HeightOf(WeaponScrollItemType type) => List.DefaultRowSize;

    protected override void UpdateViewsHolder(ItemBaseViewHolder newOrRecycled) => newOrRecycled.SetModel(Data[newOrRecycled.ItemIndex]);
}
