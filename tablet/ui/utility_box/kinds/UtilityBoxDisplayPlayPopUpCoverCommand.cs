/*
 * Shows the cover's full duration while the box is idle and a running countdown while the cover is
 * active. ShowBox subscribes to activations, draws the idle view, then resumes a cover already
 * under way. When the countdown ends, ShowIdle brings the idle view back.
 */
namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows how long the cover lasts, and counts that down when the box is used.</summary>
public sealed class UtilityBoxDisplayPlayPopUpCoverCommand
    : UtilityBoxDisplayPlayPopUpBoxWithEventCommand<IUtilityBoxDisplayCoverEventController, UtilityBoxCoverSettings>
{
    private const string _kCoverTime = "Cover time:", _kBufferTime = "Drain buffer:", _kCoverDurationFormat = "{0} seconds";

    private Countdown _timer = null!;

    protected override void ShowBox()
    {
        _timer = CreateCountdown(Description.SetData, ShowIdle);
        Listen(EventController.Activated, () => Activate(Settings.EffectTime));
        // Comes before any Activate, which sets no title of its own and relies on the one written
        // here. With an EffectTime of 10 and a LastActivationTime of 4, the cover then resumes
        // with 6 seconds left.
        ShowIdle();
        if (Settings.Context is UtilityBoxCoverContext context && Settings.EffectTime - context.LastActivationTime is > 0 and { } left)
            Activate(left);
    }

    private void Activate(float duration)
    {
        SetActive(true);
        _timer.Begin(duration);
    }

    private void ShowIdle()
    {
        SetActive(false);
        Describe(Settings.BattleRoyaleMode ? _kBufferTime : _kCoverTime, string.Format(_kCoverDurationFormat, Settings.EffectTime));
    }

    private void SetActive(bool isActive)
    {
        Controller.CanShowClockAndHoldPopUp = !isActive;
        (Picture as UtilityBoxStateSpriteAnimatorComponent)?.SetState(isActive);
    }
}
