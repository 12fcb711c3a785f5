using System;

namespace Engine;

/// <summary>Where every clock of the program takes its time from.</summary>
public interface ITimeSource
{
    /// <summary>Time since start-up, with the time that the machine slept; never jumps back or with the date.</summary>
    TimeSpan Elapsed { get; }
    DateTime UtcNow { get; }
}

/// <summary>All clocks of the program. Readable from any thread.</summary>
public static class Clock
{
    private static volatile ITimeSource _source = new SystemTime();

    public static ITimeSource Source { get => _source; set => _source = value; }

    /// <summary>Seconds since start-up: not scaled, not stopped by a pause, not moved by a correction of the date.</summary>
    public static double RealTime => _source.Elapsed.TotalSeconds;
    public static DateTime UtcNow => _source.UtcNow;
    public static DateTime Now => TimeZoneInfo.ConvertTimeFromUtc(_source.UtcNow, TimeZoneInfo.Local);

    public static void Reset() => _source = new SystemTime();

    private sealed class SystemTime : ITimeSource
    {
        private readonly TimeSpan _start = Uptime.Now;
        public TimeSpan Elapsed => Uptime.Now - _start;
        public DateTime UtcNow => DateTime.UtcNow;
    }
}

/// <summary>A clock moved by hand: all clocks go forward together.</summary>
public sealed class ManualTime(DateTime utcStart) : ITimeSource
{
    private long _ticks;

    public ManualTime() : this(new DateTime(2026, 3, 5, 12, 0, 0, DateTimeKind.Utc)) { }

    public TimeSpan Elapsed => TimeSpan.FromTicks(System.Threading.Interlocked.Read(ref _ticks));
    public DateTime UtcNow => utcStart + Elapsed;

    /// <summary>Sets the date forward or back, as a time synchronisation does: no time passes.</summary>
    public void CorrectDate(TimeSpan by) => utcStart += by;

    public void Advance(TimeSpan time) => System.Threading.Interlocked.Add(ref _ticks, time.Ticks);
    public void Advance(double seconds) => Advance(TimeSpan.FromSeconds(seconds));
}
