using Engine.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A row of the pop-up's lists.</summary>
public sealed class WeaponChangeItemViewHolder(BaseWeaponItemView renderer) : RowHolder(renderer.Host)
{
    public BaseWeaponItemView Renderer { get; } = renderer;
}
