using System;
using System.Globalization;
using System.Numerics;

namespace Trevano.Utils;

/// <summary>Converts, compares, projects and reads vectors.</summary>
public static class VectorUtils
{
    private const float DegreesPerRadian = 57.29578f;

    public static Vector2 ToVector2(Vector3 vector) => new(vector.X, vector.Y);

    public static Vector3 ToVector3(Vector2 vector) => new(vector, 0);

    public static bool EqualsByVector2(Vector2 vector, Vector2 anotherVector) =>
        vector.X.Equals(anotherVector.X) && vector.Y.Equals(anotherVector.Y);

    public static bool EqualsByVector2(Vector3 vector, Vector2 anotherVector) =>
        EqualsByVector2(ToVector2(vector), anotherVector);

    /// <param name="num">How many times the normal the projection is long.</param>
    public static Vector2 Project2(Vector2 vector, Vector2 onNormal, out float num)
    {
        num = onNormal.LengthSquared();
        if (num < float.Epsilon)
            return Vector2.Zero;

        num = Vector2.Dot(vector, onNormal) / num;
        return onNormal * num;
    }

    /// <summary>The direction from one point to another in degrees, counter-clockwise from the x axis.</summary>
    public static float Angle(Vector3 from, Vector3 to)
    {
        var direction = to - from;
        var length = direction.Length();
        if (length < 1e-15f)
            return 0;

        var angle = MathF.Acos(Math.Clamp(direction.X / length, -1, 1)) * DegreesPerRadian;
        return direction.Y < 0 ? 360 - angle : angle;
    }

    public static string PrepareStringForVector(string strVector) => string.Concat(strVector.Split('(', ')', ' ', '{', '}'));

    /// <summary>Zero for a text with fewer than two parts.</summary>
    public static Vector2 ParseVector2(string strVector) =>
        PrepareStringForVector(strVector).Split(',') is [var x, var y, ..] ? new(Parse(x), Parse(y)) : Vector2.Zero;

    /// <summary>Zero for a text with fewer than three parts.</summary>
    public static Vector3 ParseVector3(string strVector) =>
        PrepareStringForVector(strVector).Split(',') is [var x, var y, var z, ..]
            ? new(Parse(x), Parse(y), Parse(z))
            : Vector3.Zero;

    private static float Parse(string part) => float.Parse(part, CultureInfo.CurrentCulture);
}
