/*
 * Computes the kill ratio shown for a player and used to rank sessions.
 */
using System;

namespace Zorvex.CorranCustomer;

/// <summary>Figures of a player.</summary>
public static class PlayerService
{
    /// <summary>
    /// The zero cases come first, so no division by zero occurs: 5 kills without deaths give 5, and
    /// 7 kills with 3 deaths give 2.33. Exact halves round to the even digit, so 1 to 8 gives 0.12.
    /// </summary>
    public static float CalculateKillsToDeath(int kills, int deaths) => (kills, deaths) switch
    {
        (0, _) => 0,
        (_, 0) => kills,
        (_, < 0) => 0,
        _ => (float)Math.Round((double)kills / deaths, 2, MidpointRounding.ToEven),
    };
}
