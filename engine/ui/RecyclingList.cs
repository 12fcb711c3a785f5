using System;
using System.Collections.Generic;

namespace Engine.UI;

/// <summary>A row on show. Rows that leave the box are used again for others.</summary>
public class RowHolder(SceneObject root)
{
    public SceneObject Root { get; } = root;
    public int ItemIndex { get; internal set; } = -1;
    /// <summary>What kind of row this is; see <see cref="RecyclingList.KindOf"/>.</summary>
    public int Kind { get; internal set; }
}

/// <summary>
/// A scrolled list that only makes the rows on show. Binding a row may change the list: the change is done as soon as
/// the pass under way ends.
/// </summary>
public class RecyclingList : ScrollView
{
    public int Count { get; protected set; }
    public float Spacing { get; set; }
    public float DefaultRowSize { get; set; } = 200;

    /// <summary>Makes a row of a kind. The root stands below the content already when it is bound.</summary>
    public Func<int, RowHolder>? MakeRow { get; set; }
    public Action<RowHolder>? BindRow { get; set; }
    /// <summary>Rows are used again only for items of the same kind.</summary>
    public Func<int, int>? KindOf { get; set; }
    public Func<int, float>? SizeOf { get; set; }

    public virtual IReadOnlyList<RowHolder> VisibleRows => [];

    public virtual void Reset(int count) => Count = count;
    public virtual void Insert(int index, int count, bool keepEnd = false, bool keepVelocity = true) => Count += count;
    public virtual void Remove(int index, int count, bool keepEnd = false, bool keepVelocity = true) => Count -= count;
    /// <summary>Binds every row on show again.</summary>
    public virtual void Refresh(bool keepVelocity = true) { }
    public virtual void ScrollTo(int index, float viewportShare = 0, float rowShare = 0) { }
    public virtual void ResizeRow(int index, float size, bool keepEnd = false) { }
}
