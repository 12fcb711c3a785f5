namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows the shield that the box gives, or that it takes it away.</summary>
public sealed class UtilityBoxDisplayPlayPopUpShieldCommand : UtilityBoxDisplayPlayPopUpBoxCommand<UtilityBoxValueSettings>
{
    protected override void ShowBox() => Describe(Settings.Title, Settings.CurrentValue?.ToString() ?? "turn off");
}
