/*
 * Shows rows of players in a list that reuses its row objects. AddItems appends to the data and
 * tells the list; CreateViewsHolder makes a row of cells without players, and UpdateViewsHolder
 * gives it the model at its index. Whatever depends on the players belongs in the update, as a
 * reused row isn't created again.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine.UI;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team's players in rows of cells.</summary>
public sealed class PlayersScoreboardPlayersScrollRectAdapter
    : ScrollRectAdapter<RowPlayersModel, PlayersScoreboardRowViewHolder, BaseParamsWithData<RowPlayersModel>>
{
    public const float RowGap = 12;

    public required int CellsInRow { get; init; }

    public IReadOnlyList<RowPlayersModel> Rows => Params.Data ?? [];

    /// <summary>The list goes on moving if it does.</summary>
    public void AddItems(IReadOnlyCollection<RowPlayersModel> rows)
    {
        if (rows.Count == 0) return;
        var data = Params.Data ??= [];
        // Taken before the rows are added: 3 rows after 8 are inserted at index 8.
        var end = data.Count;
        data.AddRange(rows);
        // The data must already hold the new rows, because updating a holder reads them by index.
        List.Insert(end, rows.Count);
    }

    protected override PlayersScoreboardRowViewHolder CreateViewsHolder(int itemIndex)
    {
        var cells = Enumerable.Range(0, CellsInRow).Select(static _ => PlayerView.Make()).ToArray();
        var row = Grid(CellsInRow, Space.M, Array.ConvertAll(cells, static cell => cell.Host)).High(ScoreRow.Height);
        return new PlayersScoreboardRowViewHolder(row.Add(new RowPlayersView { PlayersViewsInRow = cells }));
    }

    protected override void UpdateViewsHolder(PlayersScoreboardRowViewHolder newOrRecycled)
    {
        base.UpdateViewsHolder(newOrRecycled);
        newOrRecycled.View.Model = Rows[newOrRecycled.ItemIndex];
    }
}

/// <summary>A row on show.</summary>
public sealed class PlayersScoreboardRowViewHolder(RowPlayersView view) : RowHolder(view.Host)
{
    public RowPlayersView View { get; } = view;
}
