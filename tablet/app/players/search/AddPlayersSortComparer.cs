using System.Collections.Generic;
using Trevano.Utils;

namespace Zorvex.CorranCustomer;

/// <summary>
/// Compares players of the register by one of their names, with the numbers in it by value. A player without the name
/// equals every other: a sort has to put such players aside.
/// </summary>
public sealed class AddPlayersSortComparer(PlayersSortType sortType) : IComparer<IFilterAndSortPlayerModel>
{
    private readonly NaturalComparer _stringWithNumbersComparer = new();

    public string? NameOf(IFilterAndSortPlayerModel row) => sortType switch
    {
        PlayersSortType.Nickname => row.Player.Nickname,
        PlayersSortType.FirstName => row.Player.FirstName,
        PlayersSortType.LastName => row.Player.LastName,
        _ => null,
    };

    public int Compare(IFilterAndSortPlayerModel? x, IFilterAndSortPlayerModel? y) => (x, y) switch
    {
        (null, null) => 0,
        (null, _) => -1,
        (_, null) => 1,
        _ => _stringWithNumbersComparer.Compare(NameOf(x), NameOf(y)),
    };
}
