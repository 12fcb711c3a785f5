using System;

namespace Trevano.UI;

/// <summary>A step before a controller's own start, which waits until the step calls <see cref="FinishTrigger"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public abstract class UIControllerTriggerAttribute : Attribute
{
    public delegate void FinishEventDelegate(UIControllerTriggerAttribute triggerAttribute);

    public event FinishEventDelegate? Finish;

    public abstract void OnControllerStart(UIController controller);

    public void FinishTrigger() => Finish?.Invoke(this);
}
