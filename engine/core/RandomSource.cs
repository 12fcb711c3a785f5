using System;

namespace Engine;

/// <summary>The one source of chance in the program; give it a seed to make a run repeatable.</summary>
public static class RandomSource
{
    private static Random _random = Random.Shared;

    public static void Seed(int seed) => _random = new Random(seed);
    public static void Reset() => _random = Random.Shared;

    /// <summary>A whole number from <paramref name="min"/> up to, but not including, <paramref name="max"/>.</summary>
    public static int Range(int min, int max) => max <= min ? min : _random.Next(min, max);
    public static float Range(float min, float max) => min + (max - min) * Value;
    /// <summary>From 0 to 1.</summary>
    public static float Value => (float)(_random.Next(0, 1 << 24) / (double)((1 << 24) - 1));
}
