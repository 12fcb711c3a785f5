using System;
using System.Collections.Generic;

namespace Engine.UI;

/// <summary>
/// A scrolled list that only makes the rows on show. It may be changed at any time, also while a row is being bound.
/// It runs down, or to the right when only <see cref="ScrollView.Horizontal"/> is set.
/// </summary>
public class RecyclingList : ScrollView, IHasSubject
{
    private const int MostRounds = 1000;

    private readonly RowSizes _sizes = new();
    private readonly List<RowHolder> _rows = [], _inSight = [];
    private Func<int, RowHolder>? _makeRow;
    private Padding _padding;
    private double _offset;
    private bool _isShowing, _hasChanged, _hasRefitted;

    public int Count => _sizes.Count;
    public float Spacing { get => _sizes.Spacing; set { _sizes.Spacing = value; Show(); } }
    public float DefaultRowSize { get; set; } = 200;
    public Padding Padding { get => _padding; set { _padding = value; Show(); } }

    /// <summary>
    /// Makes a row that can show an item and others of its kind. The root stands below the content already when it is
    /// bound. Another maker discards the rows made so far.
    /// </summary>
    public Func<int, RowHolder>? MakeRow
    {
        get => _makeRow;
        set
        {
            if (_makeRow == value) return;
            _makeRow = value;
            DiscardRows();
        }
    }

    public Action<RowHolder>? BindRow { get; set; }
    /// <summary>Rows are used again only for items of the same kind.</summary>
    public Func<int, int>? KindOf { get; set; }
    public Func<int, float>? SizeOf { get; set; }
    /// <summary>Gives each row the size its content wants once it is bound.</summary>
    public bool FitsRows { get; set; }

    /// <summary>The rows that can be seen, in the order of the list.</summary>
    public IReadOnlyList<RowHolder> VisibleRows => _inSight;

    /// <summary>The axis along which the list runs.</summary>
    protected int Line => Vertical ? 1 : 0;

    /// <summary>All items are new. The list stays where it is as far as it is long enough.</summary>
    public void Reset(int count)
    {
        _sizes.Remove(0, Count);
        AddSizes(0, count);
        foreach (var row in _rows)
        {
            // each stays at its place in the list, so that a finger on it goes on pressing the same one
            row.NeedsBinding = true;
            if (row.ItemIndex >= count) Release(row);
        }
        Changed(0, keepVelocity: false);
    }

