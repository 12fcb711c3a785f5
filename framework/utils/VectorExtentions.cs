using System.Numerics;

namespace Trevano.Utils;

/// <summary>Copies of a vector with one part changed.</summary>
public static class VectorExtentions
{
    public static Vector3 XAdd(this Vector3 vector, float value) => vector with { X = vector.X + value };

    public static Vector3 XDeduct(this Vector3 vector, float value) => vector with { X = vector.X - value };

    public static Vector3 XSet(this Vector3 vector, float value) => vector with { X = value };

    public static Vector3 YAdd(this Vector3 vector, float value) => vector with { Y = vector.Y + value };

    public static Vector3 YSet(this Vector3 vector, float value) => vector with { Y = value };

    public static Vector3 ZAdd(this Vector3 vector, float value) => vector with { Z = vector.Z + value };

    public static Vector3 ZSet(this Vector3 vector, float value) => vector with { Z = value };

    public static Vector3 XYSet(this Vector3 vector, float x, float y) => vector with { X = x, Y = y };
}
