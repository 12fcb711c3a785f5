using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;

namespace Trevano.UI.Controls;

/// <summary>A list whose rows may differ in height and that only makes those near the visible part.</summary>
public class TrvDynamicList : TrvComponent
{
    private const int SpareRows = 3;

    private readonly Queue<TrvBehaviour> _pool = new();
    private ITrvDynamicListController? _listController;
    private int _currentIndex;
    private int _poolSize;
    private bool _needToRedraw;
    private bool _needToCalculateDimensions;

    public Signal DimensionsCalculated { get; } = new();

    /// <summary>Set by the layout.</summary>
    public DynamicScrollRectPageNavigator Scroll { get; set; } = null!;

    public int RowsOnScreen { get; set; } = 3;

    public ITrvDynamicListController? ListController
    {
        get => _listController;
        set
        {
            if (value == _listController)
                return;

            _listController = value;
            InvalidateData();
        }
    }

    public IReadOnlyCollection<TrvBehaviour> RowList => _pool;

    public int CurrentPage => _currentIndex;

    /// <summary>Draws the rows anew in the next frame.</summary>
    public void Redraw() => _needToRedraw = true;

    /// <summary>The rows have changed; the next frame shows it.</summary>
    public void InvalidateData()
    {
        if (_listController is not null)
            _needToCalculateDimensions = _needToRedraw = true;
    }

    /// <summary>The rows have changed; shows it at once.</summary>
    public void InvalidateDataNow()
    {
        InvalidateData();
        UpdateRows();
    }

    /// <summary>A row to use again, or null.</summary>
    public TrvBehaviour? DequeueRow() => _pool.TryDequeue(out var row) ? row : null;

    /// <summary>Scrolls to a row; those above it are measured first.</summary>
    public void MoveToPage(int page)
    {
        if (_listController is null)
            return;

        CalculateDimensions(_listController);
        var end = Math.Min(_listController.GetListRowCount(), page + _poolSize);
        for (var index = 0; index < end; index++)
        {
            var row = _listController.GetListRow(this, index);
            Scroll.TakeRow(index, row);
            // back at once, so that a far page doesn't cost as many row objects
            _pool.Enqueue(row);
        }

        Scroll.UpdateDimensions();
        Scroll.MoveToPage(page);
        Redraw();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Scroll.Changed.Add(OnPageChanged);
    }

    protected override void HandleLateFrame()
    {
        base.HandleLateFrame();
        // once the scroll view has moved, else the rows would lag behind it
        UpdateRows();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        _pool.Clear();
        Scroll.Changed.Remove(OnPageChanged);
    }

    private void OnPageChanged(DynamicScrollRectPageNavigator navigator)
    {
        if (navigator.PageNumber != _currentIndex)
            Redraw();
    }

    private void UpdateRows()
    {
        if (!_needToRedraw)
            return;

        if (_listController is not null && (_needToCalculateDimensions || Scroll.TotalPages != _listController.GetListRowCount()))
            CalculateDimensions(_listController);
        // new dimensions can ask for what happens now anyway
        _needToRedraw = false;
        if (_listController is null)
        {
            Logger.Log(TrevanoLogChannel.UI, "Controller for list does not assigned");
            return;
        }

        _currentIndex = Scroll.PageNumber;
        if (_currentIndex >= 0)
            ShowRows(_listController);
        while (_pool.Count > _poolSize)
            if (_pool.Dequeue() is { IsAlive: true } excess)
                excess.Host.Destroy();
        Scroll.UpdateOffset();
    }

    private void CalculateDimensions(ITrvDynamicListController controller)
    {
        _needToCalculateDimensions = false;
        Scroll.TotalPages = controller.GetListRowCount();
        _poolSize = Math.Min(Scroll.TotalPages, RowsOnScreen + SpareRows);
        DimensionsCalculated.Raise();
    }

    private void ShowRows(ITrvDynamicListController controller)
    {
        var shown = new List<TrvBehaviour>();
        var end = Math.Min(controller.GetListRowCount(), _currentIndex + _poolSize);
        for (var index = _currentIndex; index < end; index++)
            shown.Add(ShowRow(controller, index));

        while (shown.Count < _poolSize && DequeueRow() is { } spare)
        {
            spare.Host.Active = false;
            shown.Add(spare);
        }

        shown.ForEach(_pool.Enqueue);
    }

    private TrvBehaviour ShowRow(ITrvDynamicListController controller, int index)
    {
        var row = controller.GetListRow(this, index);
        Scroll.AddPageObjectToScoll(index, row);
        row.Host.Active = true;
        return row;
    }
}
