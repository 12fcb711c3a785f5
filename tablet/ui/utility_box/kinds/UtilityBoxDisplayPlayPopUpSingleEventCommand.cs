namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Names the streak reward that the box gives.</summary>
public sealed class UtilityBoxDisplayPlayPopUpSingleEventCommand : UtilityBoxDisplayPlayPopUpBoxCommand<UtilityBoxStreakSettings>
{
    protected override void ShowBox() => Describe(Settings.Type.GetDescription() ?? Settings.Type.ToString());
}
