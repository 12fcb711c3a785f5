using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A gun that is among a player's available weapons, or is not.</summary>
public sealed class AvailableWeaponItemModel(RegularWeaponTypeDto weapon, bool isOn) : RegularWeaponItemModel(weapon)
{
    public bool IsOn
    {
        get;
        set
        {
            field = value;
            SetChanged();
        }
    } = isOn;
}
