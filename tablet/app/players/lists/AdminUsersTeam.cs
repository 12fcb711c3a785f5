using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>A team that players of a list can be in.</summary>
public sealed class AdminUsersTeam : DomainObject
{
    public AdminUsersTeam(string id, ColorTypeDto color, int maxPlayers) => (Id, Color, MaxPlayers) = (id, color, maxPlayers);

    public AdminUsersTeam(TeamDto team) : this(team.Id, team.Color, team.MaxPlayers) => IsHidden = team.Hidden;

    public ColorTypeDto Color { get; }
    public int MaxPlayers { get; }

    /// <summary>It stands on no scoreboard, and neither do its players.</summary>
    public bool IsHidden { get; }

    /// <summary>There is room for another player.</summary>
    public bool IsAvailable { get; set; } = true;
}
