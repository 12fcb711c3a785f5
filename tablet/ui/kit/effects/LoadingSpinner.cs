/*
 * Turns the spinner in proportion to frame time, so that its speed does not depend on the frame
 * rate; 0.02 s gives -4 degrees.
 */
using System.Numerics;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Turns an object while something is loading.</summary>
public sealed class LoadingSpinner : TrvComponent
{
    private const float DegreesPerSecond = -200;

    public SceneObject Spinner { get; set; } = null!;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Spinner.Rect.Rotation += Vector3.UnitZ * DegreesPerSecond * Host.Stage!.DeltaTime;
    }
}
