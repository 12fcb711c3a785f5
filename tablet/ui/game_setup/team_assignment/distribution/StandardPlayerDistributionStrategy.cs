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
    /// Chooses anew for each of the players, but for those in hidden teams. Who is in a team is sure of a place; the others get what
    /// is left in the order of the list, and who finds none stays where he is.
    /// </summary>
    /// <param name="place">Puts a player into the team with that id.</param>
    public void Distribute(IEnumerable<PlayerProxy> listed, Action<PlayerProxy, string> place)
    {
        var players = listed.Where(player => string.IsNullOrEmpty(player.TeamId) || IsInOpenTeam(player)).ToList();
        _unplaced.UnionWith(players);
        var places = FindFreeTeams().Sum(static team => (long)team.Room);
        var seated = players.OrderByDescending(IsInOpenTeam).Take((int)Math.Min(places, players.Count)).ToHashSet();
        foreach (var player in InTurn(players).OrderByDescending(seated.Contains))
        {
            if (AllocateTeam() is { } team) place(player, team.Id);
            _unplaced.Remove(player);
        }

        bool IsInOpenTeam(PlayerProxy player) => OpenTeams.Any(team => team.Id == player.TeamId);
    }

    /// <summary>The team of the next player; null when all are full.</summary>
    public AdminUsersTeam? AllocateTeam()
    {
        if (FindFreeTeams() is [_, ..] free) return Choose(free).Team;
        Logger.Log(AppLogChannel.GameController, "There is no free space in teams to add player");
        return null;
    }

    /// <summary>Who is dealt to the teams first. Whether there is a place for him has been decided.</summary>
    protected virtual IEnumerable<PlayerProxy> InTurn(List<PlayerProxy> players) => players;

    /// <param name="free">At least one, in the order of the game.</param>
    protected abstract TeamFilling Choose(List<TeamFilling> free);

    private List<TeamFilling> FindFreeTeams()
    {
        var players = Proxy.Values.Where(player => !_unplaced.Contains(player)).ToLookup(player => player.TeamId);
        return OpenTeams.Select(team => new TeamFilling(team, players[team.Id].ToList())).Where(team => team.Room > 0).ToList();
    }

    protected sealed class TeamFilling(AdminUsersTeam team, List<PlayerProxyWithUpsells> players)
    {
        public AdminUsersTeam Team { get; } = team;
        public int Count { get; } = players.Count;
        public int LevelSum { get; } = players.Sum(player => player.Level);
        public int Room => Team.MaxPlayers - Count;
    }
}
