using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Keys the program knows; letters carry their character in <see cref="KeyPress.Character"/>.</summary>
public enum Key
{
    None, Escape, Enter, Tab, Space, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    A, C, V, X, Y, Z, Other,
}

[Flags]
public enum KeyModifiers { None = 0, Shift = 1, Control = 2, Alt = 4 }

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>A finger on the screen, or the mouse while its main button is held. Positions are canvas units, y up.</summary>
public readonly record struct Touch(int Id, Vector2 Position, TouchPhase Phase);

/// <summary>What the window, or a test, reports. Positions are canvas units, y up.</summary>
public abstract record InputEvent;
public sealed record PointerPressed(int Id, Vector2 Position) : InputEvent
{
    /// <summary>Whatever lies there is not pressed.</summary>
    internal bool OnlyDrags { get; init; }
    /// <summary>It is meant for what lies there, however new that is.</summary>
    internal bool IsAimed { get; init; }
}
public sealed record PointerMoved(int Id, Vector2 Position) : InputEvent;
public sealed record PointerReleased(int Id, Vector2 Position, bool Cancelled = false) : InputEvent;
/// <summary>Steps of the wheel: positive y scrolls up.</summary>
public sealed record WheelTurned(Vector2 Position, Vector2 Steps) : InputEvent;
public sealed record KeyPress(Key Key, KeyModifiers Modifiers = KeyModifiers.None, bool IsRepeat = false, char Character = '\0')
    : InputEvent;
public sealed record KeyRelease(Key Key) : InputEvent;
public sealed record TextTyped(string Text) : InputEvent;
/// <summary>Text being composed by an input method, not yet typed.</summary>
public sealed record TextComposed(string Text, int Caret) : InputEvent;

/// <summary>The input of the current frame.</summary>
public sealed class InputState
{
    /// <summary>The id of the mouse among the touches.</summary>
    public const int Mouse = 0;

    /// <summary>What goes on starting for longer is no screen, and must not keep the taps for good.</summary>
    private const int MostFramesToStart = 10;

    private readonly Stage _stage;
    private readonly List<InputEvent> _incoming = [];
    private readonly List<InputEvent> _events = [];
    private readonly List<Touch> _touches = [];
    private readonly HashSet<Key> _pressed = [];
    private int _framesOfStarting;

    internal InputState(Stage stage) => (_stage, DoubleTaps, Surprises) = (stage, new UI.DoubleTaps(stage), new UI.Surprises(stage));

    internal UI.DoubleTaps DoubleTaps { get; }
    internal UI.Surprises Surprises { get; }

    /// <summary>Every event of this frame in order.</summary>
    public IReadOnlyList<InputEvent> Events => _events;
    public IReadOnlyList<Touch> Touches => _touches;
    internal bool HasTouches => _touches.Count > 0;
    public Vector2 PointerPosition { get; private set; }

    /// <summary>Off: only the first finger counts.</summary>
    public bool MultiTouch { get; set; } = true;

    public void Push(InputEvent input)
    {
        _incoming.Add(input);
        _stage.Rest.Disturb();
    }

    public bool WentDown(Key key) => _pressed.Contains(key);

    internal void Deliver()
    {
        _framesOfStarting = _stage.Life.HasToStart ? _framesOfStarting + 1 : 0;
        var taken = 0;
        while (taken < _incoming.Count && !WaitsForNextFrame(_incoming[taken]))
        {
            var input = _incoming[taken++];
            try
            {
                if (Take(input)) _events.Add(input);
            }
            catch (Exception exception) { Log.Exception(exception, $"An input came to nothing: {exception.Message}"); }
        }
        _incoming.RemoveRange(0, taken);
        Surprises.Follow(_events);
        if (HasDeeds()) Surprises.Expect();
        UI.EventSystem.Current?.Process(_stage.GuiPass.PassOn(_events));
        if (!WentDown(Key.Escape)) return;
        try { UI.BackKey.Press(_stage); }
        catch (Exception exception) { Log.Exception(exception, $"The back key failed: {exception.Message}"); }
    }

    /// <summary>A mouse that only moves on does nothing.</summary>
    private bool HasDeeds()
    {
        foreach (var input in _events)
            if (input is not PointerMoved || HasTouches) return true;
        return false;
    }

    private bool WaitsForNextFrame(InputEvent input) => input switch
    {
        // everybody who watches touches sees a tap begin, even one that is shorter than a frame
        PointerReleased release when _touches.Exists(t => t.Id == release.Id && t.Phase == TouchPhase.Began) => true,
        // a screen that begins anew listens again once it has started; but a flick must not lose its speed, nor the next press come late
        PointerReleased release => _framesOfStarting is > 0 and < MostFramesToStart
            && UI.EventSystem.Current?.IsDragging(release.Id) != true && !_incoming.Exists(static other => other is PointerPressed),
        // a press meets what the tap before it has made of the screen
        PointerPressed => _events.Exists(static earlier => earlier is PointerReleased),
        _ => false,
    };

    private bool Take(InputEvent input)
    {
        switch (input)
        {
            case PointerPressed press:
                if (!MultiTouch && _touches.Exists(IsHeld)) return false;
                if (!DoubleTaps.Admits(press)) return false;
                Begin(press);
                break;
            case PointerMoved move:
                if (!MultiTouch && _touches.Exists(IsHeld) && !IsDown(move.Id)) return false;
                if (DoubleTaps.FindDrag(move) is { } drag)
                {
                    Begin(drag);
                    _events.Add(drag);
                }
                if (IsDown(move.Id)) DoubleTaps.Follow(move);
                PointerPosition = move.Position;
                Change(move.Id, move.Position, TouchPhase.Moved);
                break;
            case PointerReleased release:
                DoubleTaps.Finish(release);
                if (!IsDown(release.Id)) return false;
                PointerPosition = release.Position;
                Change(release.Id, release.Position, release.Cancelled ? TouchPhase.Cancelled : TouchPhase.Ended);
                break;
            case KeyPress key:
                if (!key.IsRepeat) _pressed.Add(key.Key);
                break;
        }
        return true;
    }

    private void Begin(PointerPressed press)
    {
        PointerPosition = press.Position;
        _touches.RemoveAll(t => t.Id == press.Id);
        _touches.Add(new Touch(press.Id, press.Position, TouchPhase.Began));
    }

    private static bool IsHeld(Touch touch) => touch.Phase is not (TouchPhase.Ended or TouchPhase.Cancelled);

    private bool IsDown(int id)
    {
        foreach (var touch in _touches)
            if (touch.Id == id) return IsHeld(touch);
        return false;
    }

    private void Change(int id, Vector2 position, TouchPhase phase)
    {
        // the mouse moves on once its button is up
        var at = _touches.FindIndex(t => t.Id == id && IsHeld(t));
        if (at < 0) return;
        // a touch that began in this frame is seen as such, even if it moved already
        var kept = _touches[at].Phase == TouchPhase.Began && phase == TouchPhase.Moved ? TouchPhase.Began : phase;
        _touches[at] = new Touch(id, position, kept);
    }

    internal void EndFrame()
    {
        Surprises.EndFrame(HasDeeds());
        _events.Clear();
        _pressed.Clear();
        for (var i = _touches.Count - 1; i >= 0; i--)
        {
            if (IsHeld(_touches[i])) _touches[i] = _touches[i] with { Phase = TouchPhase.Stationary };
            else _touches.RemoveAt(i);
        }
    }
}
