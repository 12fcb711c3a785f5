using System;
using System.Collections.Generic;
using System.Numerics;
using Engine.UI;

namespace Engine;

public sealed partial class StageDriver
{
    public const int FirstFinger = 1, SecondFinger = 2;

    /// <summary>
    /// Taps what has this text or name; fails when it is not there or something lies over it. The tap is aimed, so unlike
    /// <see cref="TapAt"/> it is never the second half of a double tap, and meets also what has only just come.
    /// </summary>
    public void Tap(string textOrName) => Tap(Find(textOrName));

    public void Tap(Component widget) => Tap(widget.Host);

    public void Tap(SceneObject target)
    {
        var point = MiddleOf(target);
        var hit = HitTest.First(Stage, point);
        if (!Reaches(hit, target))
            throw new InvalidOperationException(
                $"'{target.Name}' cannot be touched: '{hit?.Name ?? "nothing"}' is there.{Environment.NewLine}{Describe()}");
        Stage.Input.DoubleTaps.Forget();
        Send(new PointerPressed(FirstFinger, point) { IsAimed = true });
        Release(point);
    }

    /// <summary>What has this text or name and would take a tap now: it is enabled and nothing lies over it.</summary>
    public SceneObject? FindTappable(string textOrName) => FindAll(textOrName).Find(TakesTap);

    /// <summary>Every control that would take a tap now.</summary>
    public List<Selectable> FindTappableControls() =>
        Stage.FindAll<Selectable>()
            .FindAll(control => control.IsInteractable && ShownArea(control.Host) is not null && TakesTap(control.Host));

    private bool TakesTap(SceneObject target) =>
        HitTest.First(Stage, MiddleOf(target)) is { } hit && Reaches(hit, target)
        && (hit.GetInParents<Selectable>()?.IsInteractable ?? Clickable(hit) is not null);

    private static bool Reaches(SceneObject? hit, SceneObject target) =>
        hit is not null && (hit.IsWithin(target) || Clickable(hit) == Clickable(target));

    private static SceneObject? Clickable(SceneObject item) => EventSystem.FindHandler<IPointerClickHandler>(item);

    public void TapAt(Vector2 point, double seconds = 0)
    {
        PressAt(point);
        if (seconds > 0) Seconds(seconds);
        Release(point);
    }

    /// <summary>Two taps at a person's pace.</summary>
    public void DoubleTapAt(Vector2 point, double gap = 0.15)
    {
        Stage.Input.DoubleTaps.Forget();
        TapAt(point);
        Seconds(gap);
        TapAt(point);
    }

    public void PressAt(Vector2 point, int finger = FirstFinger) => Send(new PointerPressed(finger, point));
    public void MoveTo(Vector2 point, int finger = FirstFinger) => Send(new PointerMoved(finger, point));
    public void Release(Vector2 point, int finger = FirstFinger) => Send(new PointerReleased(finger, point));

    /// <summary>Two fingers come down on two things and leave them in the same frame.</summary>
    public void TapTogether(string first, string second)
    {
        var (one, other) = (MiddleOf(Find(first)), MiddleOf(Find(second)));
        Send(new PointerPressed(FirstFinger, one), new PointerPressed(SecondFinger, other));
        Send(new PointerReleased(FirstFinger, one), new PointerReleased(SecondFinger, other));
    }

    /// <summary>Draws a finger across the screen in some frames.</summary>
    public void Drag(Vector2 from, Vector2 to, int frames = 10, bool release = true)
    {
        PressAt(from);
        for (var i = 1; i <= frames; i++) MoveTo(Vector2.Lerp(from, to, (float)i / frames));
        if (release) Release(to);
    }

    public void Drag(SceneObject target, Vector2 way, int frames = 10) => Drag(MiddleOf(target), MiddleOf(target) + way, frames);

    /// <summary>Turns the wheel over something; positive steps scroll up.</summary>
    public void Wheel(SceneObject target, float steps) => Send(new WheelTurned(MiddleOf(target), new Vector2(0, steps)));

    public void Press(Key key, KeyModifiers modifiers = KeyModifiers.None, char character = '\0')
    {
        Send(new KeyPress(key, modifiers, Character: character));
        Send(new KeyRelease(key));
    }

    /// <summary>Types into whatever has the focus.</summary>
    public void Type(string text)
    {
        foreach (var character in text) Send(new TextTyped(character.ToString()));
    }

    private void Send(params ReadOnlySpan<InputEvent> inputs)
    {
        foreach (var input in inputs) Stage.Input.Push(input);
        Frames();
    }

    /// <summary>Where a finger would touch something.</summary>
    public Vector2 MiddleOf(SceneObject target)
    {
        if (ShownArea(target) is { } area) return area.Center;
        throw new InvalidOperationException($"'{target.Name}' is not on the screen.{Environment.NewLine}{Describe()}");
    }
}
