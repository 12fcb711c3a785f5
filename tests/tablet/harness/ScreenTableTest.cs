using System;
using System.Collections.Generic;
using System.Text.RegularExpressions;

namespace Vorbelkantis.Tests;

/// <summary>
/// For tables of screens: a list of taps and <c>field=text</c> leads to each, and a list of commands says what the arena does.
/// </summary>
public abstract partial class ScreenTableTest : PracticeTest
{
    protected static string[] Split(string list) => list.Split(", ", StringSplitOptions.RemoveEmptyEntries);

    protected void Steer(string commands)
    {
        foreach (var command in Split(commands)) Arena.Tell(command);
    }

    protected void Follow(IEnumerable<string> taps)
    {
        foreach (var tap in taps)
        {
            if (tap.Split('=') is [var field, var text]) Retype(field, text);
            else Tap(tap);
            AwaitArena();
        }

        Pass(1);
    }

    protected void Pass(int seconds)
    {
        for (var second = 0; second < seconds; second++)
        {
            Driver.Seconds(1);
            AwaitArena();
        }
    }

    /// <summary>The arena's time stands still, the tablet's does not.</summary>
    protected static string WithoutClock(string text) => Clocks().Replace(text, "--:--");

    [GeneratedRegex(@"\d+:\d\d")]
    private static partial Regex Clocks();
}
