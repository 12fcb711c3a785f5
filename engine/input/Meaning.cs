using System.Collections.Generic;
using System.Linq;

namespace Engine.UI;

/// <summary>What a control stood for when a finger found it. Once that has changed, the tap was meant for something else.</summary>
internal sealed class Meaning(SceneObject control)
{
    private readonly List<object?> _subjects = SubjectsOf(control);
    private readonly object? _listeners = ListenersOf(control);

    public bool HasChanged => !SubjectsOf(control).SequenceEqual(_subjects);

    /// <summary>
    /// One Cancel may serve a screen's states in turn, and the second half of a double tap is meant for the state of the first.
    /// A single tap is not lost when a state starts anew meanwhile.
    /// </summary>
    public bool LeadsElsewhere => HasChanged || !Equals(ListenersOf(control), _listeners);

    private static object? ListenersOf(SceneObject control) => control.Get<Button>()?.Clicked.Listeners;

    private static List<object?> SubjectsOf(SceneObject control)
    {
        // a second tap on what the first has chosen, or on the row whose box it has ticked, would only give it back
        var subjects = new List<object?> { control.Get<ControlLook>()?.IsChosen?.Invoke() ?? control.GetInChildren<Toggle>()?.IsOn };
        for (var item = control; item is not null; item = item.Parent)
            foreach (var component in item.ComponentList)
                if (component is IHasSubject owner) subjects.Add(owner.SubjectOf(control));
        return subjects;
    }
}
