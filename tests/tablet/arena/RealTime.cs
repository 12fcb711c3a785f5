using System;
using System.Diagnostics;
using System.Threading;
using Engine;
using Xunit;

namespace Tablet.Tests.Arena;

internal static class RealTime
{
    /// <summary>Gives the other side a moment to work.</summary>
    public static void Breathe(this StageDriver driver, int milliseconds = 30)
    {
        var start = Stopwatch.StartNew();
        driver.Await(() => start.ElapsedMilliseconds >= milliseconds);
    }

    /// <summary>Steps through real time, in which sockets work, with a stage's clock that goes about as fast unless told otherwise.</summary>
    public static void Await(this StageDriver driver, Func<bool> condition, double speed = 1)
    {
        var limit = Stopwatch.StartNew();
        while (!condition())
        {
            if (limit.Elapsed > TimeSpan.FromSeconds(30)) Assert.Fail($"What the test waits for never came. {driver.Describe()}");
            driver.Time.Advance(speed / 1000);
            driver.Stage.Step();
            Thread.Sleep(1);
        }
    }
}
