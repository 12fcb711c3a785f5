using System.Collections;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.Utils;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows the uses left and the delay after each, and fades a box that is used up. Its second argument is the mode.</summary>
public sealed class UtilityBoxDisplayPlayPopUpAmountActivationCommand
    : UtilityBoxDisplayPlayPopUpActivationCommand<AmountActivationSettings>
{
    private const double FadeTime = 1.5;

    /// <summary>The player sees the box react before the clock takes its place.</summary>
    private const double SecondsBeforeClock = 0.5;

    private UtilityBoxDisplayPlayPopUpTimerSubView _timerSubView = null!;
    private Tween? _fade;
    private bool _isFaded;

    private TimerService.Timer DelayTimer => _timerSubView.TimerComponent.Timer;

    protected override void Follow(object?[] args)
    {
        _timerSubView = View.ViewStack.GetView<UtilityBoxDisplayPlayPopUpTimerSubView>()!;
        View.LeftInfoComponent.SetTitle("Box amount");
        View.LeftInfoComponent.Show();
        if (Settings.Amount is not < 1) StartTimer(Settings.CurrentDelayTime);
        ShowAmount(Settings.Amount);

        var events = Host.AddChildComponent<AmountActivationEventController>();
        Listen(events.OnValueChanged, ShowAmount);
        // a mine is in use until it goes off
        if (args is [_, UtilityBoxMode.ProximityMine])
            Listen(((IUtilityBoxDisplayProximityEventController)Controller.Model.EventController).Detonated, StartDelay);
        else
            Listen(events.OnUsedChanged, OnUsedChanged);
    }

    /// <summary>The clock does not come back after a pause; the arena still refuses a use that is too early.</summary>
    protected override void OnGamePaused(bool paused)
    {
        if (paused) DelayTimer.Reset();
    }

    private void ShowAmount(int? amount)
    {
        if (_isFaded != (amount == 0)) Fade(isUsedUp: amount == 0);
        View.LeftInfoComponent.SetData(amount?.ToString() ?? "Unlimited");
    }

    private void Fade(bool isUsedUp)
    {
        _isFaded = isUsedUp;
        MainSubView.DescriptionContainer.Active = View.LeftInfoComponent.Host.Active = View.CenterInfoComponent.Host.Active = !isUsedUp;
        _fade?.Stop();
        var (fader, from, to) = (View.Fader, View.Fader.Color.A, isUsedUp ? Theme.Glass.A : 0);
        _fade = Host.Stage!.Tweens.Start(
            Host, FadeTime, share => fader.Color = Theme.Glass.WithAlpha(float.Lerp(from, to, share)), curve: Curve.Linear);
    }

    private void OnUsedChanged(int? left)
    {
        if (left != 0) StartDelay();
    }

    private void StartDelay() => StartTimer(Settings.DelayTime);

    private void StartTimer(int? seconds)
    {
        if (seconds is not > 0 || Controller.Pause) return;
        DelayTimer.Begin(seconds.Value);
        StopRoutines();
        StartRoutine(ShowClockWhileItRuns());
    }

    private IEnumerator ShowClockWhileItRuns()
    {
        yield return Wait.Seconds(SecondsBeforeClock);
        while (DelayTimer.RemainingTime > 0)
        {
            ShowClock(Controller.CanShowClockAndHoldPopUp);
            // again and again, since a box that turns idle meanwhile allows input on its own
            Controller.AllowButtonEventsReceiving(false);
            yield return null;
        }
        ShowClock(false);
        Controller.AllowButtonEventsReceiving(Controller.CanShowClockAndHoldPopUp);
    }

    private void ShowClock(bool isShown)
    {
        if (isShown != _timerSubView.Host.Active) View.ViewStack.SelectedView = isShown ? _timerSubView : MainSubView;
    }
}
