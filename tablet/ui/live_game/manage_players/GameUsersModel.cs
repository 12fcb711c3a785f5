using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of the running game and of the pool, as the operator wants them.</summary>
public sealed class GameUsersModel : RosterModel<GameActiveResult>
{
    private GameStateDto _gameState;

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

    /// <summary>Players can be managed as long as the game is in play.</summary>
    public bool AppliesTo(ActiveGameInfo? game) => game?.GameId == GameId && game.State.IsInPlay();

    /// <summary>True when the game was only paused or goes on, which changes nothing about its players.</summary>
    public bool FollowPause(ActiveGameInfo? game)
    {
        if (!AppliesTo(game) || game!.State == _gameState) return false;
        _gameState = game.State;
        return true;
    }
}
