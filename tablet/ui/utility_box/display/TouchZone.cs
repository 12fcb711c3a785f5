using Engine;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>A part of the screen, in shares of its size from the lower left corner. Its edges belong to it.</summary>
public readonly record struct TouchZone(float Left, float Bottom, float Right, float Top)
{
    public static readonly TouchZone ExitCorner = new(0.85f, 0.85f, 1, 1);

    public bool Contains(Touch touch)
    {
        var point = touch.Position / Stage.Current.Screen.CanvasSize;
        return point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;
    }
}
