using System;
using System.Collections.Generic;

namespace Engine.UI;

/// <summary>
/// Brings input to the widgets of its scene. Each scene has its own; switched off, no touch or key reaches any widget.
/// </summary>
public sealed class EventSystem : Component
{
    private const double QuickPair = 0.4;

    private readonly Dictionary<int, PointerTracker> _pointers = [];
    private SceneObject? _lastPressed;
    private double _lastPressTime = double.MinValue;
    private int _presses;

    /// <summary>The newest one that is alive, on or off; a modal one comes before all others.</summary>
    public static EventSystem? Current => Stage.IsRunning ? Stage.Current.EventSystems.Current : null;

    /// <summary>The newest one that is not modal.</summary>
    public static EventSystem? OfScreen => Stage.IsRunning ? Stage.Current.EventSystems.OfScreen : null;

    /// <summary>Belongs to a dialog, which has the input whatever screen comes, goes or is blocked below it.</summary>
    public bool IsModal { get; init; }

    /// <summary>How far a pointer moves, in canvas units, before it drags.</summary>
    public float DragThreshold { get; set; } = 24;

    /// <summary>The object that has the keyboard.</summary>
    public SceneObject? Selected { get; private set; }

    /// <summary>The focus was moved by keys last, so widgets should show where it is.</summary>
    public bool ShowsFocus { get; private set; }

    /// <summary>The selected object, unless it is below a pop-up: there it gets no keys until that is closed.</summary>
    internal SceneObject? Focus => Selected is { ActiveInHierarchy: true } selected && !KeyInput.IsBehindGlass(selected) ? selected : null;

    /// <summary>The one that keeps the focus for an object.</summary>
    internal static EventSystem? Of(SceneObject item) =>
        item.GetInParents<EventSystem>() is { IsModal: true } modal ? modal : OfScreen;

    public void Select(SceneObject? item) => Select(item, byKeys: false);

    internal void Select(SceneObject? item, bool byKeys)
    {
        if (IsModal && item?.IsWithin(Host) == false)
        {
            // the screen finds its focus where it put it, once the dialog is closed
            OfScreen?.Select(item, byKeys);
            return;
        }
        ShowsFocus = byKeys;
        if (item == Selected) return;
        var before = Selected;
        Selected = item;
        if (before is { IsAlive: true }) Send<IDeselectHandler, object?>(before, null, static (h, _) => h.OnDeselect());
        // a handler may have moved the focus on
        if (item is { IsAlive: true } && Selected == item) Send<ISelectHandler, object?>(item, null, static (h, _) => h.OnSelect());
    }

    /// <summary>The user takes the focus elsewhere, and so finishes what he was typing, unless a pop-up has come in between.</summary>
    internal void MoveOnTo(SceneObject? item, bool byKeys)
    {
        if (item != Selected) Focus?.Get<InputField>()?.WasFinished = true;
        Select(item, byKeys);
    }

    /// <summary>What stands below an object means something else from now on: presses on it and its focus end.</summary>
    internal void LetGoOf(SceneObject item)
    {
        if (Selected?.IsWithin(item) == true) Select(null);
        foreach (var pointer in _pointers.Values) pointer.LetGoOf(item);
    }

    /// <summary>Enter, Space and Escape would answer a dialog that nobody has seen yet.</summary>
    internal bool RefusesAnswers => IsModal && !Host.Stage!.Input.Surprises.WasKeyboardStill;

    protected internal override void HandleEnable()
    {
        base.HandleEnable();
        if (IsModal) Host.Stage!.Input.Surprises.OpenDialog();
    }

    protected internal override void HandleDisable()
    {
        foreach (var pointer in _pointers.Values) pointer.Cancel();
        _pointers.Clear();
    }

    internal void Process(IReadOnlyList<InputEvent> events)
    {
        for (var i = 0; i < events.Count; i++)
        {
            // what an event sets off may switch the input off
            if (!IsActiveAndEnabled) return;
            try { Process(events[i]); }
            catch (Exception exception) { Log.Exception(exception, $"An input came to nothing: {exception.Message}"); }
        }
    }

    private void Process(InputEvent input)
    {
        switch (input)
        {
            case PointerPressed press: Pointer(press.Id).Press(press); break;
            case PointerMoved move when move.Id == InputState.Mouse
                || _pointers.ContainsKey(move.Id):
                Pointer(move.Id).Move(move.Position); break;
            case PointerReleased release when _pointers.TryGetValue(release.Id, out var pointer):
                if (release.Cancelled) pointer.Cancel();
                else pointer.Release(release.Position);
                if (release.Id != InputState.Mouse) _pointers.Remove(release.Id);
                break;
            case WheelTurned wheel: Pointer(InputState.Mouse).Turn(wheel.Position, wheel.Steps); break;
            case KeyPress or KeyRelease or TextTyped or TextComposed: KeyInput.Process(this, input); break;
        }
    }

    internal bool IsDragging(int id) => _pointers.TryGetValue(id, out var pointer) && pointer.IsDragging;

    private PointerTracker Pointer(int id)
    {
        if (!_pointers.TryGetValue(id, out var pointer)) _pointers[id] = pointer = new PointerTracker(this, id);
        return pointer;
    }

    /// <summary>
    /// How many presses on the same object followed each other quickly, this one included. Each tap may be another finger.
    /// </summary>
    internal int CountPress(SceneObject? pressed)
    {
        var now = Clock.RealTime;
        _presses = pressed == _lastPressed && now - _lastPressTime <= QuickPair ? _presses + 1 : 1;
        (_lastPressed, _lastPressTime) = (pressed, now);
        return _presses;
    }

    /// <summary>The object itself or the nearest one above it with a working component of a kind.</summary>
    internal static SceneObject? FindHandler<T>(SceneObject? item) where T : class
    {
        for (; item is not null; item = item.Parent)
            foreach (var component in item.ComponentList)
                if (component is T && component.IsActiveAndEnabled) return item;
        return null;
    }

    /// <summary>Calls every working component of a kind on an object; one that fails does not keep the others from it.</summary>
    internal static void Send<T, TArgument>(SceneObject? target, TArgument argument, Action<T, TArgument> call) where T : class
    {
        if (target is not { IsAlive: true }) return;
        var components = target.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not T handler || !components[i].IsActiveAndEnabled) continue;
            try { call(handler, argument); }
            catch (Exception exception) { Log.Exception(exception, $"{handler.GetType().Name} on '{target.Name}': {exception.Message}"); }
        }
    }
}
