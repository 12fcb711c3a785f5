/*
 * Blinks three times by fading its canvas in and out, then closes itself. OnStart starts Blink,
 * which sets the pace and calls Fade for each half of a blink.
 */
using System.Collections;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Blinks at a player who let go too early, and goes by itself.</summary>
public sealed class UtilityBoxDisplayHoldAlertPopUpController(CanvasGroup canvas) : UtilityBoxPopUpController
{
    private const float kAlertLifeTime = 2.5f, FadeTime = 1.5f;
    private const int kHighlightPeriods = 3;

    public void ChangeFaderValue(float value) => canvas.Alpha = value;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StartRoutine(Blink());
    }

    private IEnumerator Blink()
    {
        // 2.5 / 3 / 2 gives about 0.42 seconds, so the six waits add up to the 2.5 seconds of
        // life.
        const float halfPeriod = kAlertLifeTime / kHighlightPeriods / 2;
        for (var i = 0; i < kHighlightPeriods; i++)
        {
            Fade(0, 1);
            yield return Wait.Seconds(halfPeriod);
            Fade(1, 0);
            yield return Wait.Seconds(halfPeriod);
        }
        Close();
    }

    private void Fade(float from, float to)
    {
        var tweens = Host.Stage!.Tweens;
        // A fade is set to last 1.5 seconds, longer than the wait before the next, so the old one
        // must stop or both would write Alpha.
        tweens.StopAll(Host);
        tweens.Start(Host, FadeTime, share => ChangeFaderValue(float.Lerp(from, to, share)), curve: Curve.Linear);
    }
}
