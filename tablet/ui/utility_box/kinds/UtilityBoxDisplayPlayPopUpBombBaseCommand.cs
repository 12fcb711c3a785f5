/*
 * Shows the time left of a planted bomb or of its defusing, driven by the event controller's
 * signals. Plant and Defuse start a countdown and then call Enter, which sets the state, resets
 * the countdowns that no longer apply and redraws. A display that opens midway takes up the
 * remaining times from the settings' context.
 */
namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Counts down a planted bomb and its defusing; while it is being defused, the bomb counts on unseen.</summary>
public sealed class UtilityBoxDisplayPlayPopUpBombBaseCommand
    : UtilityBoxDisplayPlayPopUpBoxWithEventCommand<IUtilityBoxDisplayBombBaseEventController, UtilityBoxBombBaseSettings>
{
    private const string _kPlantedTitle = "Planted!", _kDeactivatingTitle = "Deactivating!", _kTimeLeftFormat = "Time Left: {0}";

    private Countdown _countdownTimer = null!, _deactivationTimer = null!;
    private UtilityBoxBombBaseState _state;

    private enum UtilityBoxBombBaseState { Default, Planted, Defusing }

    /// <summary>
    /// Both countdowns call ShowState, which chooses the text by state, so the hidden bomb
    /// countdown never overwrites the time of the defusing.
    /// </summary>
    protected override void ShowBox()
    {
        (_countdownTimer, _deactivationTimer) = (CreateCountdown(_ => ShowState()), CreateCountdown(_ => ShowState()));
        Listen(EventController.Activated, () => Plant(Settings.CountdownTime));
        Listen(EventController.Defusing, () => Defuse(Settings.DefusalTime));
        Listen(EventController.Defused, success => Enter(success ? UtilityBoxBombBaseState.Default : UtilityBoxBombBaseState.Planted));
        Listen(EventController.Exploded, () => Enter(UtilityBoxBombBaseState.Default));

        if (Settings.Context is not UtilityBoxBombBaseContext context) return;
        // With a countdown of 40 and 15 already gone, the bomb is planted with 25 left. A
        // difference that is null, zero or less starts nothing.
        if (Settings.CountdownTime - context.ActiveTime is > 0 and { } toExplosion) Plant(toExplosion);
        // Comes after planting, so that Defusing is the state that stays when both are under way.
        if (Settings.DefusalTime - context.DefusingTime is > 0 and { } toDefused) Defuse(toDefused);
    }

    private void Plant(float seconds)
    {
        // Begins before Enter, which shows the time left at once.
        _countdownTimer.Begin(seconds);
        Enter(UtilityBoxBombBaseState.Planted);
    }

    private void Defuse(float seconds)
    {
        _deactivationTimer.Begin(seconds);
        Enter(UtilityBoxBombBaseState.Defusing);
    }

    private void Enter(UtilityBoxBombBaseState state)
    {
        _state = state;
        Controller.CanShowClockAndHoldPopUp = state == UtilityBoxBombBaseState.Default;
        // Not reset for Defusing, so a defusing that is given up returns to the bomb's own time:
        // begun at 30 left and dropped 4 seconds later, it shows 26.
        if (state == UtilityBoxBombBaseState.Default) _countdownTimer.Reset();
        if (state != UtilityBoxBombBaseState.Defusing) _deactivationTimer.Reset();
        ShowState();
    }

    private void ShowState()
    {
        switch (_state)
        {
            case UtilityBoxBombBaseState.Planted: Describe(_kPlantedTitle, TimeLeft(_countdownTimer)); break;
            case UtilityBoxBombBaseState.Defusing: Describe(_kDeactivatingTitle, TimeLeft(_deactivationTimer)); break;
            default: Description.Hide(); break;
        }
    }

    private static string TimeLeft(Countdown countdown) => string.Format(_kTimeLeftFormat, countdown.Text);
}
