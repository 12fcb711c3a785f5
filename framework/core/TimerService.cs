using System;
using Engine;
using Trevano.UI;

namespace Trevano.Core;

/// <summary>Count-down timers and the text of a duration.</summary>
public static class TimerService
{
    /// <summary>"01:05", and from an hour on "01:02:05".</summary>
    public static string GetFormattedTime(float seconds)
    {
        var time = (int)seconds;
        return time < 3600
            ? $"{time / 60:00}:{time % 60:00}"
            : $"{time / 3600:00}:{time % 3600 / 60:00}:{time % 60:00}";
    }

    /// <summary>A timer that is off, on an object of its own; end it with <see cref="Timer.Destroy"/>.</summary>
    public static Timer CreateTimer()
    {
        var host = new SceneObject(nameof(Timer)) { Active = false };
        Stage.Current.Add(host);
        return host.Add<Timer>();
    }

    /// <summary>Counts down while it is on; time in the background counts too.</summary>
    public sealed class Timer : TrvComponent
    {
        // in single precision the steps of an hour add up to seconds
        private double _remainingTime;
        private double _pausedTime;

        public Signal OnFinished { get; } = new();

        /// <summary>Tells the seconds left, at every step.</summary>
        public Signal<float> OnValueChanged { get; } = new();

        public float StartTime { get; set; }

        public float RemainingTime { get => (float)_remainingTime; set => _remainingTime = value; }

        public void Begin(float seconds)
        {
            StartTime = RemainingTime = seconds;
            enabled = true;
        }

        public void Resume() => enabled = true;

        public void Stop() => enabled = false;

        public void Reset()
        {
            enabled = false;
            _remainingTime = 0;
        }

        public void Finish()
        {
            enabled = false;
            OnFinished.Raise();
        }

        public new void Destroy() => Host.Destroy();

        protected override void HandleFixedStep()
        {
            Count(Stage.FixedStepLength);
            OnValueChanged.Raise(RemainingTime);
            // who was told may have ended the count
            if (enabled && _remainingTime <= 0)
                Finish();
        }

        protected override void HandleApplicationPause(bool paused)
        {
            if (paused)
                _pausedTime = Clock.RealTime;
            else
                Count(Clock.RealTime - _pausedTime);
        }

        // a remainder smaller than any step is what rounding left over
        private void Count(double seconds) =>
            _remainingTime = _remainingTime - seconds is var left and > 1e-6 ? left : 0;
    }
}
