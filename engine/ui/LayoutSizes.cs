/*
 * Answers what an object wants on one axis by asking its components afresh each time; an enabled
 * LayoutElement with a value of zero or more decides alone, otherwise the largest answer counts.
 */
using System;

namespace Engine.UI;

/// <summary>What all components of an object together ask for: a <see cref="LayoutElement"/> holds over the content.</summary>
public static class LayoutSizes
{
    private enum Wish { Minimum, Preferred, Flexible }

    public static float Minimum(RectTransform rect, int axis) => Ask(rect, axis, Wish.Minimum);
    /// <summary>
    /// Never below the minimum: a minimum of 50 with a wish of 30 gives 50.
    /// </summary>
    public static float Preferred(RectTransform rect, int axis) => Math.Max(Minimum(rect, axis), Ask(rect, axis, Wish.Preferred));
    public static float Flexible(RectTransform rect, int axis) => Ask(rect, axis, Wish.Flexible);

    private static float Ask(RectTransform rect, int axis, Wish wish)
    {
        // first, as measuring the content costs more
        if (rect.Host.Get<LayoutElement>() is { Enabled: true } element && Ask(element, axis, wish) is >= 0 and var set) return set;
        // Starting at zero drops negative answers, so a group's flexible -1 comes out as 0, as
        // does an object where nothing answers.
        var most = 0f;
        foreach (var component in rect.Host.ComponentList)
            if (component is ILayoutSizes sizes and not LayoutElement && component.Enabled && component.IsAlive)
                most = Math.Max(most, Ask(sizes, axis, wish));
        return most;
    }

    private static float Ask(ILayoutSizes sizes, int axis, Wish wish) => wish switch
    {
        Wish.Minimum => sizes.Minimum(axis),
        Wish.Preferred => sizes.Preferred(axis),
        _ => sizes.Flexible(axis),
    };
}
