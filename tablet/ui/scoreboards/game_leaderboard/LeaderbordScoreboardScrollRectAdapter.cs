using System.Collections.Generic;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The rows of a game's leaderboard.</summary>
public sealed class LeaderbordScoreboardScrollRectAdapter
    : ScrollRectAdapter<LeaderbordPlayerItemModel, LeaderbordScoreboardPlayerViewHolder, BaseParamsWithData<LeaderbordPlayerItemModel>>
{
    /// <summary>They take the place of the rows before; the list stays where it is.</summary>
    public void AddItems(IEnumerable<LeaderbordPlayerItemModel> items)
    {
        Params.Data = [.. items];
        List.Reset(Params.Data.Count);
    }

    protected override LeaderbordScoreboardPlayerViewHolder CreateViewsHolder(int itemIndex) =>
        new(LeaderbordPlayerItemView.Make(List.DefaultRowSize));

    protected override void UpdateViewsHolder(LeaderbordScoreboardPlayerViewHolder newOrRecycled)
    {
        base.UpdateViewsHolder(newOrRecycled);
        newOrRecycled.View.SetModelImmediately(Params.Data![newOrRecycled.ItemIndex]);
    }
}

/// <summary>A row on show.</summary>
public sealed class LeaderbordScoreboardPlayerViewHolder(LeaderbordPlayerItemView view) : RowHolder(view.Host)
{
    public LeaderbordPlayerItemView View { get; } = view;
}
