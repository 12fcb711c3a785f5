namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows how much ammunition the box gives.</summary>
public sealed class UtilityBoxDisplayPlayPopUpAmmoCommand : UtilityBoxDisplayPlayPopUpBoxCommand<UtilityBoxValueSettings>
{
    protected override void ShowBox() => Describe(Settings.Title, Settings.CurrentValue?.ToString() ?? "full");
}
