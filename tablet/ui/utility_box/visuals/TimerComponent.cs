using Engine.UI;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The large clock of a box that cannot be used yet: "02 minutes 30 sec" in a ring that runs down.</summary>
public sealed class TimerComponent : TrvComponent
{
    private const string minutesPrefix = "minute", secondsLongPrefix = "second", secondsShotPrefix = "sec", pluralPrefix = "s";
    private const string timeViewFormat = "{0:00}";

    private int _shownSeconds = -1;

    /// <summary>The leading number and its unit.</summary>
    public Text ArbitraryTimePartView { get; set; } = null!;
    public Text ArbitraryTimePrefixView { get; set; } = null!;

    /// <summary>The seconds that follow the minutes, and their unit.</summary>
    public Text OrdinaryTimePartView { get; set; } = null!;
    public Text OrdinaryTimePrefixView { get; set; } = null!;

    public ProgressRing? TimerProgressView { get; set; }
    public bool SnapProgressToSeconds { get; init; }

    /// <summary>Whoever wants the clock to run begins it.</summary>
    public TimerService.Timer Timer => field ??= CreateTimer();

    private TimerService.Timer CreateTimer()
    {
        var timer = TimerService.CreateTimer();
        Listen(timer.OnValueChanged, UpdateView);
        AtRelease(timer.Destroy);
        return timer;
    }

    private void UpdateView(float remaining)
    {
        var seconds = (int)remaining;
        TimerProgressView?.FillAmount = Timer.StartTime > 0 ? (SnapProgressToSeconds ? seconds : remaining) / Timer.StartTime : 0;
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;

        var hasMinutes = seconds >= 60;
        var (number, unit) = hasMinutes ? (seconds / 60, minutesPrefix) : (seconds, secondsLongPrefix);
        ArbitraryTimePartView.Value = string.Format(timeViewFormat, number);
        ArbitraryTimePrefixView.Value = number > 1 ? unit + pluralPrefix : unit;
        OrdinaryTimePartView.Value = hasMinutes ? string.Format(timeViewFormat, seconds % 60) : "";
        OrdinaryTimePrefixView.Value = hasMinutes ? secondsShotPrefix : "";
        OrdinaryTimePartView.Host.Parent!.Active = hasMinutes;
    }
}
