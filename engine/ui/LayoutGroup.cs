/*
 * Keeps, for each axis, what a group wants and whether its children stand in place. Sizes are
 * computed on the first question after Forget and then served from the cache. LayoutQueue calls
 * Forget when something changed and later Settle, width before height, which refreshes the members
 * and has the derived class arrange them. Derived classes fill in ComputeSizes and Arrange, and
 * both work on the shared Members list.
 */
using System.Collections.Generic;
using System.Numerics;

namespace Engine.UI;

/// <summary>Places the children of its object.</summary>
public abstract class LayoutGroup : Component, ILayoutSizes
{
    private readonly AxisState[] _axes = [new(), new()];
    private Padding _padding;
    private TextAlignment _alignment;
    private VerticalAlignment _verticalAlignment;

    public Padding Padding { get => _padding; set => Set(ref _padding, value); }
    public TextAlignment Alignment { get => _alignment; set => Set(ref _alignment, value); }
    public VerticalAlignment VerticalAlignment { get => _verticalAlignment; set => Set(ref _verticalAlignment, value); }

    /// <summary>The children that take part.</summary>
    protected List<RectTransform> Members { get; } = [];

    public float Minimum(int axis) => Known(axis).Minimum;
    public float Preferred(int axis) => Known(axis).Preferred;
    public float Flexible(int axis) => Known(axis).Flexible;

    /// <summary>Finds out what the group wants on one axis and says so with <see cref="SetSizes"/>.</summary>
    protected virtual void ComputeSizes(int axis) { }

    /// <summary>Sets the place and size of every child on one axis.</summary>
    protected internal virtual void Arrange(int axis) { }

    /// <summary>
    /// To be called from ComputeSizes: Forget clears only the flags, so without this call the
    /// previous figures would be served again.
    /// </summary>
    protected void SetSizes(int axis, float minimum, float preferred, float flexible = -1)
    {
        var state = _axes[axis];
        (state.Minimum, state.Preferred, state.Flexible) = (minimum, preferred, flexible);
    }

    protected internal override void HandleEnable()
    {
        // Set before the change is marked, since the queue finds groups through Rect.Group.
        Rect.Group = this;
        Rect.LayoutChanged();
    }

    protected internal override void HandleDisable()
    {
        Rect.LayoutChanged();
        // Another group may have taken the slot meanwhile; that one must stay.
        if (Rect.Group == this) Rect.Group = null;
    }

    internal bool IsStale(int axis) => !_axes[axis].IsArranged;

    internal void Forget(int axis) => _axes[axis].IsKnown = _axes[axis].IsArranged = false;

    internal void Settle(int axis)
    {
        // first, so that one that fails is not tried again in every frame
        _axes[axis].IsArranged = true;
        Known(axis);
        // Collected again because Known returns early when the sizes are cached, and the other
        // axis may have refilled the list since.
        CollectMembers();
        Arrange(axis);
    }

    private AxisState Known(int axis)
    {
        var state = _axes[axis];
        if (state.IsKnown) return state;
        // Set before computing, so a question asked from within ComputeSizes gets the last figures
        // instead of recursing, and a failure is not repeated until Forget.
        state.IsKnown = true;
        CollectMembers();
        ComputeSizes(axis);
        return state;
    }

    private void CollectMembers()
    {
        Members.Clear();
        foreach (var child in Host.ChildList)
            if (child.Active && child.Get<LayoutElement>() is not { IgnoreLayout: true, Enabled: true }) Members.Add(child.Rect);
    }

    /// <summary>Puts a child at a distance from the left or upper edge.</summary>
    protected internal static void Place(RectTransform child, int axis, float start, float size)
    {
        // Both anchors go to the left or top edge, so that SizeDelta is the size itself. Y points
        // up, hence the minus: start 10, size 40 and pivot 0.5 give -30, which puts the upper edge
        // at -10. The old offsets are read first to report how far the child moved.
        var (pivot, left, top) = (child.Pivot, child.OffsetMin.X, child.OffsetMax.Y);
        if (axis == 0)
        {
            child.AnchorMin = child.AnchorMin with { X = 0 };
            child.AnchorMax = child.AnchorMax with { X = 0 };
            child.SizeDelta = child.SizeDelta with { X = size };
            child.AnchoredPosition = child.AnchoredPosition with { X = start + size * pivot.X };
        }
        else
        {
            child.AnchorMin = child.AnchorMin with { Y = 1 };
            child.AnchorMax = child.AnchorMax with { Y = 1 };
            child.SizeDelta = child.SizeDelta with { Y = size };
            child.AnchoredPosition = child.AnchoredPosition with { Y = -start - size * (1 - pivot.Y) };
        }
        child.Host.Stage?.Input.Surprises.Move(child, new Vector2(child.OffsetMin.X - left, child.OffsetMax.Y - top));
    }

    /// <summary>0 at the left or top, 1 at the right or bottom.</summary>
    protected float AlignmentShare(int axis) => axis == 0 ? (int)_alignment / 2f : (int)_verticalAlignment / 2f;

    protected float OwnSize(int axis) => axis == 0 ? Rect.Size.X : Rect.Size.Y;

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Host?.Rect.LayoutChanged();
    }

    private sealed class AxisState
    {
        public bool IsKnown, IsArranged;
        public float Minimum, Preferred, Flexible = -1;
    }
}
