namespace Zorvex.CorranCustomer.UI;

/// <summary>The orders of the lobby's picker, as they stand in its menu.</summary>
public enum SortingOptions
{
    Name, Damage, RPM, Range, ShotType, ReloadDelay, Category, Magazines, Ranked, CreatedDate, ClipSize,
}
