using System;
using System.Collections.Generic;
using Engine;

namespace Trevano.Core;

/// <summary>Puts every class with process-wide state back to how a fresh process finds it, also when the stage closes.</summary>
public static class Statics
{
    private static readonly object Gate = new();
    private static readonly List<Action> Resets = [];

    static Statics() => Stage.Closed += Reset;

    /// <summary>Registers a class's reset; call it from its static constructor.</summary>
    public static void OnReset(Action reset)
    {
        lock (Gate)
            Resets.Add(reset);
    }

    /// <summary>Runs the resets, the class used last first, so that what builds on another goes before it.</summary>
    public static void Reset()
    {
        Action[] resets;
        lock (Gate)
            resets = Resets.ToArray();

        for (var i = resets.Length - 1; i >= 0; i--)
            resets[i]();
    }
}
