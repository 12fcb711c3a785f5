namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The orders of the pop-up's lists.</summary>
public enum SortType
{
    Name, Date, Category, Ranked, RPM, ShotType,
}
