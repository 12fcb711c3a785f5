/*
 * Computes and places children one after another along Line and side by side with the edges across
 * it. ComputeSizes adds the children's sizes up along the line and takes the largest across it,
 * then adds padding and gaps. Arrange later reads the sizes again and divides the room the group
 * really got, which may be more or less than it asked for. Both take their figures from SizesOf,
 * so they agree on what a child wants.
 */
using System;
using System.Collections.Generic;

namespace Engine.UI;

/// <summary>Children in a row or a column.</summary>
public abstract class LineLayoutGroup : LayoutGroup
{
    /// <summary>
    /// Runs parallel to Members by index and is refilled on every ArrangeAlong.
    /// </summary>
    private readonly List<Sizes> _sizes = [];
    private float _spacing;
    private bool _controlWidth = true, _controlHeight = true, _expandWidth, _expandHeight;

    public float Spacing { get => _spacing; set => Set(ref _spacing, value); }
    /// <summary>Gives children their wished width; off, they keep their own.</summary>
    public bool ControlWidth { get => _controlWidth; set => Set(ref _controlWidth, value); }
    public bool ControlHeight { get => _controlHeight; set => Set(ref _controlHeight, value); }
    /// <summary>Shares out what is left over even to children that did not ask.</summary>
    public bool ExpandWidth { get => _expandWidth; set => Set(ref _expandWidth, value); }
    public bool ExpandHeight { get => _expandHeight; set => Set(ref _expandHeight, value); }

    /// <summary>The axis along which the children stand.</summary>
    protected abstract int Line { get; }

    private readonly record struct Sizes(float Minimum, float Preferred, float Flexible);

    private bool Controls(int axis) => axis == 0 ? _controlWidth : _controlHeight;

    private Sizes SizesOf(RectTransform child, int axis)
    {
        var expand = axis == 0 ? _expandWidth : _expandHeight;
        if (!Controls(axis))
        {
            // LayoutQueue does not fit children that a group places, so the fitter has to run
            // here, before the size is read.
            child.Fitter?.Fit(axis);
            var own = axis == 0 ? child.Size.X : child.Size.Y;
            // Equal minimum and preferred keep the child from shrinking; the 1 widens only its
            // cell.
            return new Sizes(own, own, expand ? 1 : 0);
        }
        var flexible = LayoutSizes.Flexible(child, axis);
        return new Sizes(LayoutSizes.Minimum(child, axis), LayoutSizes.Preferred(child, axis), expand ? Math.Max(1, flexible) : flexible);
    }

    protected override void ComputeSizes(int axis)
    {
        float minimum = 0, preferred = 0, flexible = 0;
        foreach (var child in Members)
        {
            var sizes = SizesOf(child, axis);
            minimum = axis == Line ? minimum + sizes.Minimum : Math.Max(minimum, sizes.Minimum);
            preferred = axis == Line ? preferred + sizes.Preferred : Math.Max(preferred, sizes.Preferred);
            flexible = axis == Line ? flexible + sizes.Flexible : Math.Max(flexible, sizes.Flexible);
        }
        var around = Padding.Both(axis) + Gaps(axis);
        SetSizes(axis, minimum + around, preferred + around, flexible);
    }

    /// <summary>
    /// The Max keeps an empty group from counting a gap of -1.
    /// </summary>
    private float Gaps(int axis) => axis == Line ? Spacing * Math.Max(0, Members.Count - 1) : 0;

    protected internal override void Arrange(int axis)
    {
        if (axis == Line) ArrangeAlong(axis);
        else ArrangeAcross(axis);
    }

    private void ArrangeAcross(int axis)
    {
        var room = OwnSize(axis) - Padding.Both(axis);
        foreach (var child in Members)
        {
            var sizes = SizesOf(child, axis);
            // A flexible child fills the room, another is cut to it, but neither goes below its
            // minimum: room 100, wish 150 and minimum 120 give 120, which sticks out.
            var size = !Controls(axis) ? sizes.Preferred
                : Math.Max(sizes.Minimum, sizes.Flexible > 0 ? room : Math.Min(room, sizes.Preferred));
            Place(child, axis, Padding.Start(axis) + (room - size) * AlignmentShare(axis), size);
        }
    }

    private void ArrangeAlong(int axis)
    {
        float minimum = 0, preferred = 0, flexible = 0;
        _sizes.Clear();
        foreach (var child in Members)
        {
            var sizes = SizesOf(child, axis);
            _sizes.Add(sizes);
            (minimum, preferred, flexible) = (minimum + sizes.Minimum, preferred + sizes.Preferred, flexible + sizes.Flexible);
        }
        var room = OwnSize(axis) - Padding.Both(axis) - Gaps(axis);
        var surplus = Math.Max(0, room - preferred);
        // between the least and the wished sizes all children give way by the same share
        var share = preferred > minimum ? Math.Clamp((room - minimum) / (preferred - minimum), 0, 1) : 1;
        // Without flexible children the rest shifts the whole line: room 200 and wishes of 160,
        // centred, start 20 further in. If even the minimums do not fit, the shift turns negative.
        var place = Padding.Start(axis) + (flexible > 0 ? 0 : (room - Math.Min(preferred, Math.Max(room, minimum))) * AlignmentShare(axis));

        for (var i = 0; i < Members.Count; i++)
        {
            var (child, sizes) = (Members[i], _sizes[i]);
            // Minimums 20 and 40 with wishes 60 and 100 in a room of 100 give a share of 0.4, so
            // cells of 36 and 64. In a room of 300 the surplus of 140 is split by flexible 1 and 3
            // into 35 and 105.
            var cell = sizes.Minimum + (sizes.Preferred - sizes.Minimum) * share + (flexible > 0 ? surplus * sizes.Flexible / flexible : 0);
            if (Controls(axis)) Place(child, axis, place, cell);
            else Place(child, axis, place + (cell - sizes.Preferred) * AlignmentShare(axis), sizes.Preferred);
            place += cell + Spacing;
        }
    }
}
