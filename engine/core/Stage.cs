using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Threading;
using Engine.UI;

namespace Engine;

/// <summary>
/// The running program: one tree, one loop. Whoever drives it, the window or a test, calls <see cref="Step"/> once a frame.
/// All of it is bound to the thread that made it.
/// </summary>
public sealed class Stage : IDisposable
{
    public const double FixedStepLength = 0.02;
    private const int MostFixedSteps = 5;

    private static Stage? _current;
    private readonly Thread _thread = Thread.CurrentThread;
    private readonly List<Removal> _removals = [];
    private double _fixedDebt, _lastFrameAt, _lastFrameTook;
    private bool _quitting;

    public Stage()
    {
        if (_current is not null) throw new InvalidOperationException("A stage is running already; dispose it first.");
        _lastFrameAt = Clock.RealTime;
        Rest = new Rest(this);
        Routines = new Routines(this);
        Scenes = new SceneLoader(this);
        Input = new InputState(this);
        GuiPass = new GuiPass(this);
        Canvases = new CanvasOrder(this);
        EventSystems = new EventSystems(this);
        // last, as other threads may call from here on
        _current = this;
    }

    public static Stage Current => _current ?? throw new InvalidOperationException("No stage is running.");
    public static bool IsRunning => _current is { _quitting: false };

    /// <summary>Everything else that is process-wide resets itself here, after the last object is gone.</summary>
    public static event Action? Closed;

    internal Lifecycle Life { get; } = new();
    internal Rest Rest { get; }
    internal List<SceneObject> RootList { get; } = [];
    public IReadOnlyList<SceneObject> Roots => RootList;
    public Routines Routines { get; }
    public Tweens Tweens { get; } = new();
    public SceneLoader Scenes { get; }
    public InputState Input { get; }
    internal GuiPass GuiPass { get; }
    public LayoutQueue Layout { get; } = new();
    public CanvasOrder Canvases { get; }
    internal EventSystems EventSystems { get; }
    public StageScreen Screen { get; } = new();

    /// <summary>Goes up when objects or components come, go or change places; look-ups kept for later compare it.</summary>
    internal int TreeVersion { get; private set; }
    internal void TreeChanged() => TreeVersion++;

    /// <summary>Seconds of the current frame on the scaled clock.</summary>
    public float DeltaTime { get; private set; }
    public float UnscaledDeltaTime { get; private set; }
    public float TimeScale { get; set; } = 1;
    /// <summary>The scaled clock: seconds since the stage began.</summary>
    public double Time { get; private set; }
    public double TimeOfSceneLoad { get; internal set; }
    public long FrameCount { get; private set; }

    /// <summary>Something looks different from the last picture.</summary>
    public bool NeedsDrawing { get; private set; } = true;
    /// <summary>All that looks different lies inside; null: it may be anywhere.</summary>
    internal Rect? ChangedArea { get; private set; }

    public void Invalidate() => (NeedsDrawing, ChangedArea) = (true, null);

    /// <summary>For what changes in every frame and only inside an area, which then is all that is drawn.</summary>
    internal void Invalidate(Rect area)
    {
        if (!NeedsDrawing) ChangedArea = area;
        else if (ChangedArea is { } known) ChangedArea = known.Union(area);
        NeedsDrawing = true;
    }

    public void Drawn()
    {
        NeedsDrawing = false;
        Rest.Disturb();
    }

    /// <summary>Set by the window: ends its rest.</summary>
    internal static volatile Action? WakeWindow;

    /// <summary>Runs a frame soon even if nothing moves; for work that comes back from another thread.</summary>
    public static void Wake()
    {
        _current?.Rest.Disturb();
        WakeWindow?.Invoke();
    }

    private readonly ConcurrentQueue<Action> _posted = new();

    /// <summary>
    /// Runs an action on the main thread at the start of the next frame; callable from any thread. Without a stage nothing happens.
    /// </summary>
    public static void Post(Action action)
    {
        if (_current is not { } stage) return;
        stage._posted.Enqueue(action);
        Wake();
    }

    private void RunPosted()
    {
        // what is posted meanwhile waits for the next frame
        for (var count = _posted.Count; count > 0 && _posted.TryDequeue(out var action); count--)
        {
            try { action(); }
            catch (Exception exception) { Log.Exception(exception); }
        }
    }

    /// <summary>Makes sure that a frame runs at a time on the real-time clock, even if nothing moves; callable from any thread.</summary>
    public static void WakeAt(double time)
    {
        if (_current is not { } stage) return;
        stage.Rest.SetAlarm(time);
        // whoever rests already does not know of it
        if (Thread.CurrentThread != stage._thread) Wake();
    }

    /// <summary>How long the next frame can wait if no input comes; whoever drives the stage asks after each frame.</summary>
    public TimeSpan PlanRest() => Rest.Plan();

    /// <summary>The next frame must not wait.</summary>
    internal bool IsMoving => NeedsDrawing || HasWork || Input.HasTouches;

