using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;

namespace Trevano.UI.Controls;

/// <summary>A list of rows of one height that only makes those near the visible part.</summary>
public class TrvList : TrvComponent
{
    private const int RowsAboveCurrent = 2;

    private readonly List<TrvComponent> _pool = [];
    private int _currentIndex;
    private int _poolSize;
    private bool _needToRedraw;

    public Signal DimenstionsCalculated { get; } = new();

    /// <summary>Set by the layout.</summary>
    public ScrollRectPageNavigator Scroll { get; set; } = null!;

    /// <summary>Count a row that is cut at each edge too: the wheel and the scroll bar stop between two rows.</summary>
    public int RowsOnScreen { get; set; } = 3;

    /// <summary>Call <see cref="InvalidateData"/> after setting it.</summary>
    public ITrvListController? ListController { private get; set; }

    public IReadOnlyList<TrvComponent> RowList => _pool;

    public int CurrentPage => _currentIndex;

    /// <summary>Draws the rows anew in the next frame.</summary>
    public void Redraw() => _needToRedraw = true;

    /// <summary>The number of rows, their height or what they show has changed.</summary>
    public void InvalidateData()
    {
        if (ListController is null)
            return;

        CalculateDimensions(ListController);
        Redraw();
    }

    /// <summary>A row to use again; null while there are too few.</summary>
    public TrvComponent? DequeueRow() => _pool.Count < _poolSize ? null : TakeOldest();

    protected override void OnStart()
    {
        base.OnStart();
        Scroll.Changed.Add(OnPageChanged);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!_needToRedraw)
            return;

        _needToRedraw = false;
        if (ListController is null)
        {
            Logger.Log(LogChannel.UI, "Controller for list does not assigned");
            return;
        }

        _currentIndex = Scroll.PageNumber;
        if (_currentIndex >= 0)
            ShowRows(ListController);
        while (_pool.Count > _poolSize)
            TakeOldest()?.Host.Destroy();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        _pool.Clear();
        Scroll.Changed.Remove(OnPageChanged);
    }

    private void OnPageChanged(ScrollRectPageNavigator navigator)
    {
        if (navigator.PageNumber != _currentIndex)
            Redraw();
    }

    private void CalculateDimensions(ITrvListController controller)
    {
        Scroll.PageSize = controller.GetListRowHeight(this);
        Scroll.TotalPages = controller.GetListRowCount();
        _poolSize = Math.Min(controller.GetListRowCount(), RowsOnScreen + RowsAboveCurrent);
        DimenstionsCalculated.Raise();
    }

    private void ShowRows(ITrvListController controller)
    {
        var first = Math.Max(0, _currentIndex - RowsAboveCurrent);
        var end = Math.Min(controller.GetListRowCount(), first + _poolSize);
        for (var index = first; index < end; index++)
        {
            var row = controller.GetListRow(this, index);
            Scroll.AddPageObjectToScoll(index, row.Rect);
            row.Host.Active = true;
            _pool.Add(row);
        }

        for (var spare = end - first; spare < _poolSize && TakeOldest() is { } row; spare++)
        {
            row.Host.Active = false;
            _pool.Add(row);
        }
    }

    private TrvComponent? TakeOldest()
    {
        if (_pool.Count == 0)
            return null;

        var oldest = _pool[0];
        _pool.RemoveAt(0);
        return oldest;
    }
}
