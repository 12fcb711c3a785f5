namespace Zorvex.CorranCustomer.UI;

/// <summary>The kinds of rows in the lobby's weapon lists.</summary>
public enum WeaponScrollItemType
{
    StaticWeaponPanel, TextPanel, AvailablePanels, Basic, Melee, Ability,
}
