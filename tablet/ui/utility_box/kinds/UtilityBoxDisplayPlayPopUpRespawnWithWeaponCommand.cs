/*
 * Shows the weapon's name, or "random" when there is none, and opens the weapon pop-up if the
 * settings ask for details.
 */
using System;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Names the weapon that a player comes back with, and shows its details.</summary>
public sealed class UtilityBoxDisplayPlayPopUpRespawnWithWeaponCommand
    : UtilityBoxDisplayPlayPopUpBoxCommand<UtilityBoxRespawnWithWeaponSettings>
{
    private const string _kRandomWeaponTitle = "random";
    private const int _kMaxCharInTitle = 25;

    protected override void ShowBox()
    {
        var name = Settings.WeaponName;
        // Math.Min keeps the slice inside a short name: 30 characters are cut to 25, while 10 stay
        // 10.
        Describe(string.IsNullOrEmpty(name) ? _kRandomWeaponTitle : name[..Math.Min(name.Length, _kMaxCharInTitle)]);
        if (Settings.ShowDetailedInfo) OpenBesidePicture<UtilityBoxDisplayWeaponPopUpController>(Settings);
    }
}
