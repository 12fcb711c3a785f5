namespace Zorvex.CorranCustomer;

/// <summary>A row that shows a player of the arena's register.</summary>
public interface IFilterAndSortPlayerModel
{
    ArenaPlayerInfo Player { get; }
}

/// <summary>What a register of players is sorted by.</summary>
public enum PlayersSortType
{
    Nickname, FirstName, LastName,
}
