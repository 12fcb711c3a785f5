using System.Collections.Generic;
using System.Linq;
using Trevano;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Chooses a team for one player after another; those placed before count.</summary>
public abstract class StandardPlayerDistributionStrategy(AdminUsersProxy players)
{
    protected AdminUsersProxy Proxy { get; } = players;

    /// <summary>The team of the next player; null when all are full. Hidden teams are filled by hand only.</summary>
    public AdminUsersTeam? AllocateTeam()
    {
        var players = Proxy.Values.ToLookup(player => player.TeamId);
        var free = Proxy.Teams.Where(team => !team.IsHidden)
            .Select(team => new TeamFilling(team, players[team.Id].ToList())).Where(team => team.HasRoom).ToList();
        if (free.Count > 0) return Choose(free).Team;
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
        public bool HasRoom => Count < Team.MaxPlayers;
    }
}
