namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows how much the box heals.</summary>
public sealed class UtilityBoxDisplayPlayPopUpMedicCommand : UtilityBoxDisplayPlayPopUpBoxCommand<UtilityBoxValueSettings>
{
    protected override void ShowBox() => Describe(Settings.Title, $"+{Settings.CurrentValue}");
}
