using System;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A row of the lobby's weapon lists, with the way it shows a model.</summary>
public sealed class ItemBaseViewHolder(SceneObject root, Action<WeaponBaseItemModel> setModel) : RowHolder(root)
{
    public void SetModel(WeaponBaseItemModel model) => setModel(model);
}
