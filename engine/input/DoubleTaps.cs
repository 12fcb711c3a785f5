using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Engine.UI;

/// <summary>
/// Keeps the second half of a double tap from what the first has brought under the finger. A press that follows another closely, at
/// about the same place, counts only for a control that lay there already and still stands for the same thing.
/// </summary>
internal sealed class DoubleTaps(Stage stage)
{
    /// <summary>From when the finger lifts, which is when things change.</summary>
    private const double Seconds = 0.35;
    /// <summary>Whoever still taps then has seen what is there.</summary>
    private const double SecondsOfRefusal = 1;
    private const float Reach = 60;

    /// <summary>A control as a press found it.</summary>
    private sealed record Target(SceneObject Object, Rect Place, Meaning Meaning);

    private List<Target> _around = [];
    private PointerPressed? _last, _refused;
    private Vector2 _canvasSize;
    private double _until;
    private double? _refusedSince;

    /// <summary>The next press is nobody's second half.</summary>
    public void Forget() => _last = null;

    public bool Admits(PointerPressed press)
    {
        if (FollowsClosely(press))
        {
            var control = ControlAt(press.Position);
            var before = _around.Find(target => target.Object == control);
            if (before?.Meaning.LeadsElsewhere == true || (control != FormerControlAt(press.Position) && HasAnythingMoved()))
            {
                _refused = press;
                _refusedSince ??= Clock.RealTime;
                // whoever then taps elsewhere has seen that the screen has turned
                if (stage.Screen.CanvasSize != _canvasSize) (_last, _canvasSize) = (press, stage.Screen.CanvasSize);
                return false;
            }
        }
        (_last, _refused, _canvasSize, _until) = (press, null, stage.Screen.CanvasSize, Clock.RealTime + Seconds);
        _refusedSince = null;
        _around = LookAround(press.Position);
        return true;
    }

    /// <summary>A press that was not admitted, when its finger begins to drag: it taps nothing, but a list follows it.</summary>
    public PointerPressed? FindDrag(PointerMoved move)
    {
        if (_refused is not { } press || press.Id != move.Id
            || Vector2.Distance(move.Position, press.Position) < EventSystem.Current?.DragThreshold) return null;
        _refused = null;
        Forget();
        return press with { OnlyDrags = true };
    }

    /// <summary>A finger that has slid away does not tap.</summary>
    public void Follow(PointerMoved move)
    {
        if (_last is not null && Vector2.Distance(move.Position, _last.Position) > Reach) ForgetDrag(move.Id);
    }

    /// <summary>A drag is no tap, however short: a list is flicked again and again from one place.</summary>
    public void ForgetDrag(int finger)
    {
        if (finger == _last?.Id) Forget();
    }

    public void Finish(PointerReleased release)
    {
        if (release.Id == _refused?.Id)
        {
            // whoever taps on has not seen the change yet
            (_refused, _until) = (null, Math.Min(Clock.RealTime + Seconds, _refusedSince!.Value + SecondsOfRefusal));
            return;
        }
        if (release.Id != _last?.Id) return;
        // whoever holds on for so long has seen what came meanwhile
        if (Clock.RealTime >= _until) _around = LookAround(_last.Position);
        _until = Clock.RealTime + Seconds;
    }

    // once the screen has turned, the same spot on the glass is another place
    private bool FollowsClosely(PointerPressed press) =>
        _last is not null && stage.BusySince < _until
        && (Vector2.Distance(press.Position, _last.Position) <= Reach || stage.Screen.CanvasSize != _canvasSize);

    /// <summary>Of a row and the button on it, the button. Only a guess: a control may be partly covered, or reach further.</summary>
    private SceneObject? FormerControlAt(Vector2 place) =>
        _around.Where(target => target.Place.Contains(place)).MinBy(static target => target.Place.Width * target.Place.Height)?.Object;

    private bool HasAnythingMoved() => !LookAround(_last!.Position).Select(static now => (now.Object, now.Place))
        .SequenceEqual(_around.Select(static before => (before.Object, before.Place)));

    /// <summary>No control is so small that it fits between these nine points.</summary>
    private List<Target> LookAround(Vector2 place)
    {
        var around = new List<Target>();
        for (var x = -1; x <= 1; x++)
            for (var y = -1; y <= 1; y++)
                if (ControlAt(place + new Vector2(x, y) * Reach) is { } found && !around.Exists(known => known.Object == found))
                    around.Add(new Target(found, found.Rect.WorldRect, new Meaning(found)));
        return around;
    }

    private SceneObject? ControlAt(Vector2 place) => EventSystem.FindHandler<IPointerDownHandler>(HitTest.First(stage, place));
}
