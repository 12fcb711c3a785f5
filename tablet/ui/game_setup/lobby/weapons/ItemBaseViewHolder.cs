using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A row of the lobby's weapon lists.</summary>
public abstract class ItemBaseViewHolder(SceneObject root) : RowHolder(root)
{
    public abstract void SetModel(WeaponBaseItemModel model);
}

/// <summary>A row that shows one weapon.</summary>
public abstract class ItemBaseViewHolder<T>(LobbyWeaponView<T> renderer) : ItemBaseViewHolder(renderer.Host) where T : WeaponModel
{
    public override void SetModel(WeaponBaseItemModel model) => renderer.Model = (T)model;
}
