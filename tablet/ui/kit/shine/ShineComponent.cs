using System.Numerics;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A cell that lights up, stays lit for a while and fades. Its subclasses draw it.</summary>
public abstract class ShineComponent : ScheduledBehaviour
{
    private const float ShortestPhase = 0.5f, LongestPhase = 1;

    private Vector2 _indexPosition;
    private float _time, _litAt, _fadesAt, _goneAt;
    private bool _isShining;

    /// <summary>The flash of this cell is over.</summary>
    public Signal<Vector2> FinishShining { get; } = new();

    public float MaxAlpha { get; set; } = 1;

    public abstract float Height { get; }
    public abstract float Width { get; }

    /// <summary>Seconds until the cell is fully lit.</summary>
    protected virtual float EnableTime => RandomPhase();
    /// <summary>Seconds that it stays so.</summary>
    protected virtual float ShinningTime => RandomPhase();
    /// <summary>Seconds until nothing is left of it.</summary>
    protected virtual float DisableTime => RandomPhase();

    protected abstract Color ShineColor { get; set; }

    public void StartShining(Vector2 indexPosition)
    {
        UpdatePosition(indexPosition);
        (_indexPosition, _time, _isShining) = (indexPosition, 0, true);
        _litAt = EnableTime;
        _fadesAt = _litAt + ShinningTime;
        _goneAt = _fadesAt + DisableTime;
    }

    protected abstract void UpdatePosition(Vector2 position);

    // not tweens: a field shines for hours, and each of them would be garbage a second later
    protected override void HandleFrame()
    {
        if (!_isShining) return;
        _time += Host.Stage!.DeltaTime;
        UpdateShining(MaxAlpha * Brightness());
        if (_time < _goneAt) return;
        _isShining = false;
        FinishShining.Raise(_indexPosition);
    }

    private void UpdateShining(float alpha) => ShineColor = ShineColor.WithAlpha(alpha);

    private float Brightness() =>
        _time < _litAt ? Curve.ExpoOut.Ease(_time / _litAt)
        : _time < _fadesAt ? 1
        : _time < _goneAt ? 1 - Curve.ExpoIn.Ease((_time - _fadesAt) / (_goneAt - _fadesAt))
        : 0;

    private static float RandomPhase() => RandomSource.Range(ShortestPhase, LongestPhase);
}
