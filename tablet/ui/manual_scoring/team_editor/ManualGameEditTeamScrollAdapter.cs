using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The players of a team that is being edited, or those on offer for it.</summary>
public sealed class ManualGameEditTeamScrollAdapter
    : FetchedScrollRectAdapter<ManualPlayerItemModel, ManualGameEditPlayerItemHolder, ManualGameEditTeamBaseParams>
{
    public Signal<ManualPlayerItemModel> DeletePlayerRequested { get; } = new();
    public SceneObject NoPlayers { get; init; } = null!;

    public void UpdateList(IEnumerable<ManualPlayerItemModel> items)
    {
        Params.Data = [.. items];
        NoPlayers.Active = Params.Data.Count == 0;
        List.Reset(Params.Data.Count);
    }

    /// <summary>Shows nothing at all, not even that there are no players.</summary>
    public void Reset()
    {
        UpdateList([]);
        NoPlayers.Active = false;
    }

    protected override ManualGameEditPlayerItemHolder CreateViewsHolder(int itemIndex)
    {
        var holder = new ManualGameEditPlayerItemHolder(Params.ItemTemplate());
        Listen(holder.Renderer.DeletePlayerRequested, DeletePlayerRequested.Raise);
        return holder;
    }

    protected override void UpdateViewsHolder(ManualGameEditPlayerItemHolder newOrRecycled)
    {
        base.UpdateViewsHolder(newOrRecycled);
        var player = Params.Data![newOrRecycled.ItemIndex];
        player.Index = newOrRecycled.ItemIndex + 1;
        newOrRecycled.Renderer.Model = player;
    }
}

/// <summary>The players of such a list, and how a row is made.</summary>
public sealed class ManualGameEditTeamBaseParams : BaseParamsWithData<ManualPlayerItemModel>
{
    public Func<ManualGameEditPlayerItemRenderer> ItemTemplate { get; init; } = null!;
}

/// <summary>A row of such a list.</summary>
public sealed class ManualGameEditPlayerItemHolder(ManualGameEditPlayerItemRenderer renderer) : RowHolder(renderer.Host)
{
    public ManualGameEditPlayerItemRenderer Renderer { get; } = renderer;
}
