/*
 * Feeds a list with the players of a ranking and passes the signals of its rows on as its own, so
 * listeners need not know the rows. UpdateList sets the data and resets the list;
 * CreateViewsHolder makes a row, and UpdateViewsHolder gives a new or reused row the player at its
 * index.
 */
using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The ranking of one team.</summary>
public sealed class ManualScoringGamePlayersScrollRectAdapter
    : FetchedScrollRectAdapter<ManualScoringGamePlayerModel, ManualScoringGamePlayerItemHolder, ManualScoringGamePlayersBaseParams>
{
    public Signal<ManualScoringGamePlayerModel> AddScoreRequested { get; } = new();
    public Signal SelectionForManualWinChanged { get; } = new();
    public SceneObject NoPlayers { get; init; } = null!;

    /// <summary>
    /// Keeps a copy, so later changes to the caller's list don't shift the rows. The data is
    /// replaced before the reset, as rows look their player up by index.
    /// </summary>
    public void UpdateList(List<ManualScoringGamePlayerModel> players)
    {
        (Params.Data, NoPlayers.Active) = ([.. players], players.Count == 0);
        List.Reset(players.Count);
    }

    protected override ManualScoringGamePlayerItemHolder CreateViewsHolder(int itemIndex)
    {
        var row = Params.ItemTemplate();
        // Connected when the row is made; doing it in UpdateViewsHolder would add another listener
        // at each reuse.
        Listen(row.AddScoreRequested, AddScoreRequested.Raise);
        Listen(row.SelectionForManualWinChanged, SelectionForManualWinChanged.Raise);
        return new ManualScoringGamePlayerItemHolder(row);
    }

    protected override void UpdateViewsHolder(ManualScoringGamePlayerItemHolder newOrRecycled)
    {
        base.UpdateViewsHolder(newOrRecycled);
        newOrRecycled.Renderer.Model = Params.Data![newOrRecycled.ItemIndex];
    }
}

/// <summary>The players of a ranking, and how a row is made.</summary>
public sealed class ManualScoringGamePlayersBaseParams : BaseParamsWithData<ManualScoringGamePlayerModel>
{
    /// <summary>
    /// Called once for each holder, so it has to return a new row each time.
    /// </summary>
    public Func<ManualScoringGamePlayerItemRenderer> ItemTemplate { get; init; } = null!;
}

/// <summary>A row of a ranking.</summary>
public sealed class ManualScoringGamePlayerItemHolder(ManualScoringGamePlayerItemRenderer renderer) : RowHolder(renderer.Host)
{
    public ManualScoringGamePlayerItemRenderer Renderer { get; } = renderer;
}
