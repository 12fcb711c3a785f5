/*
 * Sums SizeDelta from a rectangle up to its topmost ancestor, whose Canvas gives the scale factor.
 * GetSize drops that factor, GetWorldSize multiplies by it.
 */
using System.Numerics;
using Engine;
using Engine.UI;

namespace Trevano.Utils;

/// <summary>The size of a rectangle that stretches with all those above it.</summary>
public static class RectTransformExtentions
{
    public static Vector2 GetSizeWithoutScale(this RectTransform node, out float scaleFactor)
    {
        // The factor comes down unchanged from the root through the out parameter.
        if (node.Parent is { } parent)
            return node.SizeDelta + parent.GetSizeWithoutScale(out scaleFactor);

        // Without a Canvas at the root the factor is 1.
        scaleFactor = node.Host.Get<Canvas>()?.ScaleFactor ?? 1;
        return node.SizeDelta;
    }

    public static Vector2 GetSize(this RectTransform node) => node.GetSizeWithoutScale(out _);

    public static Vector2 GetWorldSize(this RectTransform node) => node.GetSizeWithoutScale(out var scaleFactor) * scaleFactor;
}
