using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine.UI;

/// <summary>
/// Keeps presses from what has come under the finger by itself: a hand touches where the eye saw its target a moment before. What
/// somebody's own tap or key has brought is what he waits for, and takes his next tap at once. A dialog that comes by itself takes
/// no key from whoever is still typing.
/// </summary>
internal sealed class Surprises(Stage stage)
{
    private const double SecondsToSee = 0.3, SecondsOfConsequences = 0.05, SecondsToOpen = 1, SecondsOfStillness = 0.5;

    // whoever has started the program waits for its first screen
    private double _expectedUntil = Clock.RealTime + SecondsToOpen, _uncoveredAt = double.MinValue, _keyAt = double.MinValue;
    private bool _isWriting;

    private bool IsExpected => stage.BusySince <= _expectedUntil;

    /// <summary>Nobody had used the keyboard for a while before this frame, so its keys are meant for the dialog that is open.</summary>
    public bool WasKeyboardStill { get; private set; }

    /// <summary>Whatever changes now comes of what the user does.</summary>
    public void Expect() => _expectedUntil = Clock.RealTime + SecondsOfConsequences;

    /// <summary>Keys that only move the focus are no haste.</summary>
    public void Follow(List<InputEvent> events)
    {
        WasKeyboardStill = stage.BusySince - _keyAt >= SecondsOfStillness;
        foreach (var input in events)
            switch (input)
            {
                case KeyPress { Key: Key.Tab or Key.Left or Key.Right or Key.Up or Key.Down }: break;
                case KeyPress { Key: Key.Enter or Key.Space or Key.Escape }: (_keyAt, _isWriting) = (Clock.RealTime, false); break;
                case KeyPress or TextTyped or TextComposed: (_keyAt, _isWriting) = (Clock.RealTime, true); break;
                case PointerPressed or PointerReleased: _isWriting = false; break;
            }
    }

    /// <summary>A dialog has come. Whoever has brought it with a key can answer with the next one; writing brings none.</summary>
    public void OpenDialog()
    {
        if (IsExpected && !_isWriting) _keyAt = double.MinValue;
    }

    public void EndFrame(bool hadInput)
    {
        // a screen takes some frames to open, however long each may be
        if (hadInput || (IsExpected && (stage.Scenes.IsLoading || stage.Life.HasToStart))) Expect();
    }

    /// <summary>What the user opens may have to be filled by the arena first.</summary>
    public void Show(SceneObject opened)
    {
        if (IsExpected) opened.Rect.AwaitedUntil = Clock.RealTime + SecondsToOpen;
    }

    /// <summary>A control has come.</summary>
    public void Come(SceneObject control)
    {
        if (!IsAwaited(control)) Change(control);
    }

    /// <summary>The object stands for something else.</summary>
    public void Change(SceneObject item)
    {
        if (!IsExpected) item.Rect.NewSince = Clock.RealTime;
    }

    /// <summary>The layout has moved what still is what it was.</summary>
    public void Move(RectTransform moved, Vector2 way)
    {
        if (way != Vector2.Zero && !IsExpected && !IsAwaited(moved.Host)) moved.Shift = (Clock.RealTime, ShiftOf(moved) + way);
    }

    /// <summary>Something that lay over the screen has gone.</summary>
    public void Uncover()
    {
        if (!IsExpected) _uncoveredAt = Clock.RealTime;
    }

    /// <summary>Whether the control under the finger was not there, or was something else, when the hand set out.</summary>
    public bool Include(SceneObject control, Vector2 place)
    {
        if (IsRecent(_uncoveredAt) || (control.Get<Button>()?.Label?.Host is { } label && IsRecent(label.Rect.NewSince))) return true;
        var way = Vector2.Zero;
        for (var item = control; item is not null; item = item.Parent)
        {
            if (IsRecent(item.Rect.NewSince)) return true;
            way += ShiftOf(item.Rect) + CarriedWay(item.Rect);
        }
        return way != Vector2.Zero && !control.Rect.WorldRect.Contains(place + way);
    }

    private static bool IsAwaited(SceneObject? item)
    {
        for (; item is not null; item = item.Parent)
            if (item.Rect.AwaitedUntil > Clock.RealTime) return true;
        return false;
    }

    private Vector2 ShiftOf(RectTransform rect) => IsRecent(rect.Shift.At) ? rect.Shift.Way : default;

    /// <summary>About how far a list has carried it since the eye chose.</summary>
    private Vector2 CarriedWay(RectTransform rect) =>
        rect.Carried.Speed * (float)Math.Max(0, SecondsToSee - (stage.BusySince - rect.Carried.At));

    private bool IsRecent(double time) => stage.BusySince - time < SecondsToSee;
}
