/*
 * Turns the presses, moves and releases of one pointer into calls on the widgets below it. A press
 * chooses who may be pressed, clicked and dragged; moves beyond a threshold turn it into a drag,
 * which rules out the click; a release or a cancel ends it and clears those choices. Each step
 * that brings a position first updates the hovered object, because the choices start from there.
 * The handlers all receive the same pointer data object, so one that keeps it will see it change.
 */
using System.Numerics;

namespace Engine.UI;

/// <summary>Follows one finger or the mouse and tells the widgets under it what it does.</summary>
internal sealed class PointerTracker(EventSystem owner, int id)
{
    /// <summary>How far a finger slides that only taps: half a centimetre on a tablet.</summary>
    private const float Slip = 60;

    private readonly PointerData _data = new() { Id = id };
    /// <summary>
    /// Kept apart from the pressed object, since the press and the click may be handled by
    /// different objects along the same line of parents.
    /// </summary>
    private SceneObject? _clickable;
    private Meaning? _meaning;
    private bool _isDown;

    public bool IsDragging => _data.IsDragging;

    public void Press(PointerPressed press)
    {
        if (_isDown) Cancel();
        MoveTo(press.Position);
        _isDown = true;
        _data.PressPosition = press.Position;
        _data.PressedObject = EventSystem.FindHandler<IPointerDownHandler>(_data.HoveredObject);
        _clickable = EventSystem.FindHandler<IPointerClickHandler>(_data.HoveredObject);
        _data.PressedObject ??= _clickable;
        _data.DraggedObject = EventSystem.FindHandler<IDragHandler>(_data.HoveredObject);
        // StopsList must come first, because it also halts the lists and would be skipped after a
        // true condition. The dragged object stays, so such a press can still drag but neither
        // presses nor clicks.
        if (StopsList() || press.OnlyDrags || IsSurprise(press)) _data.PressedObject = _clickable = null;
        _data.ClickCount = owner.CountPress(_data.PressedObject);
        // Taken before the press is sent, so a change made by the press handler itself also
        // prevents the click.
        _meaning = _clickable is null ? null : new Meaning(_clickable);

        var focus = EventSystem.FindHandler<ISelectHandler>(_data.HoveredObject);
        // A disabled control does not pass the focus to its parents; pressing it takes the focus
        // away.
        if (focus?.Get<Selectable>() is { IsInteractable: false }) focus = null;
        if (focus != owner.Selected || owner.ShowsFocus) owner.MoveOnTo(focus, byKeys: false);
        EventSystem.Send<IPointerDownHandler, PointerData>(_data.PressedObject, _data, static (h, p) => h.OnPointerDown(p));
    }

    private bool IsSurprise(PointerPressed press) =>
        !press.IsAimed && _data.PressedObject is { } control && owner.Host.Stage!.Input.Surprises.Include(control, press.Position);

    private bool StopsList()
    {
        var stopped = false;
        // The |= calls Catch on each list around the pointer, even after one has answered true.
        for (var item = EventSystem.FindHandler<ScrollView>(
            _data.HoveredObject); item is not null; item = EventSystem.FindHandler<ScrollView>(item.Parent))
            stopped |= item.Get<ScrollView>()!.Catch();
        return stopped;
    }

    public void Move(Vector2 position)
    {
        MoveTo(position);
        if (!_isDown || _data.DraggedObject is null) return;
        if (!_data.IsDragging)
        {
            var way = position - _data.PressPosition;
            if (way.Length() < owner.DragThreshold) return;
            // Nobody wants this direction yet. The way is measured from the press, so later moves
            // ask again with a longer one.
            if (ChooseDragged(way) is not { } dragged) return;
            _data.DraggedObject = dragged;
            BeginDrag();
        }
        EventSystem.Send<IDragHandler, PointerData>(_data.DraggedObject, _data, static (h, p) => h.OnDrag(p));
    }

    private void BeginDrag()
    {
        // An object that is both pressed and dragged stays pressed until the release; another one
        // gets its pointer-up now.
        _data.IsDragging = true;
        owner.Host.Stage!.Input.DoubleTaps.ForgetDrag(id);
        // whoever drags a list does not mean to press what lies on it
        if (_data.DraggedObject != _data.PressedObject) LetGo();
        _clickable = null;
        EventSystem.Send<IBeginDragHandler, PointerData>(_data.DraggedObject, _data, static (h, p) => h.OnBeginDrag(p));
    }

