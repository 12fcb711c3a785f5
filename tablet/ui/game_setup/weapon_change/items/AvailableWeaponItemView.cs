using Engine;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The row of a gun with a checkbox; a tap anywhere on it turns that.</summary>
public sealed class AvailableWeaponItemView : RegularWeaponItemView
{
    public Signal<AvailableWeaponItemModel, bool> onToggled { get; } = new();

    private AvailableWeaponItemModel Weapon => (AvailableWeaponItemModel)Model!;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        Listen(Row.Toggle!.onValueChanged, isOn => onToggled.Raise(Weapon, isOn));
        Listen(Selected, () => onToggled.Raise(Weapon, !Weapon.IsOn));
    }

    protected override void UpdateView()
    {
        base.UpdateView();
        Row.Toggle!.isOn = Weapon.IsOn;
    }
}
