using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Keeps cells shining at random places of a grid, never two at the same one.</summary>
public sealed class ShineField
{
    private readonly List<Vector2> _freePlaces = [];

    private ShineField(int columns, int rows)
    {
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < rows; row++)
                _freePlaces.Add(new Vector2(column, row));
    }

    /// <summary>The cells go from place to place for as long as they live. Those for which the grid has no room stay dark.</summary>
    public static void Light(IReadOnlyList<ShineComponent> cells, int columns, int rows)
    {
        var field = new ShineField(columns, rows);
        var count = Math.Min(cells.Count, field._freePlaces.Count);
        for (var i = 0; i < count; i++) field.Keep(cells[i]);
    }

    private void Keep(ShineComponent cell)
    {
        cell.FinishShining.Add(place =>
        {
            _freePlaces.Add(place);
            cell.StartShining(TakeFreePlace());
        });
        cell.StartShining(TakeFreePlace());
    }

    private Vector2 TakeFreePlace()
    {
        var index = RandomSource.Range(0, _freePlaces.Count);
        var place = _freePlaces[index];
        _freePlaces.RemoveAt(index);
        return place;
    }
}
