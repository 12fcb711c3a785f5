/*
 * Lays children out in lines of equal columns, where a ColumnSpan lets a child take several.
 * FindLines packs the members into _lines, from which heights are computed and members are placed.
 * Widths are computed without it, since only the largest need per column counts there. Arrange
 * packs again for either axis, so it does not rely on lines left over from ComputeSizes.
 */
using System;
using System.Collections.Generic;

namespace Engine.UI;

/// <summary>
/// Children in columns of equal width, line by line. A line is as high as its highest child; lines whose children
/// want more share what is left.
/// </summary>
public sealed class ColumnsLayoutGroup : LayoutGroup
{
    private readonly List<Line> _lines = [];
    /// <summary>
    /// _columns must be at least 1 once there are members: SpanOf clamps to 1..ColumnsNow, and
    /// Math.Clamp throws when its upper bound is below the lower.
    /// </summary>
    private int _columns = 1, _landscapeColumns;
    private float _gap;
    private bool _fillsLines;

    public int Columns { get => _columns; set => Set(ref _columns, value); }
    /// <summary>0: as many as in portrait.</summary>
    public int LandscapeColumns { get => _landscapeColumns; set => Set(ref _landscapeColumns, value); }
    public float Gap { get => _gap; set => Set(ref _gap, value); }

    /// <summary>Children of a line that is not full take the width that is left.</summary>
    public bool FillsLines { get => _fillsLines; set => Set(ref _fillsLines, value); }

    private bool IsLandscape => Host.Stage is { Screen.IsLandscape: true };
    private int ColumnsNow => _landscapeColumns > 0 && IsLandscape ? _landscapeColumns : _columns;

    /// <summary>
    /// First and Count point into Members, so a line holds only until the members change; the three
    /// sizes are heights.
    /// </summary>
    private readonly record struct Line(int First, int Count, float Minimum, float Preferred, float Flexible);

    protected override void ComputeSizes(int axis)
    {
        if (axis == 0)
        {
            float minimum = 0, preferred = 0;
            foreach (var child in Members)
            {
                var span = SpanOf(child);
                // A child's need is split over its columns: 300 with a span of 2 asks 150 of each,
                // and the largest such need sets every column.
                minimum = Math.Max(minimum, LayoutSizes.Minimum(child, 0) / span);
                preferred = Math.Max(preferred, LayoutSizes.Preferred(child, 0) / span);
            }
            var around = Padding.Both(0) + _gap * (ColumnsNow - 1);
            SetSizes(0, minimum * ColumnsNow + around, preferred * ColumnsNow + around, 1);
            return;
        }
        FindLines();
        float least = 0, wished = 0, share = 0;
        foreach (var line in _lines) (least, wished, share) = (least + line.Minimum, wished + line.Preferred, share + line.Flexible);
        var gaps = Padding.Both(1) + _gap * Math.Max(0, _lines.Count - 1);
        SetSizes(1, least + gaps, wished + gaps, share);
    }

    /// <summary>
    /// Without a ColumnSpan a child takes one column; a span wider than the grid is cut to a full
    /// line.
    /// </summary>
    private int SpanOf(RectTransform child)
    {
        var span = child.Host.Get<ColumnSpan>();
        return Math.Clamp((IsLandscape ? span?.InLandscape : span?.Columns) ?? 1, 1, ColumnsNow);
    }

    private void FindLines()
    {
        _lines.Clear();
        var (first, used) = (0, 0);
        // Goes one step past the last member to close the open line. With 3 columns, spans of 2, 2
        // and 1 give the lines {2} and {2, 1}; no members give no lines.
        for (var i = 0; i <= Members.Count; i++)
        {
            var span = i < Members.Count ? SpanOf(Members[i]) : ColumnsNow;
            if (i > first && (i == Members.Count || used + span > ColumnsNow))
            {
                _lines.Add(Measure(first, i - first));
                (first, used) = (i, 0);
            }
            used += span;
        }
    }

    private Line Measure(int first, int count)
    {
        float minimum = 0, preferred = 0, flexible = 0;
        for (var i = first; i < first + count; i++)
        {
            minimum = Math.Max(minimum, LayoutSizes.Minimum(Members[i], 1));
            preferred = Math.Max(preferred, LayoutSizes.Preferred(Members[i], 1));
            flexible = Math.Max(flexible, LayoutSizes.Flexible(Members[i], 1));
        }
        return new Line(first, count, minimum, preferred, flexible);
    }

    protected internal override void Arrange(int axis)
    {
        FindLines();
        if (axis == 0) ArrangeAcross();
        else ArrangeUp();
    }

    private void ArrangeAcross()
    {
        foreach (var line in _lines)
        {
            // With 3 columns, 620 inside the padding and a gap of 10, a line of two single
            // children has columns of 200, or of 305 when lines are filled.
            var columns = _fillsLines ? SpansOf(line) : ColumnsNow;
            var column = (OwnSize(0) - Padding.Both(0) - _gap * (columns - 1)) / columns;
            var place = Padding.Left;
            for (var i = line.First; i < line.First + line.Count; i++)
            {
                var span = SpanOf(Members[i]);
                var width = column * span + _gap * (span - 1);
                Place(Members[i], 0, place, width);
                place += width + _gap;
            }
        }
    }

    private int SpansOf(Line line)
    {
        var spans = 0;
        for (var i = line.First; i < line.First + line.Count; i++) spans += SpanOf(Members[i]);
        return spans;
    }

    private void ArrangeUp()
    {
        float wished = 0, share = 0;
        foreach (var line in _lines) (wished, share) = (wished + line.Preferred, share + line.Flexible);
        // With less room than wished the surplus is 0, and lines keep their preferred heights even
        // past the bottom.
        var surplus = Math.Max(0, OwnSize(1) - Padding.Both(1) - _gap * Math.Max(0, _lines.Count - 1) - wished);
        var place = Padding.Top;
        foreach (var line in _lines)
        {
            // A surplus of 80 over flexible heights 1 and 3 adds 20 and 60; the check on share
            // avoids dividing by zero.
            var height = line.Preferred + (share > 0 ? surplus * line.Flexible / share : 0);
            for (var i = line.First; i < line.First + line.Count; i++) Place(Members[i], 1, place, height);
            place += height + _gap;
        }
    }
}

/// <summary>How many columns of a <see cref="ColumnsLayoutGroup"/> its object takes.</summary>
public sealed class ColumnSpan : Component
{
    public int Columns { get; init; } = 1;
    /// <summary>
    /// Not taken over from Columns: an object given only Columns = 2 takes one column in landscape.
    /// </summary>
    public int InLandscape { get; init; } = 1;
}
