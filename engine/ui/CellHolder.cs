using System.Collections.Generic;

namespace Engine.UI;

/// <summary>A cell of a grid on show.</summary>
public class CellHolder(SceneObject root)
{
    public SceneObject Root { get; } = root;
    public int ItemIndex { get; internal set; } = -1;
}

/// <summary>A line of cells; has a look of its own when its maker gives it one.</summary>
public class CellRowHolder(SceneObject root, SceneObject? cellsParent = null) : RowHolder(root)
{
    internal List<CellHolder> AllCells { get; } = [];

    /// <summary>Where the cells stand.</summary>
    public SceneObject CellsParent { get; } = cellsParent ?? root;
    /// <summary>How many of the cells show an item; the last line may be short.</summary>
    public int CellCount { get; internal set; }
    public CellHolder Cell(int index) => AllCells[index];
}
