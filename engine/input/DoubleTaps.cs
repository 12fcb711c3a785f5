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
    private const float Reach = 60;

    /// <summary>A control as a press found it.</summary>
    private sealed record Target(SceneObject Object, Rect Place, List<object?> Subjects)
    {
        public bool IsUnchanged => SubjectsOf(Object).SequenceEqual(Subjects);
    }

    private List<Target> _around = [];
    private PointerPressed? _last;
    private Target? _pressedAgain;
    private Vector2 _canvasSize;
    private double _until;

    /// <summary>The next press is nobody's second half.</summary>
    public void Forget() => (_last, _pressedAgain) = (null, null);

    public bool Admits(PointerPressed press)
    {
        Target? again = null;
        if (FollowsClosely(press))
        {
            var control = ControlAt(press.Position);
            again = _around.Find(target => target.Object == control);
            if (again is { IsUnchanged: false } || (control != FormerControlAt(press.Position) && HasAnythingMoved())) return false;
        }
        (_last, _pressedAgain, _canvasSize, _until) = (press, again, stage.Screen.CanvasSize, Clock.RealTime + Seconds);
        _around = LookAround(press.Position);
        return true;
    }

    /// <summary>A drag is no tap: a list is flicked again and again from one place.</summary>
    public void Follow(PointerMoved move)
    {
        if (move.Id == _last?.Id && Vector2.Distance(move.Position, _last.Position) > Reach) Forget();
    }

    /// <summary>Cancels a second half if what the first has set off took effect while the finger was down.</summary>
    public PointerReleased Finish(PointerReleased release)
    {
        if (release.Id != _last?.Id) return release;
        // whoever holds on for so long has seen what came meanwhile
        if (Clock.RealTime >= _until) _around = LookAround(_last.Position);
        _until = Clock.RealTime + Seconds;
        return _pressedAgain is { IsUnchanged: false } ? release with { Cancelled = true } : release;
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
                    around.Add(new Target(found, found.Rect.WorldRect, SubjectsOf(found)));
        return around;
    }

    private SceneObject? ControlAt(Vector2 place) => EventSystem.FindHandler<IPointerDownHandler>(HitTest.First(stage, place));

    private static List<object?> SubjectsOf(SceneObject control)
    {
        var subjects = new List<object?>();
        for (var item = control; item is not null; item = item.Parent)
            foreach (var component in item.ComponentList)
                if (component is IHasSubject owner) subjects.Add(owner.SubjectOf(control));
        return subjects;
    }
}
