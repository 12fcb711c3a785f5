using System.Numerics;
using Engine;

namespace Trevano.Utils;

/// <summary>An upright box around an object, for tests whether two things touch.</summary>
public sealed class BoxCollider : Component
{
    /// <summary>From the object's place to the middle of the box.</summary>
    public Vector3 Center { get; set; }

    public Vector3 Size { get; set; } = Vector3.One;
}
