/*
 * Fills the bars for the weapon box or the respawn box, chosen by the type of the settings, and
 * shows that view alone.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The details for either kind of box that gives a weapon.</summary>
public sealed class UtilityBoxDisplayWeaponPopUpView(WeaponBoxView weaponBoxView, RespawnWithWeaponBoxView respawnWithWeaponBoxView)
    : TrvComponent
{
    /// <summary>
    /// Sets both views, so that calling one Show after the other leaves no second view open.
    /// </summary>
    public void Show(UtilityBoxWeaponSettings settings)
    {
        weaponBoxView.UpdateView(settings);
        (weaponBoxView.Host.Active, respawnWithWeaponBoxView.Host.Active) = (true, false);
    }

    public void Show(UtilityBoxRespawnWithWeaponSettings settings)
    {
        respawnWithWeaponBoxView.UpdateView(settings);
        (weaponBoxView.Host.Active, respawnWithWeaponBoxView.Host.Active) = (false, true);
    }
}
