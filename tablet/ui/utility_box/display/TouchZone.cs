using System.Numerics;
using Engine;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>A part of the screen, in shares of its size from the lower left corner. Its edges belong to it.</summary>
public readonly record struct TouchZone(float Left, float Bottom, float Right, float Top)
{
    /// <summary>With what the screen may have beside the picture, so that it ends in the screen's own corner.</summary>
    public static readonly TouchZone ExitCorner = new(0.85f, 0.85f, float.PositiveInfinity, float.PositiveInfinity);

    public static bool TouchInZone(Vector2 position, TouchZone zone)
    {
        var point = position / Stage.Current.Screen.CanvasSize;
        return point.X >= zone.Left && point.X <= zone.Right && point.Y >= zone.Bottom && point.Y <= zone.Top;
    }
}
