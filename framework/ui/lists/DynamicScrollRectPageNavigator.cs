using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.Utils;

namespace Trevano.UI.Controls;

/// <summary>
/// Turns the scrolling of the view on its object into steps of whole pages, each of its own size. Sizes become known as
/// the pages are shown; a layout group places them, padded for the pages above that are not there.
/// </summary>
public sealed class DynamicScrollRectPageNavigator : TrvComponent, IBeginDragHandler, IEndDragHandler
{
    /// <summary>A released scroll doesn't get slower than this before it reaches the next page.</summary>
    public const float kMinVelocity = 500;

    private readonly List<int> _pageSizes = [];
    private ScrollView? _scrollView;
    private VerticalLayoutGroup? _layoutGroup;
    private Vector2 _contentOffset;
    private int _totalPages;
    private int _previousPage;
    private bool _needToStop;

    public delegate void ChangedEventDelegate(DynamicScrollRectPageNavigator navigator);
    public delegate void NavigateStartDelegate(DynamicScrollRectPageNavigator navigator);
    public delegate void NavigateFinishDelegate(DynamicScrollRectPageNavigator navigator);

    public event ChangedEventDelegate? Changed;
    public event NavigateStartDelegate? NavigateStart;
    public event NavigateFinishDelegate? NavigateFinish;

    /// <summary>The least height of the content.</summary>
    public float DefaultMinVerticalSize { get; set; }

    public bool UsePagePositioning { get; set; } = true;

    /// <summary>Rows count with the size they have, whatever size they wish for.</summary>
    public bool UseRealSize { get; set; }

    public int PageNumber { get; private set; }

    public Vector2 Size => Content.Size;

    public int TotalPages
    {
        get => _totalPages;
        set
        {
            while (_pageSizes.Count < value)
                _pageSizes.Add(0);
            if (value == _totalPages)
                return;

            _totalPages = value;
            UpdateDimensions();
        }
    }

    public Vector2 ContentOffset
    {
        get => _contentOffset;
        set
        {
            _contentOffset = value;
            UpdateDimensions();
        }
    }

    private bool IsVertical => ScrollView.Vertical;

    private ScrollView ScrollView => _scrollView ??= Host.Get<ScrollView>()
        ?? throw new InvalidOperationException($"There is no scroll view on '{Host.Name}'.");

    private RectTransform Content => ScrollView.Content
        ?? throw new InvalidOperationException($"The scroll view on '{Host.Name}' has no content.");

    private VerticalLayoutGroup LayoutGroup => _layoutGroup ??= Content.Host.Get<VerticalLayoutGroup>()
        ?? Content.Host.Add(new VerticalLayoutGroup { ControlWidth = true, ExpandWidth = true, ControlHeight = false });

    private int Spacing => (int)LayoutGroup.Spacing;

    private float ScrollPosition
    {
        get => IsVertical ? Content.AnchoredPosition.Y - _contentOffset.Y : Content.AnchoredPosition.X - _contentOffset.X;
        set => Content.AnchoredPosition = IsVertical
            ? Content.AnchoredPosition with { Y = value + _contentOffset.Y }
            : Content.AnchoredPosition with { X = value + _contentOffset.X };
    }

    /// <summary>Makes room for the pages above the current one.</summary>
    public void UpdateOffset()
    {
        var above = (int)_contentOffset.Y;
        for (var page = 0; page < PageNumber; page++)
            above += _pageSizes[page] + Spacing;
        LayoutGroup.Padding = LayoutGroup.Padding with { Top = above };
        Host.Stage?.Layout.Rebuild(Content);
    }

    /// <summary>Puts a row into the content and notes its size.</summary>
    public void AddPageObjectToScoll(int pageNumber, TrvBehaviour row)
    {
        if (TakeRow(pageNumber, row))
            UpdateDimensions();
    }

