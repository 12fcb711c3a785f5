using System;
using Engine;

namespace Trevano.UI.Diagnostics;

/// <summary>
/// A counter shown over the screen while <see cref="DiagnosticCommand"/> runs for an object of the class. Its text is what is shown.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public abstract class DiagnosticAttribute : Attribute
{
    protected DiagnosticAttribute() : this(DiagnosticColor.White) { }

    protected DiagnosticAttribute(DiagnosticColor color)
    {
        Color = color == DiagnosticColor.Blue ? new Color(0, 0, 1) : Color.White;
        Style = new DiagnosticStyle { Color = Color };
    }

    /// <summary>One that is not is left out as if the class did not carry it.</summary>
    public virtual bool IsEnabled => true;

    public DiagnosticStyle Style { get; set; }

    /// <summary>The colour chosen for the counter, which <see cref="Style"/> may leave for a while.</summary>
    protected Color Color { get; }

    public abstract void OnUpdate();

    public abstract void OnStart();

    public virtual void OnRelease() { }
}
