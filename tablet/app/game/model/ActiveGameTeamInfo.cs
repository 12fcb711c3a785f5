using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>A team of a game. Its players are those of the game with its id.</summary>
public sealed class ActiveGameTeamInfo(TeamDto team)
{
    public string Id { get; } = team.Id;
    public string Name { get; } = team.Name;
    public ColorTypeDto Color { get; } = team.Color;
    public int MaxPlayers { get; } = team.MaxPlayers;
    public int Score { get; set; } = team.Score;
}
