using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The rows of a session or a period, which come page by page and may move by themselves.</summary>
public sealed class LeaderboardScrollAdapter
    : PagingScrollRectAdapter<PeriodLeaderboardPlayerItemModel, PeriodLeaderboardViewHolder, PeriodLeaderboardBaseParams>
{
    private int _maxItemsInScene;
    private bool _autoScrollEnabled;
    private Routine? _scrolling;

    /// <summary>Empties the list and asks for the first page.</summary>
    public void Init(int preFetchedItemsCount, int maxItemsInScene, bool autoScrollEnabled)
    {
        (_maxItemsInScene, _autoScrollEnabled) = (maxItemsInScene, autoScrollEnabled);
        InitAdapter(preFetchedItemsCount);
        RestartScrolling();
    }

    /// <inheritdoc cref="Init"/>
    public void ResetScroll()
    {
        Reset();
        RestartScrolling();
    }

    protected override PeriodLeaderboardViewHolder CreateViewsHolder(int itemIndex)
    {
        var row = new RankingRow(List.DefaultRowSize);
        return new PeriodLeaderboardViewHolder(row.Root.Add(new LeaderboardPlayerItemView(row)));
    }

    protected override void UpdateViewsHolder(PeriodLeaderboardViewHolder newOrRecycled)
    {
        base.UpdateViewsHolder(newOrRecycled);
        newOrRecycled.Renderer.SetModelImmediately(Params.Data![newOrRecycled.ItemIndex]);
    }

    private void RestartScrolling()
    {
        _scrolling?.Stop();
        _scrolling = _autoScrollEnabled ? StartRoutine(AutoScroll.Of(_maxItemsInScene, List)) : null;
    }
}

/// <summary>The rows loaded so far.</summary>
public sealed class PeriodLeaderboardBaseParams : BaseParamsWithData<PeriodLeaderboardPlayerItemModel>;

/// <summary>A row on show.</summary>
public sealed class PeriodLeaderboardViewHolder(LeaderboardPlayerItemView renderer) : RowHolder(renderer.Host)
{
    public LeaderboardPlayerItemView Renderer { get; } = renderer;
}
