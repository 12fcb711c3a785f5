/*
 * Fills itself once, in the constructor, with unselected rows sorted by nickname; the longer
 * constructor then adds the teams and the game's id.
 */
using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer;

/// <summary>Players of a game to select from, in the order of their nicknames.</summary>
public class GameUsersProxy : AdminUsersProxy
{
    public GameUsersProxy(int arenaId, List<ActiveGamePlayerInfo> players) : base(arenaId)
    {
        var rows = players.ConvertAll(static player => new PlayerProxyWithUpsells(player) { IsSelected = false });
        // The comparer takes null for equal to everything, which would upset the sort; as empty
        // text, players without a nickname come first.
        foreach (var row in rows.Order(new SortByAlphanumComparer(static row => row.Nickname ?? ""))) Add(row);
    }

    public GameUsersProxy(int arenaId, string gameId, List<ActiveGamePlayerInfo> players, List<ActiveGameTeamInfo> teams)
        : this(arenaId, players)
    {
        Teams = teams.Select(team => new AdminUsersTeam(team.Id, team.Color, maxPlayers: 0)).ToArray();
        GameId = gameId;
    }

    protected override void OnDataUpdated()
    {
        // Only an undecided null becomes false, so a choice already made survives the update.
        foreach (var player in Values) player.IsSelected ??= false;
    }
}
