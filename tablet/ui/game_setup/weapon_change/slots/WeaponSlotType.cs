namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The places of a player's loadout: two guns, a melee weapon and three abilities.</summary>
public enum WeaponSlotType
{
    Primary, Secondary, Melee, Left, Mode, Right,
}
