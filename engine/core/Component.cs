using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Everything that lives or is seen on a scene object. The stage calls the Handle... methods; an exception in one of
/// them is logged and ends only that call.
/// </summary>
public abstract class Component
{
    private bool _enabled = true;

    internal Notifications Wanted { get; }
    internal bool Woken { get; set; }
    internal bool Started { get; set; }
    /// <summary>The component has been told that it is on and not yet that it is off.</summary>
    internal bool TurnedOn { get; set; }
    internal bool InStartQueue { get; set; }

    protected Component() => Wanted = NotificationTable.Of(GetType());

    /// <summary>The object this component is on; there is none inside the constructor.</summary>
    public SceneObject Host { get; internal set; } = null!;
    public RectTransform Rect => Host.Rect;

    /// <summary>False once destroyed, and for good.</summary>
    public bool IsAlive { get; internal set; } = true;

    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            Host?.Stage?.Life.EnabledChanged(this);
        }
    }

    public bool IsActiveAndEnabled => IsAlive && _enabled && Host is { ActiveInHierarchy: true };

    /// <summary>Components with a lower value get their frame calls first.</summary>
    protected internal virtual int FrameOrder => 0;

    /// <summary>Runs inside the call that adds the component to an active object on the stage.</summary>
    protected internal virtual void HandleWake() { }
    protected internal virtual void HandleEnable() { }
    /// <summary>Once, at the start pass of a frame, before the first call of the other kinds.</summary>
    protected internal virtual void HandleStart() { }
    protected internal virtual void HandleFixedStep() { }
    protected internal virtual void HandleFrame() { }
    protected internal virtual void HandleLateFrame() { }
    /// <summary>Draws and answers an immediate window, see <see cref="Engine.UI.Gui"/>.</summary>
    protected internal virtual void HandleGui() { }
    protected internal virtual void HandleDisable() { }
    protected internal virtual void HandleDestroy() { }
    /// <summary>The program went to the background (minimised) or came back.</summary>
    protected internal virtual void HandleApplicationPause(bool paused) { }
    protected internal virtual void HandleApplicationQuit() { }

    /// <summary>The first step runs at once; the routine ends with its object. See <see cref="Wait"/>.</summary>
    public Routine StartRoutine(IEnumerator steps) => (Host.Stage ?? Stage.Current).Routines.Start(this, steps);

    /// <summary>While false, the component's routines take no further step and new ones do not begin.</summary>
    protected internal virtual bool RunsRoutines => true;

    public void StopRoutines() => Host.Stage?.Routines.StopAllOf(this);

    /// <summary>A component stands for its object where a layout is put together.</summary>
    [return: NotNullIfNotNull(nameof(component))]
    public static implicit operator SceneObject?(Component? component) => component?.Host;

    /// <summary>Removes the component at the end of the frame.</summary>
    public void Destroy() => Stage.Destroy(this);
    public void Destroy(double delay) => Stage.Destroy(this, delay);
}

public static class AliveExtensions
{
    /// <summary>The component, or null when there is none or it was destroyed.</summary>
    public static T? OrNull<T>(this T? component) where T : Component => component is { IsAlive: true } ? component : null;
    public static SceneObject? OrNull(this SceneObject? item) => item is { IsAlive: true } ? item : null;
}
