using System;
using System.Numerics;
using Engine;
using Engine.UI;

namespace Trevano.UI.Controls;

/// <summary>Knows which page of the scroll view on its object is in sight.</summary>
public abstract class PageNavigator : TrvComponent
{
    private ScrollView? _scrollView;
    private Vector2 _contentOffset;

    public int PageNumber { get; private protected set; }

    public Vector2 ContentOffset
    {
        get => _contentOffset;
        set
        {
            _contentOffset = value;
            UpdateDimensions();
        }
    }

    private protected int PageCount { get; set; }

    private protected ScrollView ScrollView => _scrollView ??= Host.Get<ScrollView>()
        ?? throw new InvalidOperationException($"There is no scroll view on '{Host.Name}'.");

    private protected RectTransform Content => ScrollView.Content
        ?? throw new InvalidOperationException($"The scroll view on '{Host.Name}' has no content.");

    /// <summary>How far the content is moved, without its offset.</summary>
    private protected float ScrollPosition
    {
        get => IsVertical ? Content.AnchoredPosition.Y - _contentOffset.Y : Content.AnchoredPosition.X - _contentOffset.X;
        set => Content.AnchoredPosition = IsVertical
            ? Content.AnchoredPosition with { Y = value + _contentOffset.Y }
            : Content.AnchoredPosition with { X = value + _contentOffset.X };
    }

    private protected abstract bool IsVertical { get; }

    /// <summary>Makes the content as long as all pages together.</summary>
    internal abstract void UpdateDimensions();

    private protected abstract void RaiseChanged();

    /// <summary>The nearest page there is; -1 without pages.</summary>
    private protected int Limit(int page) => Math.Min(Math.Max(page, 0), PageCount - 1);

    private protected void ShowsPage(int page)
    {
        page = Limit(page);
        if (page == PageNumber)
            return;

        PageNumber = page;
        RaiseChanged();
    }
}
