using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Tells once when the rows near the end of the list come into view.</summary>
public abstract class FetchedScrollRectAdapter<TModel, TView, TBase> : ScrollRectAdapter<TModel, TView, TBase>
    where TView : RowHolder
    where TBase : BaseParamsWithData<TModel>, new()
{
    private bool _fetched;

    public Signal StartFetched { get; } = new();

    /// <summary>How many rows before the end count as near.</summary>
    public int PreFetchedItemsCount { get; set; }

    public void Init(int preFetchedItemsCount) => PreFetchedItemsCount = preFetchedItemsCount;

    protected override void UpdateViewsHolder(TView newOrRecycled)
    {
        base.UpdateViewsHolder(newOrRecycled);
        var threshold = (Params.Data?.Count ?? 0) - PreFetchedItemsCount;
        if (_fetched || threshold < 0 || newOrRecycled.ItemIndex < threshold) return;
        _fetched = true;
        StartFetched.Raise();
    }
}
