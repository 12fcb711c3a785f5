using System;
using System.Collections.Generic;
using Trevano.Utils;

namespace Zorvex.CorranCustomer.UI.Components;

public enum PlayersSortType
{
    Nickname, FirstName, LastName,
}

/// <summary>A row that shows a player whom the arena knows.</summary>
public interface IFilterAndSortPlayerModel
{
    ArenaPlayerInfo Player { get; }
}

/// <summary>Orders rows by one of their player's names; an order that nobody knows leaves them as they are.</summary>
public sealed class AddPlayersSortComparer(PlayersSortType sortType) : IComparer<IFilterAndSortPlayerModel>, IDisposable
{
    private readonly NaturalComparer _stringWithNumbersComparer = new();

    public int Compare(IFilterAndSortPlayerModel? x, IFilterAndSortPlayerModel? y)
    {
        if (x is null || y is null) return (x is null ? 0 : 1) - (y is null ? 0 : 1);
        return _stringWithNumbersComparer.Compare(TextOf(x.Player), TextOf(y.Player));
    }

    public void Dispose() => _stringWithNumbersComparer.Dispose();

    private string? TextOf(ArenaPlayerInfo player) => sortType switch
    {
        PlayersSortType.Nickname => player.Nickname,
        PlayersSortType.FirstName => player.FirstName,
        PlayersSortType.LastName => player.LastName,
        _ => null,
    };
}
