using System;
using System.Numerics;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A cell that lights up, stays lit for a while and fades. Its subclasses draw it.</summary>
public abstract class ShineComponent : ScheduledBehaviour
{
    private Vector2 _indexPosition;

    /// <summary>The flash of this cell is over.</summary>
    public Signal<Vector2> FinishShining { get; } = new();

    public float MaxAlpha { get; init; } = 1;

    public abstract float Height { get; }
    public abstract float Width { get; }

    /// <summary>Seconds until the cell is fully lit.</summary>
    protected abstract float EnableTime { get; }
    /// <summary>Seconds that it stays so.</summary>
    protected abstract float ShinningTime { get; }
    /// <summary>Seconds until nothing is left of it.</summary>
    protected abstract float DisableTime { get; }

    protected abstract Color ShineColor { get; set; }

    public void StartShining(Vector2 indexPosition)
    {
        UpdatePosition(indexPosition);
        _indexPosition = indexPosition;
        Fade(0, MaxAlpha, EnableTime, Curve.ExpoOut, () => ScheduleUpdate(ShinningTime, repeat: false));
    }

    protected abstract void UpdatePosition(Vector2 position);

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        Fade(ShineColor.A, 0, DisableTime, Curve.ExpoIn, () => FinishShining.Raise(_indexPosition));
    }

    private void Fade(float from, float to, float seconds, Curve curve, Action completed) =>
        Host.Stage!.Tweens.Start(Host, seconds, share => ShineColor = ShineColor.WithAlpha(from + (to - from) * share), completed, curve);
}
