/*
 * Takes one input event at a time and offers it first to the components on the focused object. A
 * key press that none of them uses then moves the focus, submits, or goes to the scroll views from
 * the inside out. Tab and the arrows choose from the same list of usable, uncovered controls and
 * scroll the chosen one into view. The selection itself lives in the event system.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine.UI;

/// <summary>Gives keys to the widget with the focus; what it leaves moves the focus or scrolls.</summary>
internal static class KeyInput
{
    public static void Process(EventSystem system, InputEvent input)
    {
        // Stands before the offer, so a refused Enter or Space does not reach even the focused
        // widget; typed text still does.
        if (system.RefusesAnswers && input is KeyPress { Key: Key.Enter or Key.Space }) return;
        if (system.Selected is { ActiveInHierarchy: false }) system.Select(null);
        var focus = system.Focus;
        if (Offer(focus, input)) return;
        if (input is not KeyPress press) return;
        switch (press.Key)
        {
            case Key.Tab: MoveAlong(system, press.Modifiers.HasFlag(KeyModifiers.Shift) ? -1 : 1); break;
            // A held key fails this condition and falls to the default case, so repeats submit
            // nothing.
            case Key.Enter or Key.Space when !press.IsRepeat:
                if (focus is null) MoveAlong(system, 1);
                else EventSystem.Send<ISubmitHandler, object?>(focus, null, static (h, _) => h.OnSubmit());
                break;
            // The move happens inside the condition: when nothing lies that way it returns false,
            // and the arrow scrolls instead.
            case Key.Left or Key.Right or Key.Up or Key.Down when MoveToward(system, Direction(press.Key)): break;
            default: Scroll(system, focus, input); break;
        }
    }

    private static bool Offer(SceneObject? item, InputEvent input)
    {
        // A handler may destroy the object or change its components, so both are checked again at
        // each step. One that throws counts as not having used the input.
        for (var i = 0; item is { IsAlive: true } && i < item.ComponentList.Count; i++)
        {
            if (item.ComponentList[i] is not IFocusInput focus || !item.ComponentList[i].IsActiveAndEnabled) continue;
            try { if (focus.OnInput(input)) return true; }
            catch (Exception exception) { Log.Exception(exception, $"{focus.GetType().Name} on '{item.Name}': {exception.Message}"); }
        }
        return false;
    }

    /// <summary>Without a focus the keys scroll what lies under the pointer, or else the first list there is.</summary>
    private static void Scroll(EventSystem system, SceneObject? focus, InputEvent input)
    {
        var stage = system.Host.Stage!;
        var from = focus?.Parent ?? HitTest.First(stage, stage.Input.PointerPosition);
        var view = EventSystem.FindHandler<ScrollView>(from) ?? FirstInSight(stage);
        for (; view is not null; view = EventSystem.FindHandler<ScrollView>(view.Parent))
            if (Offer(view, input)) return;
    }

    private static SceneObject? FirstInSight(Stage stage)
    {
        foreach (var view in stage.FindAll<ScrollView>())
            if (view.IsActiveAndEnabled && !IsCovered(view.Host)) return view.Host;
        return null;
    }

    private static void MoveAlong(EventSystem system, int step)
    {
        var items = Candidates(system);
        if (items.Count == 0) return;
        var at = items.FindIndex(s => s.Host == system.Selected);
        if (at < 0 && step < 0) at = 0;
        // With five items and none selected, a step forward gives (-1 + 1 + 5) % 5 = 0, the first;
        // a step back starts from 0 and gives 4, the last.
        Focus(system, items[(at + step + items.Count) % items.Count]);
    }

    private static bool MoveToward(EventSystem system, Vector2 direction)
    {
        if (system.Selected is not { } from) return false;
        var start = from.Rect.WorldRect.Center;
        Selectable? nearest = null;
        var least = float.MaxValue;
        foreach (var item in Candidates(system))
        {
            if (item.Host == from) continue;
            var way = item.Rect.WorldRect.Center - start;
            var ahead = Vector2.Dot(way, direction);
            // Leaves out what is level with the start or behind it. Going right, a centre 100
            // ahead and 30 aside costs 100 + 2 * 30 = 160 and loses to one straight ahead at 140.
            if (ahead <= 1) continue;
            // what lies beside the line counts as farther away
            var distance = ahead + 2 * (way - ahead * direction).Length();
            if (distance < least) (nearest, least) = (item, distance);
        }
        if (nearest is not null) Focus(system, nearest);
        return nearest is not null;
    }

    private static Vector2 Direction(Key key) => key switch
    {
        Key.Left => new Vector2(-1, 0),
        Key.Right => new Vector2(1, 0),
        Key.Up => new Vector2(0, 1),
        _ => new Vector2(0, -1),
    };

    private static void Focus(EventSystem system, Selectable item)
    {
        system.MoveOnTo(item.Host, byKeys: true);
        for (var view = item.Host.GetInParents<ScrollView>(); view is not null; view = view.Host.Parent?.GetInParents<ScrollView>())
            view.Reveal(item.Rect);
    }

    private static List<Selectable> Candidates(EventSystem system) =>
        system.Host.Stage!.FindAll<Selectable>()
            .FindAll(static s => s.IsActiveAndEnabled && s.IsInteractable && !s.IsPassedByKeys && !IsCovered(s.Host));

    /// <summary>A pop-up keeps the whole screen from being used; a notification may cover a field for a while that is typed into.</summary>
    internal static bool IsBehindGlass(SceneObject item) => IsCovered(item) && IsCovered(item, Vector2.One);

    /// <summary>A canvas above it, such as a pop-up's glass, keeps touches from the object.</summary>
    private static bool IsCovered(SceneObject item) => IsCovered(item, item.Rect.WorldRect.Center);

    private static bool IsCovered(SceneObject item, Vector2 place)
    {
        var stage = item.Stage!;
        // An item scrolled off the screen is tested one unit inside the nearest edge, where a
        // covering canvas can still be hit.
        var point = Vector2.Clamp(place, Vector2.One, stage.Screen.CanvasSize - Vector2.One);
        var canvases = stage.Canvases.All;
        // Stops at the canvas that holds the item: with A, B, C and the item in B, only C is
        // tested.
        for (var i = canvases.Count - 1; i >= 0 && !item.IsWithin(canvases[i].Host); i--)
            if (HitTest.First(canvases[i], point) is not null) return true;
        return false;
    }
}
