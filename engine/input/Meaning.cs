using System.Collections.Generic;
using System.Linq;

namespace Engine.UI;

/// <summary>What a control stood for when a finger found it. Once that has changed, the tap was meant for something else.</summary>
internal sealed class Meaning(SceneObject control)
{
    private readonly List<object?> _subjects = SubjectsOf(control);

    public bool HasChanged => !SubjectsOf(control).SequenceEqual(_subjects);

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
