using System.Diagnostics;
using Engine;

namespace Tablet.Tests.Arena;

internal static class RealTime
{
    /// <summary>Gives the other side a moment to work.</summary>
    public static void Breathe(this StageDriver driver, int milliseconds = 30)
    {
        var start = Stopwatch.StartNew();
        driver.Await(() => start.ElapsedMilliseconds >= milliseconds);
    }
}
