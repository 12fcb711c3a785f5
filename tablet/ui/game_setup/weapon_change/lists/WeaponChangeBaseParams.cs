using System;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The weapons of one of the pop-up's lists, and how a row for them is made.</summary>
public sealed class WeaponChangeBaseParams : BaseParamsWithData<BaseWeaponItemModel>
{
    public Func<BaseWeaponItemView> ItemTemplate { get; set; } = null!;
}
