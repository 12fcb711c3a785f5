using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator's verdict on a game of teams.</summary>
public sealed class ManualEndModel(List<TeamModel> teams, Verdict verdict) : DomainObject
{
    public List<TeamModel> LstTeams { get; } = teams;
    public Verdict Verdict { get; } = verdict;
    public override object Subject => Verdict.GameId;
}
