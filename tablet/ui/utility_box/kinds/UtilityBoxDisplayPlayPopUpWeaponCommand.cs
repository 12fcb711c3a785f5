namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows the damage and the details of the box's weapon, unless that is left to chance.</summary>
public sealed class UtilityBoxDisplayPlayPopUpWeaponCommand : UtilityBoxDisplayPlayPopUpBoxCommand<UtilityBoxWeaponSettings>
{
    protected override void ShowBox()
    {
        if (Settings.CategoryName.Length == 0) return;
        Describe(Settings.Title, $"{Settings.CurrentValue}");
        if (Settings.ShowDetailedInfo) OpenBesidePicture<UtilityBoxDisplayWeaponPopUpController>(Settings);
    }
}
