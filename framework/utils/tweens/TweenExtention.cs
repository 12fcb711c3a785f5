/*
 * Starts tweens on the current stage, each turning the share it is handed into a value, scale,
 * position or alpha. The methods that return a token go through Register, which enters the tween
 * in TweenManager and gives it the manager's id, so that its completion or disappearance reaches
 * the token. ValueTo and MoveToLocal start theirs directly and report no end. Movements and
 * scalings read their start at the first step, not at the call.
 */
using System;
using System.Numerics;
using Engine;
using Trevano.Core;

namespace Trevano.Utils;

/// <summary>Moves, scales and fades scene objects over time. All times are seconds.</summary>
public static class TweenExtention
{
    private const Curve DefaultCurve = Curve.ExpoOut;

    /// <summary>
    /// From 10 to 20, a share of 0.25 hands 12.5 to onUpdate.
    /// </summary>
    public static void ValueTo(this SceneObject go, float from, float to, Curve curve, float time, float delay, Action<float> onUpdate) =>
        Stage.Current.Tweens.Start(go, time, share => onUpdate(from + (to - from) * share), curve: curve, delay: delay);

    public static AsyncToken<SceneObject> FadeFromToWithAsyncToken(
        this SceneObject go, float fromAlpha, float toAlpha, float time, float delay)
    {
        // no frame may show the old look
        if (delay == 0)
            SceneObjectUtils.SetAlpha(go, fromAlpha);
        // The step names the object only by id, so once the manager has let go of the id, further
        // steps change nothing.
        return Register(go, time, delay, DefaultCurve,
            (id, share) => TweenManager.Instance.OnUpdateAlpha(id, fromAlpha + (toAlpha - fromAlpha) * share));
    }

    public static AsyncToken<SceneObject> ScaleToWithAsyncToken(this SceneObject go, Vector3 scale, float time, float delay)
    {
        // Filled at the first step and then kept: after a delay the object starts from the scale
        // it has by then, and later steps do not measure from their own results.
        Vector3? start = null;
        return Register(go, time, delay, DefaultCurve,
            (_, share) => go.Rect.Scale = Vector3.Lerp(start ??= go.Rect.Scale, scale, share));
    }

    public static AsyncToken<SceneObject> MoveToWithAsyncToken(this SceneObject go, Vector3 position, float time, float delay, Curve curve)
    {
        Vector3? start = null;
        return Register(go, time, delay, curve,
            (_, share) => go.Rect.WorldPosition = Vector3.Lerp(start ??= go.Rect.WorldPosition, position, share));
    }

    /// <summary>The object swells by the amount and springs back.</summary>
    public static AsyncToken<SceneObject> PunchScaleWithAsync(this SceneObject go, Vector3 amount, float time, float delay)
    {
        // Each step adds to this first scale, not to the current one, so the punches do not pile
        // up.
        Vector3? start = null;
        return Register(go, time, delay, Curve.Punch,
            (_, share) => go.Rect.Scale = (start ??= go.Rect.Scale) + amount * share);
    }

    /// <summary>The object trembles by up to the amount on each axis, less and less, and ends where it was.</summary>
    public static AsyncToken<SceneObject> ShakePositionWithAsync(this SceneObject go, Vector3 amount, float time, float delay)
    {
        Vector3? start = null;
        return Register(go, time, delay, Curve.Linear, (_, share) =>
        {
            // A new direction is drawn at each step. The factor 1 - share shrinks it: at 0.75 a
            // quarter of the amount is left, at 1 nothing, which puts the object back at its
            // start.
            var direction = new Vector3(RandomSource.Range(-1f, 1f), RandomSource.Range(-1f, 1f), RandomSource.Range(-1f, 1f));
            go.Rect.LocalPosition = (start ??= go.Rect.LocalPosition) + amount * direction * (1 - share);
        });
    }

    /// <summary>Moves within the parent's space.</summary>
    public static void MoveToLocal(this SceneObject go, Vector3 position, float time, float delay)
    {
        Vector3? start = null;
        Stage.Current.Tweens.Start(go, time,
            share => go.Rect.LocalPosition = Vector3.Lerp(start ??= go.Rect.LocalPosition, position, share), delay: delay);
    }

    public static bool IsPlayedTween(this SceneObject go) => Stage.Current.Tweens.HasRunning(go);

    private static AsyncToken<SceneObject> Register(SceneObject go, float time, float delay, Curve curve, Action<int, float> step)
    {
        var manager = TweenManager.Instance;
        // Registering comes before starting, because the callbacks and the tween's own id are
        // built from this id.
        var token = manager.RegisterTween(out var id, go);
        Stage.Current.Tweens.Start(go, time, share => step(id, share), () => manager.OnCompleteTween(id), curve, delay,
            TweenManager.GetTweenId(id));
        return token;
    }
}
