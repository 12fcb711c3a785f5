namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The values that a weapon's row can show, named as their columns are.</summary>
public enum WeaponFigure
{
    Bullets, Mags, Reload, Crit, RPM, DMG, ACC, Duration, Activation,
}
