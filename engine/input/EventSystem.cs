using System.Collections.Generic;

namespace Engine.UI;

/// <summary>
/// Brings input to the widgets of its scene. Each scene has its own; switched off, no touch or key reaches any widget.
/// </summary>
public sealed class EventSystem : Component
{
    /// <summary>The newest one that is alive, on or off.</summary>
    public static EventSystem? Current
    {
        get
        {
            if (!Stage.IsRunning) return null;
            var all = Stage.Current.FindAll<EventSystem>(includeInactive: true);
            return all.Count > 0 ? all[^1] : null;
        }
    }

    /// <summary>The object that has the keyboard.</summary>
    public SceneObject? Selected { get; private set; }

    public void Select(SceneObject? item)
    {
        if (item == Selected) return;
        var before = Selected;
        Selected = item;
        if (before is { IsAlive: true })
            foreach (var handler in before.GetAll<IDeselectHandler>()) handler.OnDeselect();
        if (item is { IsAlive: true })
            foreach (var handler in item.GetAll<ISelectHandler>()) handler.OnSelect();
    }

    internal void Process(IReadOnlyList<InputEvent> events)
    {
        if (!IsActiveAndEnabled) return;
    }
}
