/*
 * Lays children out in equal cells, filling each line from the left before the next begins.
 * ComputeSizes reports the wanted sizes and Arrange places the children, one axis at a time. The
 * number of lines follows from the group's width, so the width must be settled before axis 1 is
 * handled.
 */
using System;
using System.Numerics;

namespace Engine.UI;

/// <summary>Children in cells of one size, line by line.</summary>
public sealed class GridLayoutGroup : LayoutGroup
{
    private Vector2 _cellSize = new(100), _spacing;
    private int _columns;

    /// <summary>A width of 0 shares the group's own width among the <see cref="Columns"/>.</summary>
    public Vector2 CellSize { get => _cellSize; set => Set(ref _cellSize, value); }
    public Vector2 Spacing { get => _spacing; set => Set(ref _spacing, value); }
    /// <summary>0: as many as fit.</summary>
    public int Columns { get => _columns; set => Set(ref _columns, value); }

    /// <summary>How many cells stand side by side at the present width.</summary>
    public int CellsPerLine => _columns > 0 ? _columns
        : Math.Max(1, (int)((Room + _spacing.X + 0.01f) / Math.Max(1, _cellSize.X + _spacing.X)));

    private float Room => OwnSize(0) - Padding.Both(0);
    /// <summary>
    /// A room of 320 with spacing 10 and 3 columns gives (320 - 20) / 3 = 100.
    /// </summary>
    private float CellWidth => _cellSize.X > 0 ? _cellSize.X : (Room - _spacing.X * (CellsPerLine - 1)) / CellsPerLine;

    protected override void ComputeSizes(int axis)
    {
        if (axis == 0)
        {
            var wished = _columns > 0 ? _columns : Members.Count;
            // Without fixed columns one cell is enough as a minimum, while the preferred width
            // holds all children in one line.
            SetSizes(0, Length(_columns > 0 ? _columns : 1, 0), Length(wished, 0));
            return;
        }
        // Rounds up: 7 children at 3 a line give (7 + 2) / 3 = 3 lines.
        var height = Length((Members.Count + CellsPerLine - 1) / CellsPerLine, 1);
        SetSizes(1, height, height);
    }

    private float Length(int cells, int axis) =>
        Padding.Both(axis) + cells * _cellSize[axis] + Math.Max(0, cells - 1) * _spacing[axis];

    protected internal override void Arrange(int axis)
    {
        var perLine = CellsPerLine;
        var cell = new Vector2(CellWidth, _cellSize.Y)[axis];
        var used = axis == 0 ? Math.Min(perLine, Members.Count) : (Members.Count + perLine - 1) / perLine;
        var free = OwnSize(axis) - Padding.Both(axis) - used * cell - Math.Max(0, used - 1) * _spacing[axis];
        var start = Padding.Start(axis) + free * AlignmentShare(axis);
        for (var i = 0; i < Members.Count; i++)
            Place(Members[i], axis, start + (axis == 0 ? i % perLine : i / perLine) * (cell + _spacing[axis]), cell);
    }
}
