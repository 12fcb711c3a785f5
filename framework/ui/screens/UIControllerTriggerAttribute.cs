using System;
using Engine;

namespace Trevano.UI;

/// <summary>A step before a controller's own start, which waits until the step calls <see cref="FinishTrigger"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public abstract class UIControllerTriggerAttribute : Attribute
{
    public Signal<UIControllerTriggerAttribute> Finish { get; } = new();

    public abstract void OnControllerStart(UIController controller);

    public void FinishTrigger() => Finish.Raise(this);
}
