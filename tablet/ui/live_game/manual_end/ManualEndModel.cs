using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator's verdict on a game of teams.</summary>
public sealed class ManualEndModel(List<TeamModel> teams) : DomainObject
{
    public List<TeamModel> LstTeams { get; } = teams;

    /// <summary>Empty until he has chosen; <see cref="GameActiveVerdictState{T}.kDraw"/> for a draw.</summary>
    public string WinnerTeamId { get; set; } = "";
}
