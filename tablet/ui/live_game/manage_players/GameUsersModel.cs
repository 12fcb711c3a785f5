using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of the running game and of the pool, as the operator wants them.</summary>
public sealed class GameUsersModel : RosterModel<GameActiveResult>
{
    /// <summary>When the players were loaded.</summary>
    private readonly GameStateDto _gameState;

    public GameUsersModel(int arenaId, ActiveGameInfo game) : this(new GameSortedUsersProxy(arenaId, game), game) { }

    private GameUsersModel(GameSortedUsersProxy players, ActiveGameInfo game) : base(players)
    {
        (UsersProxy, GameId, _gameState) = (players, game.GameId, game.State);
        players.ApplySort("", FilterType, OnDeckFilterType, AdminUsersSortType.Nickname);
    }

    public string GameId { get; }
    public GameSortedUsersProxy UsersProxy { get; }
    public AdminUsersFilterType FilterType { get; set; } = AdminUsersFilterType.Deferred;
    /// <summary>Goes with the tab on show.</summary>
    public IGameActivePlayerManagerStrategy? Strategy { get; set; }
    public OnDeckUsersFilterType OnDeckFilterType { get; set; } = OnDeckUsersFilterType.OnDeck1;

    /// <summary>Changes end with the state of the game that they were made in.</summary>
    public bool AppliesTo(ActiveGameInfo? game) => game?.GameId == GameId && game.State == _gameState;
}
