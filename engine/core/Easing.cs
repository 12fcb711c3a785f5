/*
 * Turns a share of the time into a share of the way. Ease chooses the formula: an Out curve is its
 * In curve run backwards from the end, and an InOut curve joins both, so In needs just the inward
 * formulas. Linear, Spring, Bounce and Punch are handled apart from it.
 */
using System;

namespace Engine;

/// <summary>How a tween runs from its start to its end. The numbers are fixed: callers store them.</summary>
public enum Curve
{
    /// <summary>
    /// Up to CircInOut the order matters, as Ease finds the variant by the remainder by three:
    /// CubicOut is 4, remainder 1, so it mirrors CubicIn, 3.
    /// </summary>
    QuadIn, QuadOut, QuadInOut, CubicIn, CubicOut, CubicInOut, QuartIn, QuartOut, QuartInOut, QuintIn, QuintOut, QuintInOut,
    SineIn, SineOut, SineInOut, ExpoIn, ExpoOut, ExpoInOut, CircIn, CircOut, CircInOut, Linear, Spring,
    /// <summary>
    /// BackIn is 26, remainder 2, so Ease names the Back and Elastic curves; their Out and InOut
    /// must still follow In directly.
    /// </summary>
    BounceIn, BounceOut, BounceInOut, BackIn, BackOut, BackInOut, ElasticIn, ElasticOut, ElasticInOut, Punch,
}

public static class Easing
{
    /// <summary>
    /// The share of the way covered after the share <paramref name="t"/> of the time. <see cref="Curve.Punch"/> ends where it began.
    /// </summary>
    public static float Ease(this Curve curve, float t) => curve switch
    {
        Curve.Linear => t,
        Curve.Spring => Spring(t),
        Curve.Punch => t is 0 or 1 ? 0 : MathF.Pow(2, -10 * t) * MathF.Sin(t * 2 * MathF.PI / 0.3f),
        Curve.BounceIn => 1 - Bounce(1 - t),
        Curve.BounceOut => Bounce(t),
        Curve.BounceInOut => t < 0.5f ? (1 - Bounce(1 - 2 * t)) / 2 : (1 + Bounce(2 * t - 1)) / 2,
        Curve.BackIn or Curve.ElasticIn => In(curve, t),
        Curve.BackOut or Curve.ElasticOut => 1 - In(curve - 1, 1 - t),
        Curve.BackInOut or Curve.ElasticInOut => Both(curve - 2, t),
        _ => ((int)curve % 3) switch
        {
            0 => In(curve, t),
            1 => 1 - In(curve - 1, 1 - t),
            _ => Both(curve - 2, t),
        },
    };

    /// <summary>
    /// For QuadIn, 0.25 gives 0.125 and the mirrored 0.75 gives 0.875.
    /// </summary>
    private static float Both(Curve inward, float t) => t < 0.5f ? In(inward, 2 * t) / 2 : 1 - In(inward, 2 - 2 * t) / 2;

    private static float In(Curve curve, float t) => curve switch
    {
        Curve.QuadIn => t * t,
        Curve.CubicIn => t * t * t,
        Curve.QuartIn => t * t * t * t,
        Curve.QuintIn => t * t * t * t * t,
        Curve.SineIn => 1 - MathF.Cos(t * MathF.PI / 2),
        Curve.ExpoIn => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        Curve.CircIn => 1 - MathF.Sqrt(Math.Max(0, 1 - t * t)),
        Curve.BackIn => t * t * (2.70158f * t - 1.70158f),
        Curve.ElasticIn => t is 0 or 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * 2 * MathF.PI / 0.3f),
        _ => t,
    };

    private static float Spring(float t) =>
        (MathF.Sin(t * MathF.PI * (0.2f + 2.5f * t * t * t)) * MathF.Pow(1 - t, 2.2f) + t) * (1 + 1.2f * (1 - t));

    private static float Bounce(float t)
    {
        const float n = 7.5625f, d = 2.75f;
        // The assignment shifts t before the second factor reads it, so each later arm is a
        // parabola about its own low point, such as 0.75 at t = 1.5 / 2.75.
        return t switch
        {
            < 1 / d => n * t * t,
            < 2 / d => n * (t -= 1.5f / d) * t + 0.75f,
            < 2.5f / d => n * (t -= 2.25f / d) * t + 0.9375f,
            _ => n * (t -= 2.625f / d) * t + 0.984375f,
        };
    }
}
