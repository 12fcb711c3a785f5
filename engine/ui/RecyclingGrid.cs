using System;
using System.Numerics;

namespace Engine.UI;

/// <summary>
/// A recycling list whose lines hold several cells, as many as its width has room for. Each line is as high as its content.
/// </summary>
public sealed class RecyclingGrid : RecyclingList
{
    private int _most;

    public RecyclingGrid()
    {
        FitsRows = true;
        MakeRow = _ => MakeLine?.Invoke() ?? new CellRowHolder(new SceneObject("line"));
        BindRow = Bind;
    }

    public Vector2 CellSize { get; set; } = new(200);
    public float CellSpacing { get; set; }

    /// <summary>Most cells in a line; 0: as many as fit.</summary>
    public int MostCellsPerLine
    {
        get => _most;
        set
        {
            _most = value;
            Regroup();
        }
    }

    /// <summary>At least one; known as soon as the box has its size.</summary>
    public int CellsPerLine { get; private set; } = 1;
    public int CellCount { get; private set; }

    /// <summary>Makes a line without cells; none needed when lines have no look of their own.</summary>
    public Func<CellRowHolder>? MakeLine { get; set; }
    public Func<CellHolder>? MakeCell { get; set; }
    public Action<CellHolder>? BindCell { get; set; }
    /// <summary>Called after the cells of the line were bound.</summary>
    public Action<CellRowHolder>? BindLine { get; set; }

    /// <summary>The box changed and with it the number of cells in a line.</summary>
    public event Action? CellsPerLineChanged;

    /// <summary>All cells are new.</summary>
    public void ResetCells(int count, bool keepVelocity = false)
    {
        var velocity = Velocity;
        CellCount = count;
        CellsPerLine = Fitting();
        Reset((count + CellsPerLine - 1) / CellsPerLine);
        if (keepVelocity) Velocity = velocity;
    }

    private int Fitting()
    {
        var across = 1 - Line;
        var room = Box.Size[across] - Padding.Both(across);
        var fitting = (int)((room + CellSpacing + 0.01f) / Math.Max(1, CellSize[across] + CellSpacing));
        return Math.Max(1, _most > 0 ? Math.Min(_most, fitting) : fitting);
    }

    protected internal override void HandleEnable()
    {
        base.HandleEnable();
        Regroup();
    }

    protected override void BoxChanged()
    {
        base.BoxChanged();
        Regroup();
    }

    private void Regroup()
    {
        if (Host?.Stage is null || Fitting() == CellsPerLine) return;
        ResetCells(CellCount, keepVelocity: true);
        CellsPerLineChanged?.Invoke();
    }

    private void Bind(RowHolder row)
    {
        var line = (CellRowHolder)row;
        var first = line.ItemIndex * CellsPerLine;
        line.CellCount = Math.Clamp(CellCount - first, 0, CellsPerLine);
        PrepareGroup(line.CellsParent);
        while (line.AllCells.Count < line.CellCount) line.AllCells.Add(AddCell(line.CellsParent));
        for (var i = 0; i < line.AllCells.Count; i++)
        {
            var cell = line.AllCells[i];
            cell.Root.Active = i < line.CellCount;
            cell.ItemIndex = i < line.CellCount ? first + i : -1;
            if (cell.ItemIndex >= 0) BindCell?.Invoke(cell);
        }
        BindLine?.Invoke(line);
    }

    private void PrepareGroup(SceneObject parent)
    {
        if (parent.Get<LayoutGroup>() is not null) return;
        LineLayoutGroup group = Line == 1 ? new HorizontalLayoutGroup() : new VerticalLayoutGroup();
        group.Spacing = CellSpacing;
        parent.Add(group);
    }

    private CellHolder AddCell(SceneObject parent)
    {
        var cell = MakeCell?.Invoke() ?? throw new InvalidOperationException($"'{Host.Name}' cannot make cells.");
        cell.Root.SetParent(parent);
        if (cell.Root.Get<LayoutElement>() is null)
            cell.Root.Add(new LayoutElement { PreferredWidth = CellSize.X, PreferredHeight = CellSize.Y });
        return cell;
    }
}
