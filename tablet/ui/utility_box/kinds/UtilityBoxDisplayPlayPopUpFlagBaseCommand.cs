/*
 * Colours the picture for the base and reacts to captures. ShowCapture puts the flag count in
 * place of the clock and hold pop-up, then schedules OnScheduledUpdate, which allows them again
 * and hides the description after 4 seconds.
 */
namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows whose base it is and, for a moment, each flag that is brought.</summary>
public sealed class UtilityBoxDisplayPlayPopUpFlagBaseCommand
    : UtilityBoxDisplayPlayPopUpBoxWithEventCommand<IUtilityBoxDisplayFlagBaseEventController, UtilityBoxFlagBaseSettings>
{
    private const string _kFlagsTitle = "Flags:", _kFlagsCountFormat = "+{0}";
    private const double _kFlagsCapturingDuration = 4;

    protected override void ShowBox()
    {
        Picture.SetColor(Settings.Color);
        Listen(EventController.FlagCaptured, ShowCapture);
    }

    protected override void OnScheduledUpdate()
    {
        Controller.CanShowClockAndHoldPopUp = true;
        Description.Hide();
    }

    private void ShowCapture(int count)
    {
        // The count and the clock take turns, so what is switched here must be switched back in
        // OnScheduledUpdate.
        Controller.CanShowClockAndHoldPopUp = false;
        Describe(_kFlagsTitle, string.Format(_kFlagsCountFormat, count));
        ScheduleUpdate(_kFlagsCapturingDuration, repeat: false);
    }
}
