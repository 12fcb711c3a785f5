namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The details of the weapon that a box hands out; it is opened with the box's settings.</summary>
public sealed class UtilityBoxDisplayWeaponPopUpController(UtilityBoxDisplayWeaponPopUpView view) : UtilityBoxPopUpController
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        switch (args)
        {
            case [UtilityBoxWeaponSettings weapon]: view.Show(weapon); break;
            case [UtilityBoxRespawnWithWeaponSettings respawn]: view.Show(respawn); break;
            case not [_]: Close(); break;
        }
    }
}
