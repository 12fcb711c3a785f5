using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team of the running game.</summary>
public sealed class TeamModel(ActiveGameTeamInfo team) : DomainObject
{
    public string TeamId { get; } = team.Id;
    public override object Subject => TeamId;
    public string Name { get; } = team.Name;
    public ColorTypeDto ColorType { get; } = team.Color;
    public Color Color => TeamColors.KnownOrWhite(ColorType);
    public int Score { get; set; } = team.Score;

    /// <summary>Null until the result is there, and after a draw.</summary>
    public bool? HasWon { get; set; }
}
