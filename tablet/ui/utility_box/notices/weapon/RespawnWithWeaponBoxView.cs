namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The bars of the weapon that a player comes back with.</summary>
public sealed class RespawnWithWeaponBoxView : BoxView
{
    public void UpdateView(UtilityBoxRespawnWithWeaponSettings settings) =>
        UpdateView(settings.Accuracy, settings.Critical, settings.Ammo, settings.Rate, settings.MaxAmmo, settings.MaxRate);
}
