/*
 * Makes a tile for each team and turns a press on it into TeamSelected with that team.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The tiles of the teams that are being set up.</summary>
public sealed class ManualTeamsList(Func<ManualTeamItemView> makeTile) : TrvComponent
{
    public Signal<ManualTeamItemModel> TeamSelected { get; } = new();

    public void Show(List<ManualTeamItemModel> teams)
    {
        // Show runs again for each chosen type, so the listeners of the previous tiles are dropped
        // first.
        Lifetime.Clear();
        // Zip pairs by position, so the tiles must come in the order of the teams.
        foreach (var (tile, team) in Host.MakeTiles(teams.Count, TeamTiles.ColumnsFor(teams.Count), makeTile).Zip(teams))
        {
            tile.Model = team;
            Listen(tile.TeamButton.Clicked, () => TeamSelected.Raise(team));
        }
    }
}
