/*
 * Adds to its own rotation in proportion to frame time, whatever the frame rate.
 */
using System.Numerics;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Turns its object steadily.</summary>
public sealed class RotationComponent : TrvComponent
{
    /// <summary>
    /// Its length scales the speed: (0, 0, 2) turns at twice RotationSpeed.
    /// </summary>
    public Vector3 RotationAxis { get; init; } = Vector3.UnitZ;

    /// <summary>Degrees a second.</summary>
    public float RotationSpeed { get; init; } = 5;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Rect.Rotation += RotationAxis * RotationSpeed * Host.Stage!.DeltaTime;
    }
}
