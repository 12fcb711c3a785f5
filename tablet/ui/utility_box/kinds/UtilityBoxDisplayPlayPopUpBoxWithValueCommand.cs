namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows a box's one number: damage, points or armor.</summary>
public sealed class UtilityBoxDisplayPlayPopUpBoxWithValueCommand : UtilityBoxDisplayPlayPopUpBoxCommand<UtilityBoxValueSettings>
{
    protected override void ShowBox() => Describe(Settings.Title, $"{Settings.CurrentValue}");
}
