namespace Engine.UI;

/// <summary>A row on show. Rows that leave the box are used again for others.</summary>
public class RowHolder(SceneObject root)
{
    public SceneObject Root { get; } = root;
    /// <summary>-1 while the row shows no item.</summary>
    public int ItemIndex { get; internal set; } = -1;
    /// <summary>What the row shows, for lists in which one index does not always mean the same.</summary>
    public object? Item { get; set; }
    /// <summary>What kind of row this is; see <see cref="RecyclingList.KindOf"/>.</summary>
    public int Kind { get; internal set; }
    internal bool NeedsBinding { get; set; } = true;
}
