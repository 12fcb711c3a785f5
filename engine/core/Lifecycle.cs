/*
 * Takes components from waking to their end, guided by flags on the component that let repeated
 * calls return early. Adding or activating wakes a component and turns it on, which queues it;
 * StartPass then starts it and enters it in a call list for each frame call its class overrides.
 * Turning off leaves it in those lists, where Call passes over it until it is on again. Ending
 * marks it dead, and the next Call drops it. An exception in a handler is reported and the
 * remaining components still get their calls.
 */
using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>Tells components that they wake, are on, start, step, are off and end, in the order the whole program relies on.</summary>
internal sealed class Lifecycle
{
    private readonly CallList _frame = new(), _late = new(), _fixed = new(), _gui = new();
    /// <summary>
    /// The two lists swap roles in StartPass, so handlers can add to one while the other is walked.
    /// </summary>
    private List<Component> _toStart = [], _starting = [];

    public bool HasGui => _gui.IsNeeded;
    public bool HasToStart => _toStart.Count > 0;
    public bool HasFrameCalls => _frame.IsNeeded || _late.IsNeeded;
    /// <summary>Fixed steps that are left out too long are lost.</summary>
    public bool NeedsSteadyCalls => _fixed.IsNeeded || HasGui;

    public void Added(Component component)
    {
        Wake(component);
        TurnOn(component);
    }

    /// <summary>
    /// Before the component has woken this does nothing: TurnOn asks for Woken, TurnOff for
    /// TurnedOn.
    /// </summary>
    public void EnabledChanged(Component component)
    {
        if (component.Enabled) TurnOn(component);
        else TurnOff(component);
    }

    /// <summary>
    /// The tree must already show the new state, since waking and turning on read
    /// ActiveInHierarchy.
    /// </summary>
    public void ActivationChanged(SceneObject top, bool active)
    {
        // Collected first, so that handlers may add or remove components and children while the
        // loops below run.
        var components = new List<Component>();
        CollectAll(top, components);
        if (!active)
        {
            foreach (var component in components) TurnOff(component);
            top.Stage?.Routines.StopIdle();
            return;
        }
        // all wake before any is told that it is on; a wake-up may switch parts of the tree off again
        foreach (var component in components) if (component.Host.ActiveInHierarchy) Wake(component);
        foreach (var component in components) if (component.Host.ActiveInHierarchy) TurnOn(component);
    }

    private static void CollectAll(SceneObject item, List<Component> found)
    {
        foreach (var component in item.Components) if (component.IsAlive) found.Add(component);
        foreach (var child in item.Children) CollectAll(child, found);
    }

    private static void Wake(Component component)
    {
        if (component.Woken || !component.IsAlive) return;
        // Set before the call, so that a handler which switches its object off and on is not woken
        // a second time.
        component.Woken = true;
        try { component.HandleWake(); }
        catch (Exception exception) { Report(component, exception); }
    }

    private void TurnOn(Component component)
    {
        if (component.TurnedOn || !component.Woken || !component.IsActiveAndEnabled) return;
        component.TurnedOn = true;
        // A component switched off and on again before the pass keeps its place in the queue
        // instead of getting a second one.
        if (!component.Started && !component.InStartQueue)
        {
            component.InStartQueue = true;
            _toStart.Add(component);
        }
        try { component.HandleEnable(); }
        catch (Exception exception) { Report(component, exception); }
    }

    private static void TurnOff(Component component)
    {
        if (!component.TurnedOn) return;
        component.TurnedOn = false;
        try { component.HandleDisable(); }
        catch (Exception exception) { Report(component, exception); }
    }

    /// <summary>Starts what woke since the last pass. What comes into being meanwhile starts in the next frame.</summary>
    public void StartPass()
    {
        (_starting, _toStart) = (_toStart, _starting);
        foreach (var component in _starting)
        {
            component.InStartQueue = false;
            // One that is off now leaves the queue unstarted; as InStartQueue is already cleared,
            // its next TurnOn queues it again.
            if (component.Started || !component.TurnedOn || !component.IsAlive) continue;
            component.Started = true;
            // Comes before HandleStart, so an exception there does not cost the component its
            // frame calls. Started keeps it from being entered twice.
            Subscribe(component);
            try { component.HandleStart(); }
            catch (Exception exception) { Report(component, exception); }
        }
        _starting.Clear();
    }

    private void Subscribe(Component component)
    {
        if (component.Wanted == Notifications.None) return;
        if (component.Wanted.HasFlag(Notifications.Frame)) _frame.Add(component);
        if (component.Wanted.HasFlag(Notifications.LateFrame)) _late.Add(component);
        if (component.Wanted.HasFlag(Notifications.FixedStep)) _fixed.Add(component);
        if (component.Wanted.HasFlag(Notifications.Gui)) _gui.Add(component);
    }

    public void FixedStep() => _fixed.Call(static c => c.HandleFixedStep());
    public void Frame() => _frame.Call(static c => c.HandleFrame());
    public void LateFrame() => _late.Call(static c => c.HandleLateFrame());
    public void Gui() => _gui.Call(static c => c.HandleGui());

    public void End(Component component)
    {
        if (!component.IsAlive) return;
        TurnOff(component);
        Finish(component);
        component.Host.Forget(component);
    }

    public void End(SceneObject top)
    {
        if (!top.IsAlive) return;
        var components = new List<Component>();
        CollectAll(top, components);
        // The whole tree is told that it is off before the first HandleDestroy runs.
        foreach (var component in components) TurnOff(component);
        foreach (var component in components) Finish(component);
        top.End();
    }

    private static void Finish(Component component)
    {
        if (!component.IsAlive) return;
        try { if (component.Woken) component.HandleDestroy(); }
        catch (Exception exception) { Report(component, exception); }
        // Cleared only now, so HandleDestroy still finds its component alive. One that never woke
        // ends without that call.
        component.IsAlive = false;
    }

    /// <summary>
    /// Unlike the frame calls, this also reaches living components that are off or have not
    /// started.
    /// </summary>
    public static void Tell(IEnumerable<Component> components, Action<Component> call)
    {
        foreach (var component in components)
        {
            if (!component.IsAlive) continue;
            try { call(component); }
            catch (Exception exception) { Report(component, exception); }
        }
    }

    private static void Report(Component component, Exception exception) =>
        Log.Exception(exception, $"{component.GetType().Name} on '{component.Host?.Name}': {exception.Message}");

    /// <summary>Started components that want one kind of call, in their order; safe to change while it runs.</summary>
    private sealed class CallList
    {
        private readonly List<Component> _items = [];

        public bool IsNeeded => _items.Exists(static c => c.TurnedOn);

        public void Add(Component component)
        {
            // Searches from the end and stops at an equal order, so equals keep the order in which
            // they started: adding 0 to 0, 0, 5 puts it at index 2.
            var at = _items.Count;
            while (at > 0 && _items[at - 1].FrameOrder > component.FrameOrder) at--;
            _items.Insert(at, component);
        }

        public void Call(Action<Component> call)
        {
            var gone = false;
            for (var i = 0; i < _items.Count; i++)
            {
                var component = _items[i];
                if (!component.IsAlive) { gone = true; continue; }
                if (!component.TurnedOn) continue;
                try { call(component); }
                catch (Exception exception) { Report(component, exception); }
            }
            // Dead components are removed only after the loop, so that no index shifts while it
            // runs.
            if (gone) _items.RemoveAll(static c => !c.IsAlive);
        }
    }
}
