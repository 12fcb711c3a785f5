namespace Zorvex.CorranCustomer.UI;

/// <summary>Where a weapon of the game stands: in one of the six slots, or among the available weapons.</summary>
public enum SlotType
{
    Primary, Secondary, Melee, AbilityLeft, AbilityMode, AbilityRight, Available,
}
