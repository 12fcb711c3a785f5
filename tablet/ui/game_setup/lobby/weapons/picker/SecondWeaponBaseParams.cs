using System;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The rows of the picker, and how each kind of them is made.</summary>
public sealed class SecondWeaponBaseParams : BaseParamsWithData<WeaponBaseItemModel>
{
    public Func<NotMeleeSlotItemRenderer> BaseWeaponItem { get; init; } = null!;
    public Func<MeleeSlotItemRenderer> MeleeWeaponItem { get; init; } = null!;
    public Func<AbilityWeaponItemRenderer> AbilityWeaponItem { get; init; } = null!;
    public Func<AvailableWeaponItemRenderer> AvailableWpnItem { get; init; } = null!;
}