    /// <summary>Puts a row into the content; true when its page turns out to have another size than known.</summary>
    internal bool TakeRow(int pageNumber, TrvBehaviour row)
    {
        row.Host.SetParent(Content.Host);
        // the layout group follows the order of the children, and a row used again may stand anywhere
        row.Host.MoveToFront();
        var size = (int)MathF.Round(Measure(row));
        if (_pageSizes[pageNumber] == size)
            return false;

        _pageSizes[pageNumber] = size;
        return true;
    }

    /// <summary>Scrolls to the page before the given one, but not past the end.</summary>
    public void MoveToPage(int pageNumber)
    {
        PageNumber = Limit(pageNumber - 1);
        var distance = 0;
        for (var page = 0; page < PageNumber; page++)
            distance += _pageSizes[page] + (page < PageNumber - 1 ? Spacing : 0);
        var last = MathF.Round(GetTotalPageSize() - Rect.GetSizeWithoutScale(out _).Y);
        ScrollPosition = Math.Min(IsVertical ? distance : -distance, last);
        UpdatePageNumber();
    }

    public void OnBeginDrag(PointerData pointer) => NavigateStart?.Invoke(this);

    public void OnEndDrag(PointerData pointer)
    {
        _needToStop = true;
        NavigateFinish?.Invoke(this);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (LayoutGroup.Padding.Top != 0)
            _contentOffset.Y = LayoutGroup.Padding.Top;
        else
            LayoutGroup.Padding = LayoutGroup.Padding with { Top = (int)_contentOffset.Y };
        ScrollView.ValueChanged.Add(OnScrolled);
        UpdateDimensions();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        _scrollView?.ValueChanged.RemoveAll();
    }

    private float Measure(TrvBehaviour row)
    {
        if (UseRealSize || row.Host.Get<LayoutElement>() is not { } wish)
            return IsVertical ? row.Rect.Height : row.Rect.Width;

        return IsVertical ? wish.PreferredHeight : wish.PreferredWidth;
    }

    private void OnScrolled(Vector2 position)
    {
        UpdatePageNumber();
        if (UsePagePositioning && _needToStop && Math.Abs(ScrollView.Velocity.X + ScrollView.Velocity.Y) < kMinVelocity)
        {
            if (PageNumber == _previousPage)
            {
                ScrollView.Velocity = new Vector2(Math.Sign(ScrollView.Velocity.X), Math.Sign(ScrollView.Velocity.Y)) * kMinVelocity;
            }
            else
            {
                ScrollView.StopMovement();
                _needToStop = false;
            }
        }

        _previousPage = PageNumber;
    }

    /// <summary>The sizes of all pages; one not seen yet counts as the smallest before it.</summary>
    private float GetTotalPageSize()
    {
        var (total, smallest) = (0f, 0);
        for (var page = 0; page < _totalPages; page++)
        {
            var size = _pageSizes[page];
            if (size > 0 && (smallest == 0 || size < smallest))
                smallest = size;
            total += size > 0 ? size : smallest;
        }

        return total + Math.Max(0, _totalPages - 1) * Spacing;
    }

    /// <summary>Makes the content as long as all pages together.</summary>
    internal void UpdateDimensions()
    {
        if (IsVertical)
            Content.Height = Math.Max(DefaultMinVerticalSize, GetTotalPageSize()) + _contentOffset.Y;
        else
            Content.Width = _contentOffset.X + GetTotalPageSize();
    }

    private void UpdatePageNumber()
    {
        var page = Limit(GetPageAt(ScrollPosition));
        if (page == PageNumber)
            return;

        PageNumber = page;
        Changed?.Invoke(this);
    }

    // a place exactly between two pages belongs to the first
    private int GetPageAt(float position)
    {
        var page = 0;
        while (position > 0 && page < _pageSizes.Count)
            position -= _pageSizes[page++] + LayoutGroup.Spacing;
        return Math.Max(0, page - 1);
    }

    // -1 when there are no pages
    private int Limit(int page) => Math.Min(Math.Max(page, 0), _totalPages - 1);
}
