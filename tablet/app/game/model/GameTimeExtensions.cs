using System;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>The game's clock between two records of the server, in seconds.</summary>
public static class GameTimeExtensions
{
    /// <summary>
    /// What a clock shows, in whole seconds: the time left or, in a game without a limit, the time played. Only a game in play
    /// has gone on since its record arrived.
    /// </summary>
    public static int CalculateShownTime(this ActiveGameInfo game)
    {
        var time = game.TimeInfo;
        var played = game.State == GameStateDto.Playing ? time.CalculateCurrentGameDuration() : time.ElapsedPlayingTime;
        return (int)(time.TotalGameDuration > 0 ? Math.Max(0, time.TotalGameDuration - played) : played);
    }

    /// <summary>What is left of the start delay on a clock, in whole seconds.</summary>
    public static int CalculateShownStartDelay(this ActiveGameInfo game)
    {
        var time = game.TimeInfo;
        return (int)(game.State == GameStateDto.Playing
            ? time.CalculateRemaningStartDelay()
            : Math.Max(0, time.TotalStartDelay - time.ElapsedStartDelay));
    }

    public static double CalculateCurrentStartDelay(this ActiveGameTimeInfo time) =>
        Math.Min(time.TotalStartDelay, time.ElapsedStartDelay + SecondsSinceSynchronization(time));

    public static double CalculateRemaningStartDelay(this ActiveGameTimeInfo time) =>
        Math.Max(0, time.TotalStartDelay - time.CalculateCurrentStartDelay());

    public static double CalculateCurrentGameDuration(this ActiveGameTimeInfo time)
    {
        // a game that had not begun to play had the rest of its start delay before it
        var startDelay = time.ElapsedPlayingTime == 0 ? time.TotalStartDelay - time.ElapsedStartDelay : 0;
        return Math.Max(0, time.ElapsedPlayingTime + SecondsSinceSynchronization(time) - startDelay);
    }

    private static double SecondsSinceSynchronization(ActiveGameTimeInfo time) => Clock.RealTime - time.SynchronizationTime;
}
