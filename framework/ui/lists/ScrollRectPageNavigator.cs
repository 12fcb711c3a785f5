using System;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.Utils;

namespace Trevano.UI.Controls;

/// <summary>Turns the scrolling of the view on its object into steps of whole pages of one size.</summary>
public sealed class ScrollRectPageNavigator : TrvComponent, IBeginDragHandler, IEndDragHandler
{
    private ScrollView? _scrollView;
    private bool _isDragInProgress;
    private Vector2 _dragStartPosition;
    private int _pageAtDragStart;
    private float _pageNavigatorSensitivity;
    private float _pageSize;
    private int _totalPages;
    private Vector2 _contentOffset;

    public delegate void ChangedEventDelegate(ScrollRectPageNavigator navigator);
    public delegate void NavigateStartDelegate(ScrollRectPageNavigator navigator);
    public delegate void NavigateFinishDelegate(ScrollRectPageNavigator navigator);

    public event ChangedEventDelegate? Changed;
    public event NavigateStartDelegate? NavigateStart;
    public event NavigateFinishDelegate? NavigateFinish;

    public NavigationType NavigationType { get; set; }
    public float MovingScrollTime { get; set; } = 0.6f;
    public Curve MovingScrollCurve { get; set; } = Curve.BackOut;
    public int StartingPage { get; set; }

    /// <summary>How many pages a drag over one page's length moves.</summary>
    public float ScrollSensitivityCoefficient { get; set; } = 8;

    /// <summary>A drag ends on a whole page; off, only at the first and the last.</summary>
    public bool UsePagePositioning { get; set; } = true;

    public int PageNumber { get; private set; }

    public float PageSize
    {
        get => _pageSize;
        set
        {
            _pageSize = value;
            UpdateDimensions();
        }
    }

    public int TotalPages
    {
        get => _totalPages;
        set
        {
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

    private bool IsVertical => NavigationType == NavigationType.Vertical;

    private ScrollView ScrollView => _scrollView ??= Host.Get<ScrollView>()
        ?? throw new InvalidOperationException($"There is no scroll view on '{Host.Name}'.");

    private RectTransform Content => ScrollView.Content
        ?? throw new InvalidOperationException($"The scroll view on '{Host.Name}' has no content.");

    private float ScrollPosition
    {
        get => IsVertical ? Content.AnchoredPosition.Y - _contentOffset.Y : Content.AnchoredPosition.X - _contentOffset.X;
        set => Content.AnchoredPosition = IsVertical
            ? Content.AnchoredPosition with { Y = value + _contentOffset.Y }
            : Content.AnchoredPosition with { X = value + _contentOffset.X };
    }

    public void MoveToPage(int pageNumber, bool withAnim)
    {
        StopMoving();
        PageNumber = Limit(pageNumber);
        var target = _pageSize * PageNumber * (IsVertical ? 1 : -1);
        if (withAnim)
            Host.ValueTo(ScrollPosition, target, MovingScrollCurve, MovingScrollTime, 0, MoveScroll);
        else
            ScrollPosition = target;
        Changed?.Invoke(this);
    }

    /// <summary>Places a row at its page.</summary>
    public void AddPageObjectToScoll(int pageNumber, RectTransform row)
    {
        row.Host.SetParent(Content.Host);
        row.AnchoredPosition = IsVertical
            ? _contentOffset + new Vector2(0, Content.Height * 0.5f - _pageSize * pageNumber)
            : _contentOffset + new Vector2(_pageSize * pageNumber - Content.Width * 0.5f, 0);
    }

    public void OnBeginDrag(PointerData pointer)
    {
        StopMoving();
        _isDragInProgress = true;
        _pageAtDragStart = PageNumber;
        _dragStartPosition = pointer.Position;
        NavigateStart?.Invoke(this);
    }

    public void OnEndDrag(PointerData pointer)
    {
        _isDragInProgress = false;
        if (UsePagePositioning || PageNumber == 0 || PageNumber == _totalPages - 1)
            MoveToPage(GetPageAfterDrag(pointer.Position - _dragStartPosition), true);
        NavigateFinish?.Invoke(this);
    }

    protected override void OnStart()
    {
        base.OnStart();
        ScrollView.Vertical = IsVertical;
        ScrollView.Horizontal = !IsVertical;
        ScrollView.Inertia = false;
        ScrollView.Unrestricted = true;
        UpdateDimensions();
        MoveToPage(StartingPage, false);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Platform.IsMobile)
            return;

        var input = Stage.Current.Input;
        if (input.WentUp(IsVertical ? Key.Down : Key.Right))
            MoveToPage(PageNumber + 1, true);
        if (input.WentUp(IsVertical ? Key.Up : Key.Left))
            MoveToPage(PageNumber - 1, true);
    }

    protected override void HandleLateFrame()
    {
        if (_isDragInProgress)
            UpdatePageNumber();
    }

    private int GetPageAfterDrag(Vector2 drag)
    {
        if (_pageNavigatorSensitivity <= 0)
            return _pageAtDragStart;

        return _pageAtDragStart + (int)((IsVertical ? drag.Y : -drag.X) / _pageNavigatorSensitivity);
    }

    private void StopMoving() => Stage.Current.Tweens.StopAll(Host);

    private void MoveScroll(float position)
    {
        ScrollPosition = position;
        UpdatePageNumber();
    }

    // there is room for one page beyond the last
    private void UpdateDimensions()
    {
        var length = _pageSize * (_totalPages + 1);
        if (IsVertical)
            Content.Height = length - _contentOffset.Y;
        else
            Content.Width = length - _contentOffset.X;
        _pageNavigatorSensitivity = _pageSize / ScrollSensitivityCoefficient;
        UpdatePageNumber();
    }

    private void UpdatePageNumber()
    {
        var position = IsVertical ? ScrollPosition : -ScrollPosition;
        var page = Limit(_pageSize > 0 ? (int)MathF.Round(position / _pageSize) : 0);
        if (page == PageNumber)
            return;

        PageNumber = page;
        Changed?.Invoke(this);
    }

    // -1 when there are no pages
    private int Limit(int page) => Math.Min(Math.Max(page, 0), _totalPages - 1);
}
