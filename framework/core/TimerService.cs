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

    /// <summary>Counts down real time while it is on, however many frames run meanwhile.</summary>
    public sealed class Timer : TrvComponent
    {
        // what was left when the counting began
        private double _remainingTime;
        private double? _countingSince;

        public Signal OnFinished { get; } = new();

        /// <summary>Tells the seconds left, at every step.</summary>
        public Signal<float> OnValueChanged { get; } = new();

        public float StartTime { get; set; }

        public float RemainingTime
        {
            get => (float)Left;
            set => (_remainingTime, _countingSince) = (value, _countingSince is null ? null : Clock.RealTime);
        }

        private double Left => Math.Max(0, _remainingTime - (Clock.RealTime - _countingSince ?? 0));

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

        protected override void HandleEnable()
        {
            base.HandleEnable();
            _countingSince = Clock.RealTime;
        }

        protected override void HandleDisable()
        {
            (_remainingTime, _countingSince) = (Left, null);
            base.HandleDisable();
        }

        protected override void HandleFixedStep()
        {
            var left = RemainingTime;
            OnValueChanged.Raise(left);
            // a listener may have ended the count or begun another
            if (enabled && left <= 0 && Left <= 0)
                Finish();
        }
    }
}
