using System.Collections.Generic;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The teams of a game with just this many.</summary>
public sealed class TeamsListView : TrvComponent
{
    public IReadOnlyList<EditableTeamInfoView> LstOfTeams { get; set; } = [];
}
