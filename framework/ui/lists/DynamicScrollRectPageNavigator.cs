using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.Core;

namespace Trevano.UI.Controls;

/// <summary>
/// Turns the scrolling of the view on its object into steps of whole pages, each of its own size. Sizes become known as
/// the pages are shown; a layout group places them, padded for the pages above that are not there.
/// </summary>
public sealed class DynamicScrollRectPageNavigator : PageNavigator, IBeginDragHandler, IEndDragHandler
{
    /// <summary>A released scroll doesn't get slower than this before it reaches the next page.</summary>
    public const float kMinVelocity = 500;

    private readonly List<int> _pageSizes = [];
    private VerticalLayoutGroup? _layoutGroup;
    private bool _isListening;
    private int _previousPage;
    private bool _needToStop;

    public Signal<DynamicScrollRectPageNavigator> Changed { get; } = new();
    public Signal<DynamicScrollRectPageNavigator> NavigateStart { get; } = new();
    public Signal<DynamicScrollRectPageNavigator> NavigateFinish { get; } = new();

    /// <summary>The least height of the content.</summary>
    public float DefaultMinVerticalSize { get; set; }

    public bool UsePagePositioning { get; set; } = true;

    /// <summary>Rows count with the size they have, whatever their preferred size.</summary>
    public bool UseRealSize { get; set; }

    public Vector2 Size => Content.Size;

    public int TotalPages
    {
        get => PageCount;
        set
        {
            while (_pageSizes.Count < value)
                _pageSizes.Add(0);
            if (value == PageCount)
                return;

            PageCount = value;
            UpdateDimensions();
            // a content that doesn't move tells nothing, and without pages there was no current one
            UpdatePageNumber();
        }
    }

    private protected override bool IsVertical => ScrollView.Vertical;

    private VerticalLayoutGroup LayoutGroup => _layoutGroup ??= Content.Host.Get<VerticalLayoutGroup>()
        ?? Content.Host.Add(new VerticalLayoutGroup { ControlWidth = true, ExpandWidth = true, ControlHeight = false });

    private int Spacing => (int)LayoutGroup.Spacing;

    /// <summary>Makes room for the pages above the current one.</summary>
    public void UpdateOffset()
    {
        var above = (int)ContentOffset.Y + GetSizes().Take(PageNumber).Sum(size => size + Spacing);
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
        var distance = GetSizes().Take(PageNumber).Sum() + Math.Max(0, PageNumber - 1) * Spacing;
        var last = Math.Max(0, MathF.Round(GetTotalPageSize() - Rect.Height));
        ScrollPosition = Math.Min(IsVertical ? distance : -distance, last);
        UpdatePageNumber();
    }

    public void OnBeginDrag(PointerData pointer) => NavigateStart.Raise(this);

    public void OnEndDrag(PointerData pointer)
    {
        _needToStop = true;
        NavigateFinish.Raise(this);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (LayoutGroup.Padding.Top != 0)
            ContentOffset = ContentOffset with { Y = LayoutGroup.Padding.Top };
        else
            LayoutGroup.Padding = LayoutGroup.Padding with { Top = (int)ContentOffset.Y };
        ScrollView.ValueChanged.Add(OnScrolled);
        _isListening = true;
        UpdateDimensions();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        if (_isListening)
            ScrollView.ValueChanged.RemoveAll();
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
    private IEnumerable<int> GetSizes()
    {
        var smallest = 0;
        for (var page = 0; page < PageCount; page++)
        {
            var size = _pageSizes[page];
            if (size > 0 && (smallest == 0 || size < smallest))
                smallest = size;
            yield return size > 0 ? size : smallest;
        }
    }

    private int GetTotalPageSize() => GetSizes().Sum() + Math.Max(0, PageCount - 1) * Spacing;

    internal override void UpdateDimensions()
    {
        if (IsVertical)
            Content.Height = Math.Max(DefaultMinVerticalSize, GetTotalPageSize()) + ContentOffset.Y;
        else
            Content.Width = ContentOffset.X + GetTotalPageSize();
    }

    private protected override void RaiseChanged() => Changed.Raise(this);

    private void UpdatePageNumber() => ShowsPage(GetPageAt(ScrollPosition));

    // a place exactly between two pages belongs to the first
    private int GetPageAt(float position)
    {
        var page = -1;
        foreach (var size in GetSizes())
        {
            if (position <= 0)
                break;

            position -= size + LayoutGroup.Spacing;
            page++;
        }

        return page;
    }
}
