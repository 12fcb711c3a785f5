/*
 * Broadcasts a run of ARMORY_CHANGED notifications at a given rate, numbered from 0 in ArmoryId
 * and filled with random text of mixed lengths.
 */
using System;
using System.Diagnostics;
using System.Globalization;
using System.Threading;
using Practice.Arena.State;
using Practice.Arena.Wire;

namespace Practice.Arena;

/// <summary>Puts a link under load with numbered notifications, so that a lost or overtaken one shows.</summary>
public sealed class Flood(PracticeArena arena)
{
    private const int Short = 40, Long = 3000, Huge = 60_000;

    private readonly Random _chance = new(1);

    public void Run(int count, double perSecond)
    {
        var start = Stopwatch.GetTimestamp();
        for (var number = 0; number < count; number++)
        {
            // Each notification is due at a time counted from the start, so delays do not add up:
            // at 50 a second number 100 is due at 2 seconds, and if 1.9 have gone, 0.1 is left.
            var wait = number / perSecond - Stopwatch.GetElapsedTime(start).TotalSeconds;
            if (wait > 0.001)
                Thread.Sleep(TimeSpan.FromSeconds(wait));
            arena.Broadcast(Json.Line("ARMORY_CHANGED", Message.Notification, null, new
            {
                ArmoryId = number.ToString(CultureInfo.InvariantCulture),
                ArmoryName = _chance.GetString("abcdefghijklmnopqrstuvwxyz ", Length(number)),
                ArmoryColor = Colour.Red,
            }));
        }
    }

    /// <summary>
    /// Number 999 also leaves 19 when divided by 20, so Huge must be tested first. Number 19 is
    /// Long, and the rest have 0 to 39 characters.
    /// </summary>
    private int Length(int number) => number % 1000 == 999 ? Huge : number % 20 == 19 ? Long : _chance.Next(Short);
}
