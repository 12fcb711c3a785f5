/*
 * Keeps a handle in step with a scroll view, both ways. Follow reads the view's range and offset
 * and places the handle; it runs when the view moves, this rectangle changes size, the bar is
 * enabled or another view is set. A press or drag only sets the view's position, and the view's
 * Moved event then brings the handle along.
 */
using System;
using System.Numerics;

namespace Engine.UI;

/// <summary>Shows which part of a scroll view is seen, only while there is more than that; its handle can be dragged.</summary>
public sealed class ScrollBar : Component, IPointerDownHandler, IDragHandler, ISizeListener
{
    private const float ShortestHandle = 96;

    private ScrollView? _view;
    /// <summary>
    /// Distance from the handle's start to the pointer, set on press and kept through the drag so
    /// the handle does not jump.
    /// </summary>
    private float _grip;

    /// <summary>Moves inside this object's rectangle.</summary>
    public RectTransform? Handle { get; set; }
    public bool IsHorizontal { get; set; }

    public ScrollView? View
    {
        get => _view;
        set
        {
            if (_view is not null) _view.Moved -= Follow;
            _view = value;
            if (_view is not null) _view.Moved += Follow;
            Follow();
        }
    }

    private int Axis => IsHorizontal ? 0 : 1;
    private float Track => Rect.Size[Axis];
    private float HandleLength => Handle?.Size[Axis] ?? 0;

    protected internal override void HandleEnable()
    {
        Rect.SizeListener = this;
        Follow();
    }

    /// <summary>
    /// Unsubscribes from Moved, or the view would go on calling a destroyed bar.
    /// </summary>
    protected internal override void HandleDestroy() => View = null;

    void ISizeListener.SizeChanged() => Follow();

    private void Follow()
    {
        if (Handle is null || _view is not { IsAlive: true } || Host?.Stage is null) return;
        var range = _view.Range(Axis);
        Handle.Host.Active = range > 0;
        if (range <= 0) return;
        var seen = _view.BoxSize[Axis];
        // With a track of 1000, 500 seen and a range of 1500 this gives 250; a range of 9500 would
        // give 50, raised to 96.
        var length = Math.Min(Track, Math.Max(ShortestHandle, (float)(Track * seen / (seen + range))));
        // An elastic pull takes the offset beyond the range; the handle stops at the track's end.
        var share = Math.Clamp((float)(_view.Offset(Axis) / range), 0, 1);
        LayoutGroup.Place(Handle, Axis, share * (Track - length), length);
    }

    public void OnPointerDown(PointerData pointer)
    {
        var along = Along(pointer.Position);
        var start = HandlePlace;
        // a press beside the handle brings its middle there
        _grip = along >= start && along <= start + HandleLength ? along - start : HandleLength / 2;
        MoveTo(along);
    }

    public void OnDrag(PointerData pointer) => MoveTo(Along(pointer.Position));

    private float HandlePlace => _view is null ? 0 : _view.NormalizedPosition[Axis] * (Track - HandleLength);

    private float Along(Vector2 position)
    {
        var point = Rect.ToLocal(position);
        return IsHorizontal ? point.X - Rect.Local.X : Rect.Local.Top - point.Y;
    }

    private void MoveTo(float along)
    {
        // A handle that fills the track would make the divisor below zero.
        if (_view is null || Track <= HandleLength) return;
        _view.StopMovement();
        var position = _view.NormalizedPosition;
        position[Axis] = Math.Clamp((along - _grip) / (Track - HandleLength), 0, 1);
        _view.NormalizedPosition = position;
    }
}
