using Engine.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The bars and the description of a weapon box's weapon.</summary>
public sealed class WeaponBoxView(Text description) : BoxView
{
    public void UpdateView(UtilityBoxWeaponSettings settings)
    {
        description.Value = settings.Description;
        UpdateView(settings.Accuracy, settings.Critical, settings.Ammo, settings.Rate, settings.MaxAmmo, settings.MaxRate);
    }
}
