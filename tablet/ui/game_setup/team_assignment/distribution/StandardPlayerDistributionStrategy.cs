using System;
using System.Collections.Generic;
using System.Linq;
using Trevano;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Chooses a team for one player after another; those placed before count.</summary>
public abstract class StandardPlayerDistributionStrategy(AdminUsersProxy players)
{
    /// <summary>Their turn is yet to come, so they count for no team.</summary>
    private readonly HashSet<PlayerProxy> _unplaced = [];

    protected AdminUsersProxy Proxy { get; } = players;

    /// <summary>Hidden teams are filled by hand only.</summary>
    private IEnumerable<AdminUsersTeam> OpenTeams => Proxy.Teams.Where(team => !team.IsHidden);

    /// <summary>
    /// Chooses anew for each of the players, but for those in hidden teams. Who is in a team is sure of a place; the others share
    /// what is left, and who finds none stays where he is.
    /// </summary>
    /// <param name="place">Puts a player into the team with that id.</param>
    public void Distribute(IEnumerable<PlayerProxy> listed, Action<PlayerProxy, string> place)
    {
        var players = listed.Where(player => string.IsNullOrEmpty(player.TeamId) || IsInOpenTeam(player)).ToList();
        _unplaced.UnionWith(players);
        foreach (var player in players)
        {
            var team = AllocateTeam(reservedPlaces: IsInOpenTeam(player) ? 0 : _unplaced.Count(IsInOpenTeam));
            if (team is not null) place(player, team.Id);
            _unplaced.Remove(player);
        }

        bool IsInOpenTeam(PlayerProxy player) => OpenTeams.Any(team => team.Id == player.TeamId);
    }

    /// <summary>The team of the next player; null when all are full.</summary>
    public AdminUsersTeam? AllocateTeam(int reservedPlaces = 0)
    {
        var players = Proxy.Values.Where(player => !_unplaced.Contains(player)).ToLookup(player => player.TeamId);
        var free = OpenTeams.Select(team => new TeamFilling(team, players[team.Id].ToList())).Where(team => team.Room > 0).ToList();
        if (free.Sum(team => (long)team.Room) > reservedPlaces) return Choose(free).Team;
        Logger.Log(AppLogChannel.GameController, "There is no free space in teams to add player");
        return null;
    }

    /// <param name="free">At least one, in the order of the game.</param>
    protected abstract TeamFilling Choose(List<TeamFilling> free);

    protected sealed class TeamFilling(AdminUsersTeam team, List<PlayerProxyWithUpsells> players)
    {
        public AdminUsersTeam Team { get; } = team;
        public int Count { get; } = players.Count;
        public int LevelSum { get; } = players.Sum(player => player.Level);
        public int Room => Team.MaxPlayers - Count;
    }
}
