namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of the running game and of the pool, as the operator wants them.</summary>
public sealed class GameUsersModel : RosterModel<GameActiveResult>
{
    public GameUsersModel(int arenaId, ActiveGameInfo game) : this(new GameSortedUsersProxy(arenaId, game), game) { }

    private GameUsersModel(GameSortedUsersProxy players, ActiveGameInfo game) : base(players)
    {
        UsersProxy = players;
        Phase = new GamePhase(game.GameId, GameStateDtoExtensions.IsInPlay);
        players.ApplySort("", FilterType, OnDeckFilterType, AdminUsersSortType.Nickname);
    }

    public string GameId => Phase.GameId;
    public GamePhase Phase { get; }
    public GameSortedUsersProxy UsersProxy { get; }
    public AdminUsersFilterType FilterType { get; set; } = AdminUsersFilterType.Deferred;
    /// <summary>Goes with the tab on show.</summary>
    public IGameActivePlayerManagerStrategy? Strategy { get; set; }
    public OnDeckUsersFilterType OnDeckFilterType { get; set; } = OnDeckUsersFilterType.OnDeck1;
}
