using System;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Time that runs down while the game does, as the text of a clock.</summary>
public sealed class Countdown
{
    private readonly TimerService.Timer _timer = TimerService.CreateTimer();
    private readonly UtilityBoxDisplayPlayPopUpController _box;
    private readonly Action<string> _show;
    private int _shownSeconds;

    /// <param name="show">Gets the text at the beginning and whenever it changes.</param>
    public Countdown(Lifetime lifetime, UtilityBoxDisplayPlayPopUpController box, Action<string> show, Action? onFinished)
    {
        (_box, _show) = (box, show);
        lifetime.Listen(_timer.OnValueChanged, OnValueChanged);
        if (onFinished is not null) lifetime.Listen(_timer.OnFinished, onFinished);
        lifetime.Listen(box.OnPause, OnPause);
        lifetime.AtEnd(_timer.Destroy);
    }

    public string Text => TimerService.GetFormattedTime(_shownSeconds);

    public void Begin(float seconds)
    {
        _timer.Begin(seconds);
        if (_box.Pause) _timer.Stop();
        // what the first step will show: a whole second would be there for one frame only
        Show(Math.Max(0, (int)MathF.Ceiling(seconds) - 1));
    }

    public void Reset() => _timer.Reset();

    private void OnValueChanged(float remaining)
    {
        if ((int)remaining < _shownSeconds) Show((int)remaining);
    }

    private void Show(int seconds)
    {
        _shownSeconds = seconds;
        _show(Text);
    }

    private void OnPause(bool pause)
    {
        if (pause) _timer.Stop();
        else if (_timer.RemainingTime > 0) _timer.Resume();
    }
}
