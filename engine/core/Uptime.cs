using System;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A clock that goes on while the machine sleeps: the world outside does so too.</summary>
internal static partial class Uptime
{
    private const int CLOCK_BOOTTIME = 7;

    /// <summary>Since a moment that stays the same.</summary>
    // the stopwatch of Windows counts a sleep, that of Linux does not
    public static TimeSpan Now => OperatingSystem.IsLinux() && GetTime(CLOCK_BOOTTIME, out var time) == 0
        ? TimeSpan.FromTicks(time.Seconds * TimeSpan.TicksPerSecond + time.Nanoseconds / TimeSpan.NanosecondsPerTick)
        : Stopwatch.GetElapsedTime(0);

    [LibraryImport("libc", EntryPoint = "clock_gettime"), SuppressGCTransition]
    private static partial int GetTime(int clock, out Timespec time);

    private readonly struct Timespec
    {
        public readonly nint Seconds, Nanoseconds;
    }
}
