using System;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The rows of the loadout, and how each kind of them is made.</summary>
public sealed class WeaponBaseParams : BaseParamsWithData<WeaponBaseItemModel>
{
    public Func<StaticPanelItemRenderer> StaticWeaponPanel { get; init; } = null!;
    public Func<AvailableWeaponButtonHolder> TextPanel { get; init; } = null!;
    public Func<WeaponItemRenderer> WeaponItemPanel { get; init; } = null!;
}
