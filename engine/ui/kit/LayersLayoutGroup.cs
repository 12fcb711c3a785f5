/*
 * Lays children on top of each other: the group asks for the largest size among them plus padding,
 * then gives each the whole area inside the padding.
 */
using System;

namespace Engine.UI;

/// <summary>All children over each other, each over the whole area.</summary>
public sealed class LayersLayoutGroup : LayoutGroup
{
    protected override void ComputeSizes(int axis)
    {
        // With no members the size is the padding alone and flexible stays -1.
        float minimum = 0, preferred = 0, flexible = -1;
        foreach (var child in Members)
        {
            minimum = Math.Max(minimum, LayoutSizes.Minimum(child, axis));
            preferred = Math.Max(preferred, LayoutSizes.Preferred(child, axis));
            flexible = Math.Max(flexible, LayoutSizes.Flexible(child, axis));
        }
        SetSizes(axis, minimum + Padding.Both(axis), preferred + Padding.Both(axis), flexible);
    }

    protected internal override void Arrange(int axis)
    {
        foreach (var child in Members) Place(child, axis, Padding.Start(axis), OwnSize(axis) - Padding.Both(axis));
    }
}
