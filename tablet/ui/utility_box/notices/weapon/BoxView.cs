/*
 * Fills the four bars of a weapon as shares: accuracy and critical out of 100, ammo and rate out
 * of the maximum that the caller passes.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The four bars of a weapon.</summary>
public abstract class BoxView : TrvComponent
{
    public WeaponStatsView AccuracyView { get; set; } = null!;
    public WeaponStatsView CriticalView { get; set; } = null!;
    public WeaponStatsView AmmoView { get; set; } = null!;
    public WeaponStatsView RateView { get; set; } = null!;

    protected void UpdateView(int accuracy, int critical, int ammo, int rate, int maxAmmo, int maxRate)
    {
        AccuracyView.SetValue(accuracy / 100f);
        CriticalView.SetValue(critical / 100f);
        // The cast comes before the division, which on whole numbers would drop the fraction: 30
        // of 120 gives 0.25, not 0.
        AmmoView.SetValue((float)ammo / maxAmmo);
        RateView.SetValue((float)rate / maxRate);
    }
}
