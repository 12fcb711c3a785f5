using System;
using Engine;

namespace Zorvex.CorranCustomer;

/// <summary>The game's clock between two records of the server, in seconds.</summary>
public static class GameTimeExtensions
{
    public static double CalculateCurrentStartDelay(this ActiveGameTimeInfo time) =>
        Math.Min(time.TotalStartDelay, time.ElapsedStartDelay + SecondsSinceSynchronization(time));

    public static double CalculateRemaningStartDelay(this ActiveGameTimeInfo time) =>
        Math.Max(0, time.TotalStartDelay - time.CalculateCurrentStartDelay());

    public static double CalculateCurrentGameDuration(this ActiveGameTimeInfo time)
    {
        // a game that has not begun to play still has its start delay before it
        var startDelay = time.ElapsedPlayingTime == 0 ? time.TotalStartDelay : 0;
        return Math.Max(0, time.ElapsedPlayingTime + SecondsSinceSynchronization(time) - startDelay);
    }

    /// <summary>The clock of a tablet may be set back while a game runs.</summary>
    private static double SecondsSinceSynchronization(ActiveGameTimeInfo time) =>
        Math.Max(0, (Clock.Now - time.SynchronizationTime).TotalSeconds);
}