    /// <summary>Something has begun that the next frames go on with.</summary>
    internal bool HasWork => !_posted.IsEmpty || Scenes.IsLoading || Life.HasToStart || Tweens.Running.Count > 0;

    /// <summary>The input of this frame may have been waiting since then: none is read while a frame is being made.</summary>
    internal double BusySince => _lastFrameAt - _lastFrameTook;

    /// <summary>When a routine or a removal wants to go on.</summary>
    internal double NextDue
    {
        get
        {
            var due = Routines.NextDue;
            foreach (var removal in _removals) due = Math.Min(due, removal.Due);
            return due;
        }
    }

    /// <summary>Called in each frame between the late calls and the end-of-frame routines.</summary>
    public Action? Draw { get; set; }

    public void Add(SceneObject root) => root.EnterStage(this);

    public void Step()
    {
        AdvanceClocks();
        RunPosted();
        Scenes.Proceed();
        Life.StartPass();
        RunFixedSteps();
        Input.Deliver();
        Life.Frame();
        Routines.Advance(endOfFrame: false);
        Tweens.Advance(DeltaTime);
        Life.LateFrame();
        Layout.Run();
        GuiPass.Run();
        Draw?.Invoke();
        Routines.Advance(endOfFrame: true);
        RemoveDue();
        Input.EndFrame();
        _lastFrameTook = Clock.RealTime - _lastFrameAt;
    }

    private void AdvanceClocks()
    {
        var now = Clock.RealTime;
        UnscaledDeltaTime = (float)(now - _lastFrameAt);
        _lastFrameAt = now;
        DeltaTime = UnscaledDeltaTime * TimeScale;
        Time += DeltaTime;
        FrameCount++;
        Rest.FrameBegins(now);
    }

    private void RunFixedSteps()
    {
        _fixedDebt = Math.Min(_fixedDebt + DeltaTime, MostFixedSteps * FixedStepLength);
        // the small surplus keeps a frame of exactly one step from falling short by rounding
        for (; _fixedDebt >= FixedStepLength - 1e-6; _fixedDebt -= FixedStepLength) Life.FixedStep();
    }

    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var root in RootList)
            if ((includeInactive || root.Active) && root.GetInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    public List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in RootList)
            if (includeInactive || root.Active) root.Collect(found, includeInactive);
        return found;
    }

    /// <summary>The first object of a name, depth first.</summary>
    public SceneObject? FindByName(string name, bool includeInactive = false)
    {
        return Search(RootList);

        SceneObject? Search(IReadOnlyList<SceneObject> items)
        {
            foreach (var item in items)
            {
                if (!includeInactive && !item.Active) continue;
                if (item.Name == name) return item;
                if (Search(item.Children) is { } found) return found;
            }
            return null;
        }
    }

    private readonly record struct Removal(object Target, double Due);

    public static void Destroy(SceneObject? item, double delay = 0) { if (item is { IsAlive: true }) Plan(item, item.Stage, delay); }
    public static void Destroy(
        Component? component, double delay = 0)
    { if (component is { IsAlive: true }) Plan(component, component.Host?.Stage, delay); }

    private static void Plan(object target, Stage? stage, double delay)
    {
        if (stage is not null) stage._removals.Add(new Removal(target, delay > 0 ? Clock.RealTime + delay : 0));
        else Remove(target, _current?.Life ?? new Lifecycle());
    }

    public static void DestroyNow(SceneObject item) => Remove(item, item.Stage?.Life ?? new Lifecycle());

    private static void Remove(object target, Lifecycle life)
    {
        if (target is SceneObject item) life.End(item);
        else life.End((Component)target);
    }

    private void RemoveDue()
    {
        if (_removals.Count == 0) return;
        var now = Clock.RealTime;
        // what a destroy notification destroys goes in this frame too
        for (var i = 0; i < _removals.Count; i++)
        {
            var removal = _removals[i];
            if (removal.Due > now) continue;
            _removals.RemoveAt(i--);
            Remove(removal.Target, Life);
        }
    }

    /// <summary>The window was minimised or restored. Losing the focus is neither.</summary>
    public void Pause(bool paused) =>
        Lifecycle.Tell(FindAll<Component>().FindAll(static c => c.TurnedOn), c => c.HandleApplicationPause(paused));

    /// <summary>Asks the window's loop to end after this frame.</summary>
    public void Quit() => QuitRequested = true;
    public bool QuitRequested { get; private set; }

    /// <summary>Tells everyone that the program ends, removes all objects, then resets what is process-wide.</summary>
    public void Dispose()
    {
        if (_current != this) return;
        _quitting = true;
        Lifecycle.Tell(FindAll<Component>(includeInactive: true).FindAll(static c => c.Woken), static c => c.HandleApplicationQuit());
        while (RootList.Count > 0) Life.End(RootList[^1]);
        Routines.StopIdle();
        _current = null;
        Closed?.Invoke();
    }
}
