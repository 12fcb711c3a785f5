using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team of the running game.</summary>
public sealed class TeamModel(ActiveGameTeamInfo team) : DomainObject
{
    public string TeamId { get; } = team.Id;
    public string Name { get; } = team.Name;
    public Color Color { get; } = TeamColors.KnownOrWhite(team.Color);
    public int Score { get; set; } = team.Score;
}
