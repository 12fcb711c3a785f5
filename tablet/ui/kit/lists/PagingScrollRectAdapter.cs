using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Asks for the items from the one index up to the other.</summary>
public sealed class FetchingRequestedEvent(int startIndex, int endIndex)
{
    public int StartIndex { get; } = startIndex;
    public int EndIndex { get; } = endIndex;
}

/// <summary>
/// Gets its models page by page: when rows of the last page come into view it asks for the next, until a page is not
/// full. Each request is to be answered with <see cref="CompleteFetching"/> or <see cref="CancelFetching"/>.
/// </summary>
public abstract class PagingScrollRectAdapter<TModel, TView, TBase> : ScrollRectAdapter<TModel, TView, TBase>
    where TView : RowHolder
    where TBase : BaseParamsWithData<TModel>, new()
{
    private int _pageSize;
    // a page is on its way, or there is none left
    private bool _fetched;

    public Signal<FetchingRequestedEvent> FetchingRequested { get; } = new();

    /// <summary>Asks for the first page at once.</summary>
    public virtual void InitAdapter(int loadPageSize)
    {
        _pageSize = loadPageSize;
        Reset();
    }

    /// <summary>Begins anew with the first page.</summary>
    public void Reset()
    {
        _fetched = false;
        if (List.Count > 0) List.Remove(0, List.Count, keepVelocity: false);
        Params.Data?.Clear();
        RequestFetching();
    }

    /// <summary>Brings a page that was asked for; the first one becomes the list's own data.</summary>
    public void CompleteFetching(List<TModel>? items)
    {
        if (items is null || !_fetched || items.Count == 0) return;
        // the rows that come with the page may ask for the next one
        _fetched = items.Count != _pageSize;
        if (Params.Data is { } data)
        {
            var end = data.Count;
            data.AddRange(items);
            List.Insert(end, items.Count);
        }
        else
        {
            Params.Data = items;
            List.Reset(items.Count);
        }
        if (items.Count > _pageSize)
            Logger.LogError($"Number of fetched items {items.Count} larger than page size {_pageSize}");
    }

    /// <summary>There is no answer: the next row in view asks again.</summary>
    public void CancelFetching() => _fetched = false;

    protected override void UpdateViewsHolder(TView newOrRecycled)
    {
        base.UpdateViewsHolder(newOrRecycled);
        var threshold = (Params.Data?.Count ?? 0) - _pageSize;
        if (!_fetched && threshold >= 0 && newOrRecycled.ItemIndex >= threshold) RequestFetching();
    }

    private void RequestFetching()
    {
        var start = Params.Data?.Count ?? 0;
        _fetched = true;
        FetchingRequested.Raise(new FetchingRequestedEvent(start, start + _pageSize));
    }
}