    /// <summary>The nearest that wants this direction, else, once it is no tap any more, the nearest that can be dragged.</summary>
    private SceneObject? ChooseDragged(Vector2 way)
    {
        SceneObject? nearest = null;
        for (var item = _data.DraggedObject; item is not null; item = EventSystem.FindHandler<IDragHandler>(item.Parent))
        {
            var filter = item.Get<IDragFilter>();
            // What cannot move is passed over even as a fallback. If the others refuse the
            // direction, a way of 40 gives null, while one of 60 gives the nearest of them.
            if (filter is { CanDrag: false }) continue;
            if (filter is null || filter.WantsDrag(way)) return item;
            nearest ??= item;
        }
        return way.Length() < Slip ? null : nearest;
    }

    public void Release(Vector2 position)
    {
        MoveTo(position);
        if (!_isDown) return;
        // Decided before the pointer-up is sent, so what that handler changes no longer affects
        // the click. The release must find the same click handler as the press did.
        var clicked = _clickable is { IsAlive: true } && EventSystem.FindHandler<IPointerClickHandler>(_data.HoveredObject) == _clickable
            && _meaning is { HasChanged: false }
            ? _clickable
            : null;
        EventSystem.Send<IPointerUpHandler, PointerData>(_data.PressedObject, _data, static (h, p) => h.OnPointerUp(p));
        EventSystem.Send<IPointerClickHandler, PointerData>(clicked, _data, static (h, p) => h.OnPointerClick(p));
        End();
    }

    /// <summary>Ends everything without a click.</summary>
    public void Cancel()
    {
        LetGo();
        End();
        Hover(null);
    }

    /// <summary>
    /// Withdraws press and click from the item and what lies within it, but lets a running drag go
    /// on.
    /// </summary>
    public void LetGoOf(SceneObject item)
    {
        if (_data.PressedObject?.IsWithin(item) == true) LetGo();
        if (_clickable?.IsWithin(item) == true) _clickable = null;
    }

    private void LetGo()
    {
        EventSystem.Send<IPointerUpHandler, PointerData>(_data.PressedObject, _data, static (h, p) => h.OnPointerUp(p));
        _data.PressedObject = null;
    }

    private void End()
    {
        // Sent before the fields are cleared, so the handler still finds the drag and its object
        // in the data.
        if (_data.IsDragging) EventSystem.Send<IEndDragHandler, PointerData>(_data.DraggedObject, _data, static (h, p) => h.OnEndDrag(p));
        _isDown = _data.IsDragging = false;
        _data.PressedObject = _data.DraggedObject = _clickable = null;
        // a finger that was lifted is over nothing
        if (id != InputState.Mouse) Hover(null);
    }

    public void Turn(Vector2 position, Vector2 steps)
    {
        MoveTo(position);
        _data.WheelSteps = steps;
        EventSystem.Send<IScrollHandler, PointerData>(
            EventSystem.FindHandler<IScrollHandler>(_data.HoveredObject), _data, static (h, p) => h.OnScroll(p));
    }

    private void MoveTo(Vector2 position)
    {
        _data.Delta = position - _data.Position;
        _data.Position = position;
        Hover(HitTest.First(owner.Host.Stage!, position));
    }

    private void Hover(SceneObject? item)
    {
        // Parents shared by the old and the new object hear nothing: going from one button to
        // another in the same panel, the first gets an exit and the second an enter, but the panel
        // neither.
        var before = _data.HoveredObject;
        if (before == item) return;
        _data.HoveredObject = item;
        for (var left = before; left is not null; left = left.Parent)
            if (item?.IsWithin(left) != true)
                EventSystem.Send<IPointerExitHandler, PointerData>(left, _data, static (h, p) => h.OnPointerExit(p));
        for (var entered = item; entered is not null; entered = entered.Parent)
            if (before?.IsWithin(entered) != true)
                EventSystem.Send<IPointerEnterHandler, PointerData>(entered, _data, static (h, p) => h.OnPointerEnter(p));
    }
}
