using System;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.Utils;

namespace Trevano.UI.Controls;

/// <summary>Turns the scrolling of the view on its object into steps of whole pages of one size.</summary>
public sealed class ScrollRectPageNavigator : PageNavigator, IBeginDragHandler, IEndDragHandler
{
    private Vector2 _dragStartPosition;
    private int _pageAtDragStart;
    private int? _targetPage;
    private float _pageNavigatorSensitivity;
    private float _pageSize;

    public Signal<ScrollRectPageNavigator> Changed { get; } = new();
    public Signal<ScrollRectPageNavigator> NavigateStart { get; } = new();
    public Signal<ScrollRectPageNavigator> NavigateFinish { get; } = new();

    public NavigationType NavigationType { get; set; }
    public float MovingScrollTime { get; set; } = 0.6f;
    public Curve MovingScrollCurve { get; set; } = Curve.BackOut;
    public int StartingPage { get; set; }

    /// <summary>How many pages a drag over one page's length moves.</summary>
    public float ScrollSensitivityCoefficient { get; set; } = 8;

    /// <summary>A drag ends on a whole page; off, only at the first and the last.</summary>
    public bool UsePagePositioning { get; set; } = true;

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
        get => PageCount;
        set
        {
            PageCount = value;
            ReturnToPages();
            UpdateDimensions();
        }
    }

    private protected override bool IsVertical => NavigationType == NavigationType.Vertical;

    public void MoveToPage(int pageNumber, bool withAnim)
    {
        StopMoving();
        PageNumber = Limit(pageNumber);
        var (start, page) = (ScrollPosition, PageNumber);
        _targetPage = withAnim && page >= 0 ? page : null;
        if (withAnim)
            // the list may get shorter on the way
            Host.ValueTo(0, 1, MovingScrollCurve, MovingScrollTime, 0, share => MoveScroll(start + (GetPosition(page) - start) * share));
        else
            ScrollPosition = GetPosition(page);
        Changed.Raise(this);
    }

    /// <summary>Places a row at its page.</summary>
    public void AddPageObjectToScoll(int pageNumber, RectTransform row)
    {
        row.Host.SetParent(Content.Host);
        row.AnchoredPosition = IsVertical
            ? ContentOffset + new Vector2(0, Content.Height * 0.5f - _pageSize * pageNumber)
            : ContentOffset + new Vector2(_pageSize * pageNumber - Content.Width * 0.5f, 0);
    }

    public void OnBeginDrag(PointerData pointer)
    {
        StopMoving();
        _pageAtDragStart = PageNumber;
        _dragStartPosition = pointer.Position;
        NavigateStart.Raise(this);
    }

    public void OnEndDrag(PointerData pointer)
    {
        if (UsePagePositioning || PageNumber == 0 || PageNumber == PageCount - 1)
            MoveToPage(GetPageAfterDrag(pointer.Position - _dragStartPosition), true);
        NavigateFinish.Raise(this);
    }

    protected override void OnStart()
    {
        base.OnStart();
        ScrollView.Vertical = IsVertical;
        ScrollView.Horizontal = !IsVertical;
        ScrollView.Inertia = false;
        ScrollView.Unrestricted = true;
        ScrollView.ArrowKeys = OnArrowKey;
        Listen(ScrollView.ValueChanged, OnScrolled);
        UpdateDimensions();
        MoveToPage(StartingPage, false);
    }

    // the scroll view only gets keys that no field took and no pop-up keeps from it
    private bool OnArrowKey(Key key)
    {
        var (back, forward) = IsVertical ? (Key.Up, Key.Down) : (Key.Left, Key.Right);
        if (Platform.IsMobile || (key != back && key != forward))
            return false;

        // a key that is held goes on from where the last step leads
        MoveToPage((_targetPage ?? PageNumber) + (key == forward ? 1 : -1), true);
        return true;
    }

    // by finger, wheel, scroll bar or key: that holds over a move that is still under way
    private void OnScrolled(Vector2 position)
    {
        StopMoving();
        UpdatePageNumber();
    }

    private int GetPageAfterDrag(Vector2 drag)
    {
        if (_pageNavigatorSensitivity <= 0)
            return _pageAtDragStart;

        return _pageAtDragStart + (int)((IsVertical ? drag.Y : -drag.X) / _pageNavigatorSensitivity);
    }

    private void StopMoving()
    {
        _targetPage = null;
        Stage.Current.Tweens.StopAll(Host);
    }

    private void MoveScroll(float position)
    {
        ScrollPosition = position;
        UpdatePageNumber();
    }

    // the scroll view leaves its content wherever it is, also where there are no more pages
    private void ReturnToPages()
    {
        var last = GetPosition(PageCount);
        if (IsVertical ? ScrollPosition <= last : ScrollPosition >= last)
            return;

        StopMoving();
        ScrollPosition = last;
    }

    private float GetPosition(int page) => _pageSize * Math.Max(0, Limit(page)) * (IsVertical ? 1 : -1);

    // there is room for one page beyond the last
    internal override void UpdateDimensions()
    {
        var length = _pageSize * (PageCount + 1);
        if (IsVertical)
            Content.Height = length - ContentOffset.Y;
        else
            Content.Width = length - ContentOffset.X;
        _pageNavigatorSensitivity = _pageSize / ScrollSensitivityCoefficient;
        UpdatePageNumber();
    }

    private protected override void RaiseChanged() => Changed.Raise(this);

    private void UpdatePageNumber()
    {
        var position = IsVertical ? ScrollPosition : -ScrollPosition;
        ShowsPage(_pageSize > 0 ? (int)MathF.Round(position / _pageSize) : 0);
    }
}
