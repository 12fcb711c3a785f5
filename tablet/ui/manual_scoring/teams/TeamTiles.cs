using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Fills a grid with as many tiles as there are teams.</summary>
internal static class TeamTiles
{
    private const int MostInTwoColumns = 8;

    /// <summary>Two teams stand below each other; more share their lines, so that all stay on the screen.</summary>
    public static int ColumnsFor(int teams) => teams <= 2 ? 1 : teams <= MostInTwoColumns ? 2 : 3;

    public static List<T> MakeTiles<T>(this SceneObject grid, int count, int columns, Func<T> make) where T : Component
    {
        foreach (var old in grid.Children.ToList()) old.Hidden().Destroy();
        grid.Get<ColumnsLayoutGroup>()!.Columns = columns;
        var tiles = Enumerable.Range(0, count).Select(_ => make()).ToList();
        foreach (var tile in tiles) tile.Host.SetParent(grid);
        return tiles;
    }
}
