namespace Zorvex.CorranCustomer.UI;

/// <summary>The row with the six slots.</summary>
public sealed class StaticPanelViewHolder(StaticPanelItemRenderer renderer) : ItemBaseViewHolder(renderer.Host)
{
    public override void SetModel(WeaponBaseItemModel model) => renderer.SetModelNow((StaticPanelModel)model);
}

/// <summary>The title over the available weapons, which always looks the same.</summary>
public sealed class AvailableWeaponButtonViewHolder(AvailableWeaponButtonHolder title) : ItemBaseViewHolder(title.Host)
{
    public override void SetModel(WeaponBaseItemModel model) { }
}

/// <summary>The row of an available weapon.</summary>
public sealed class WeaponViewHolder(WeaponItemRenderer renderer) : ItemBaseViewHolder<WeaponItemModel>(renderer);
