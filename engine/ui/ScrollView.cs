using System;
using System.Collections;
using System.Numerics;

namespace Engine.UI;

/// <summary>Moves a content larger than itself, by finger, mouse, wheel and keys.</summary>
public class ScrollView
    : Component, IBeginDragHandler, IDragHandler, IEndDragHandler, IDragFilter, IScrollHandler, IFocusInput, ISizeListener
{
    private const float WheelStep = 160, SlowestSpeed = 1, SpringRate = 12, CreepSpeed = 120, FastSpeed = 400;

    private RectTransform? _content, _viewport;
    private Vector2 _velocity, _pulled;
    private bool _isDragged, _isMoving;

    public RectTransform? Content { get => _content; set => Watch(ref _content, value); }
    /// <summary>The box through which the content is seen; the own rectangle when not set.</summary>
    public RectTransform? Viewport { get => _viewport; set => Watch(ref _viewport, value); }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public bool Inertia { get; set; } = true;
    /// <summary>The share of the speed left after a second; 1 never slows down.</summary>
    public float DecelerationRate { get; set; } = 0.135f;
    /// <summary>A finger can pull the content a little beyond its ends; it springs back. Off, it stops there.</summary>
    public bool Elastic { get; set; } = true;
    /// <summary>The content may be moved beyond its ends and stays there.</summary>
    public bool Unrestricted { get; set; }

    /// <summary>Takes the arrow keys in the place of the view's own steps; true when it used the key.</summary>
    public Func<Key, bool>? ArrowKeys { get; set; }

    /// <summary>Every step of scrolling, inertia included.</summary>
    public Signal<Vector2> ValueChanged { get; set; } = new();

    /// <summary>Place or length of the content changed, for whatever reason.</summary>
    internal event Action? Moved;

    /// <summary>Canvas units a second; positive moves toward the end of the content, and stops exactly there.</summary>
    public Vector2 Velocity
    {
        get => _velocity;
        set
        {
            _velocity = value;
            if (value != Vector2.Zero) KeepMoving();
        }
    }

    /// <summary>0 at the start, 1 at the end, on each axis.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(Share(0), Share(1));
        set
        {
            MoveTo(0, value.X * Range(0));
            MoveTo(1, value.Y * Range(1));
        }
    }

    public void StopMovement() => _velocity = Vector2.Zero;

    protected RectTransform Box => _viewport ?? Rect;
    internal Vector2 BoxSize => Box.Size;

    private float Share(int axis)
    {
        var (offset, range) = (Offset(axis), Range(axis));
        return range <= 0 ? 0 : offset == range ? 1 : (float)(offset / range);
    }

    /// <summary>How far the content can be moved on an axis.</summary>
    protected internal virtual double Range(int axis) =>
        _content is null ? 0 : Math.Max(0, _content.Size[axis] * ScaleOf(_content, axis) - Box.Size[axis]);

    /// <summary>How far the content is moved from its start.</summary>
    protected internal virtual double Offset(int axis)
    {
        if (_content is null) return 0;
        var offset = RawOffset(_content, axis);
        var range = Range(axis);
        // positions are rounded, the ends are not
        return Math.Abs(offset - range) < 0.01 ? range : Math.Abs(offset) < 0.01 ? 0 : offset;
    }

    private double RawOffset(RectTransform content, int axis)
    {
        var place = content.LocalPosition;
        return axis == 0
            ? Box.Local.X - place.X - content.Local.X * ScaleOf(content, 0)
            : place.Y + content.Local.Top * ScaleOf(content, 1) - Box.Local.Top;
    }

    private static float ScaleOf(RectTransform content, int axis) => axis == 0 ? content.Scale.X : content.Scale.Y;

    protected virtual void SetOffset(int axis, double value)
    {
        if (_content is null) return;
        var change = (float)(value - RawOffset(_content, axis));
        _content.AnchoredPosition += axis == 0 ? new Vector2(-change, 0) : new Vector2(0, change);
    }

    /// <summary>Moves the content and tells it; true when it really moved.</summary>
    protected bool MoveTo(int axis, double value)
    {
        if (Offset(axis) == value) return false;
        SetOffset(axis, value);
        TellBars();
        ValueChanged.Raise(NormalizedPosition);
        return true;
    }

    protected void TellBars()
    {
        Host?.Stage?.Invalidate();
        Moved?.Invoke();
    }

    private bool MovesOn(int axis) => axis == 0 ? Horizontal : Vertical;
    private double Inside(int axis, double value) => Unrestricted ? value : Math.Clamp(value, 0, Range(axis));

    protected internal override void HandleEnable()
    {
        Watch(ref _content, _content);
        Watch(ref _viewport, _viewport);
        Rect.SizeListener ??= this;
        KeepMoving();
    }

    protected internal override void HandleDisable()
    {
        _isMoving = _isDragged = false;
        _velocity = Vector2.Zero;
    }

    private void Watch(ref RectTransform? field, RectTransform? rect)
    {
        if (field?.SizeListener == this) field.SizeListener = null;
        field = rect;
        if (rect is not null) rect.SizeListener = this;
    }

    void ISizeListener.SizeChanged()
    {
        BoxChanged();
        TellBars();
    }

    /// <summary>The box or the content got another size.</summary>
    protected virtual void BoxChanged()
    {
        if (_isDragged) return;
        for (var axis = 0; axis < 2; axis++)
            if (MovesOn(axis)) MoveTo(axis, Inside(axis, Offset(axis)));
    }

    private void KeepMoving()
    {
        if (_isMoving || Host?.ActiveInHierarchy != true || !Enabled) return;
        _isMoving = true;
        StartRoutine(Move());
    }

    /// <summary>Runs only while something moves, so that a resting list costs nothing.</summary>
    private IEnumerator Move()
    {
        do yield return null;
        while (_isMoving && (Glide(0) | Glide(1)));
        _isMoving = false;
    }

    /// <summary>One frame of inertia or of the way back from beyond an end; false when there is nothing left to do.</summary>
    private bool Glide(int axis)
    {
        if (!MovesOn(axis)) { _velocity[axis] = 0; return _isDragged; }
        var time = Host.Stage!.UnscaledDeltaTime;
        if (_isDragged) return MeasureSpeed(axis, time);
        var offset = Offset(axis);
        var inside = Inside(axis, offset);
        if (offset == inside && _velocity[axis] == 0) return false;
        // it goes on with what a finger has begun
        Host.Stage.Input.Surprises.Expect();
        if (offset != inside) return SpringBack(axis, offset, inside, time);

        // whoever hears of the move may stop it
        var speed = _velocity;
        var target = offset + speed[axis] * time;
        // eye and finger keep up with a list that only creeps
        if (MoveTo(axis, Inside(axis, target)) && speed.Length() > CreepSpeed)
            _content?.Carried = (Clock.RealTime, new Vector2(-speed.X, speed.Y));
        _velocity[axis] *= Inertia ? MathF.Pow(DecelerationRate, time) : 0;
        if (Math.Abs(_velocity[axis]) < SlowestSpeed || Inside(axis, target) != target) _velocity[axis] = 0;
        return _velocity[axis] != 0;
    }

    /// <summary>The speed of the finger over the last moments carries on when it is lifted.</summary>
    private bool MeasureSpeed(int axis, float time)
    {
        if (time <= 0) return true;
        _velocity[axis] += (_pulled[axis] / time - _velocity[axis]) * Math.Min(1, 10 * time);
        _pulled[axis] = 0;
        return true;
    }

    private bool SpringBack(int axis, double offset, double inside, float time)
    {
        _velocity[axis] = 0;
        var left = (offset - inside) * Math.Exp(-SpringRate * time);
        MoveTo(axis, Math.Abs(left) < 0.5 ? inside : inside + left);
        return Math.Abs(left) >= 0.5;
    }

    public bool CanDrag => Unrestricted || (Horizontal && Range(0) > 0) || (Vertical && Range(1) > 0);

    public bool WantsDrag(Vector2 direction) =>
        Math.Abs(direction.X) > Math.Abs(direction.Y) ? Horizontal : Vertical;

    /// <summary>A touch stops a list that runs. True when it ran so fast that the touch was meant for that alone.</summary>
    internal bool Catch()
    {
        var wasFast = _velocity.Length() > FastSpeed;
        StopMovement();
        return wasFast;
    }

    public void OnBeginDrag(PointerData pointer)
    {
        _isDragged = true;
        _pulled = _velocity = Vector2.Zero;
        KeepMoving();
    }

    public void OnDrag(PointerData pointer)
    {
        if (!_isDragged) return;
        var way = Box.ToLocal(pointer.Position) - Box.ToLocal(pointer.Position - pointer.Delta);
        way.X = -way.X;
        for (var axis = 0; axis < 2; axis++)
            if (MovesOn(axis)) Pull(axis, way[axis]);
    }

    private void Pull(int axis, float way)
    {
        var offset = Offset(axis);
        if (!Unrestricted && offset != Inside(axis, offset)) way *= 0.4f;
        var target = offset + way;
        MoveTo(axis, Elastic ? target : Inside(axis, target));
        _pulled[axis] += way;
    }

    public void OnEndDrag(PointerData pointer)
    {
        _isDragged = false;
        if (!Inertia) StopMovement();
        KeepMoving();
    }

    public void OnScroll(PointerData pointer)
    {
        // a plain wheel also moves a list that only runs across
        var steps = Vertical
            ? new Vector2(pointer.WheelSteps.X, -pointer.WheelSteps.Y)
            : new Vector2(pointer.WheelSteps.X - pointer.WheelSteps.Y, 0);
        if (!Scroll(steps * WheelStep)) Around()?.OnScroll(pointer);
    }

    private ScrollView? Around() => Host.Parent?.GetInParents<ScrollView>();

    /// <summary>Moves by a distance; false when it is at that end already.</summary>
    private bool Scroll(Vector2 way)
    {
        StopMovement();
        var moved = false;
        for (var axis = 0; axis < 2; axis++)
            if (MovesOn(axis) && way[axis] != 0) moved |= MoveTo(axis, Math.Clamp(Offset(axis) + way[axis], 0, Range(axis)));
        return moved;
    }

    public bool OnInput(InputEvent input)
    {
        if (input is not KeyPress press) return false;
        var page = Box.Size * 0.9f;
        return press.Key switch
        {
            Key.Up or Key.Down or Key.Left or Key.Right when ArrowKeys is not null => ArrowKeys(press.Key),
            Key.Up => Scroll(new Vector2(0, -WheelStep)),
            Key.Down => Scroll(new Vector2(0, WheelStep)),
            Key.Left => Scroll(new Vector2(-WheelStep, 0)),
            Key.Right => Scroll(new Vector2(WheelStep, 0)),
            Key.PageUp => Scroll(Vertical ? new Vector2(0, -page.Y) : new Vector2(-page.X, 0)),
            Key.PageDown => Scroll(Vertical ? new Vector2(0, page.Y) : new Vector2(page.X, 0)),
            Key.Home => Scroll(new Vector2(float.NegativeInfinity)),
            Key.End => Scroll(new Vector2(float.PositiveInfinity)),
            _ => false,
        };
    }

    /// <summary>Scrolls as little as needed to bring something that stands in the content into sight.</summary>
    public void Reveal(RectTransform item)
    {
        var box = Box.WorldRect;
        var area = item.WorldRect;
        var scale = Box.WorldScale;
        Scroll(new Vector2(Missing(area.X, area.Right, box.X, box.Right) / scale.X, -Missing(area.Y, area.Top, box.Y, box.Top) / scale.Y));
    }

    private static float Missing(float low, float high, float from, float to) =>
        low < from ? low - from : high > to ? Math.Min(high - to, low - from) : 0;
}