    /// <summary>
    /// Takes in new items before an index. With <paramref name="keepEnd"/> what comes after them keeps its place on the screen.
    /// </summary>
    public void Insert(int index, int count, bool keepEnd = false, bool keepVelocity = true)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)index, (uint)Count, nameof(index));
        var before = _sizes.Total;
        AddSizes(index, count);
        foreach (var row in _rows)
            if (row.ItemIndex >= index) row.ItemIndex += count;
        Changed(keepEnd ? _sizes.Total - before : 0, keepVelocity);
    }

    public void Remove(int index, int count, bool keepEnd = false, bool keepVelocity = true)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(index + count, Count, nameof(count));
        var before = _sizes.Total;
        _sizes.Remove(index, count);
        foreach (var row in _rows)
        {
            if (row.ItemIndex >= index + count) row.ItemIndex -= count;
            else if (row.ItemIndex >= index) Release(row);
        }
        Changed(keepEnd ? _sizes.Total - before : 0, keepVelocity);
    }

    /// <summary>Binds every row on show again.</summary>
    public void Refresh(bool keepVelocity = true)
    {
        foreach (var row in _rows) row.NeedsBinding = true;
        Changed(0, keepVelocity);
    }

    /// <summary>Gives a row another size. With <paramref name="keepEnd"/> its far end keeps its place on the screen.</summary>
    public void ResizeRow(int index, float size, bool keepEnd = false)
    {
        var change = size - _sizes[index];
        if (change == 0) return;
        _sizes[index] = size;
        Changed(keepEnd ? change : 0, keepVelocity: true);
    }

    public float RowSize(int index) => _sizes[index];

    /// <summary>Brings the point at a share of a row to a share of the box: 0, 0 puts its start at the start.</summary>
    public void ScrollTo(int index, float viewportShare = 0, float rowShare = 0)
    {
        if (Count == 0) return;
        StopMovement();
        index = Math.Clamp(index, 0, Count - 1);
        // at the first row the free space before it is shown too
        var start = index == 0 && rowShare == 0 ? 0 : _padding.Start(Line) + _sizes.Start(index) + rowShare * _sizes[index];
        MoveTo(Line, Math.Clamp(start - viewportShare * Box.Size[Line], 0, Range(Line)));
    }

    /// <summary>Ends all rows; those needed are made anew.</summary>
    public void DiscardRows()
    {
        foreach (var row in _rows)
        {
            row.Root.Active = false;
            row.Root.Destroy();
        }
        _rows.Clear();
        _inSight.Clear();
        Changed(0, keepVelocity: true);
    }

    object? IHasSubject.SubjectOf(SceneObject control) =>
        _rows.Find(row => control.IsWithin(row.Root)) is { } found ? found.Item ?? found.ItemIndex : null;

    private void AddSizes(int index, int count)
    {
        _sizes.Insert(index, count);
        for (var i = index; i < index + count; i++) _sizes[i] = SizeOf?.Invoke(i) ?? DefaultRowSize;
    }

    private static void Release(RowHolder row)
    {
        row.ItemIndex = -1;
        row.NeedsBinding = true;
    }

    private void Changed(double moved, bool keepVelocity)
    {
        if (!keepVelocity) StopMovement();
        if (Host is null) return;
        _offset = Math.Clamp(_offset + moved, 0, Range(Line));
        Show();
        TellBars();
    }

    protected internal override double Range(int axis) =>
        axis == Line ? Math.Max(0, _sizes.Total + _padding.Both(axis) - Box.Size[axis]) : 0;

    protected internal override double Offset(int axis) => axis == Line ? _offset : 0;

    protected override void SetOffset(int axis, double value)
    {
        if (axis != Line) return;
        _offset = value;
        Show();
    }

    protected internal override void HandleEnable()
    {
        base.HandleEnable();
        Show();
    }

    protected override void BoxChanged()
    {
        base.BoxChanged();
        Show();
    }

    /// <summary>Makes the rows on show agree with the items. Binding one may change the list: then it begins again.</summary>
    private void Show()
    {
        _hasChanged = true;
        if (_isShowing || Host?.ActiveInHierarchy != true || Content is null || _makeRow is null) return;
        _isShowing = true;
        try
        {
            for (var round = 0; _hasChanged; round++)
            {
                if (round == MostRounds) { Log.Error($"The rows of '{Host.Name}' change the list whenever they are bound."); return; }
                _hasChanged = false;
                ShowOnce();
            }
        }
        finally { _isShowing = false; }
    }

    private void ShowOnce()
    {
        _inSight.Clear();
        var isAtEnd = _offset > 0 && _offset == Range(Line);
        for (var index = _sizes.At(_offset - _padding.Start(Line)); index < Count && PlaceOf(index) < Box.Size[Line]; index++)
        {
            var row = Find(index) ?? Take(index);
            Bind(row, index);
            if (_hasChanged) return;
            _inSight.Add(row);
        }
        Tidy();
        if (!_hasRefitted) return;
        _hasRefitted = false;
        var range = Range(Line);
        _hasChanged = _offset > range || (isAtEnd && _offset != range);
        if (_hasChanged) _offset = range;
    }

    /// <summary>Where a row begins, counted from the start of the box.</summary>
    private double PlaceOf(int index) => _sizes.Start(index) + _padding.Start(Line) - _offset;

    private RowHolder? Find(int index)
    {
        foreach (var row in _rows)
        {
            if (row.ItemIndex != index) continue;
            if (row.Kind == (KindOf?.Invoke(index) ?? 0)) return row;
            Release(row);
        }
        return null;
    }

    /// <summary>A row that shows nothing or is out of sight, else a new one.</summary>
    private RowHolder Take(int index)
    {
        var kind = KindOf?.Invoke(index) ?? 0;
        RowHolder? spare = null;
        foreach (var row in _rows)
            if (row.Kind == kind && !IsInSight(row.ItemIndex) && (spare is null || row.ItemIndex < 0)) spare = row;
        if (spare is null)
        {
            spare = _makeRow!(index);
            spare.Kind = kind;
            if (spare.Root.Parent != Content!.Host) spare.Root.SetParent(Content.Host);
            _rows.Add(spare);
        }
        // neither a press nor the focus goes over to another item
        else EventSystem.Current?.LetGoOf(spare.Root);
        spare.ItemIndex = index;
        spare.NeedsBinding = true;
        spare.Root.Active = true;
        return spare;
    }

    private bool IsInSight(int index)
    {
        if (index < 0) return false;
        var start = PlaceOf(index);
        return start < Box.Size[Line] && start + _sizes[index] > 0;
    }

    private void Bind(RowHolder row, int index)
    {
        Place(row, index);
        if (!row.NeedsBinding) return;
        row.NeedsBinding = false;
        try { BindRow?.Invoke(row); }
        catch (Exception exception) { Log.Exception(exception, $"Row {index} of '{Host.Name}' could not be shown: {exception.Message}"); }
        if (FitsRows && row.ItemIndex == index) FitRow(row, index);
    }

    private void FitRow(RowHolder row, int index)
    {
        Host.Stage!.Layout.Rebuild(row.Root.Rect);
        var change = LayoutSizes.Preferred(row.Root.Rect, Line) - _sizes[index];
        if (change == 0) return;
        _hasRefitted = true;
        // a row that comes in over the start grows away from what is being read
        var growsBackwards = PlaceOf(index) < 0;
        _sizes[index] += change;
        if (growsBackwards) _offset += change;
        Place(row, index);
    }

    private void Place(RowHolder row, int index)
    {
        var (rect, line) = (row.Root.Rect, Line);
        var across = 1 - line;
        var width = Content!.Size[across] - _padding.Both(across);
        LayoutGroup.Place(rect, across, _padding.Start(across), width);
        LayoutGroup.Place(rect, line, (float)PlaceOf(index), _sizes[index]);
    }

    /// <summary>Rows out of sight stay bound for the way back; those without an item are hidden.</summary>
    private void Tidy()
    {
        foreach (var row in _rows)
        {
            if (row.ItemIndex < 0) row.Root.Active = false;
            else if (!IsInSight(row.ItemIndex)) Place(row, row.ItemIndex);
        }
    }
}
