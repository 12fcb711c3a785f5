using System;
using System.Collections.Generic;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A list for each number of teams, since the plates' shape depends on it. A list is made when a game first needs it.</summary>
public sealed class TeamsLists(Func<int, TeamsListView> makeList) : TrvComponent
{
    private readonly Dictionary<int, TeamsListView> _lists = [];

    /// <summary>Those on show, in the order of the teams.</summary>
    public IReadOnlyList<EditableTeamInfoView> Rows { get; private set; } = [];

    public void Show(IReadOnlyList<TeamModel> teams)
    {
        if (!_lists.TryGetValue(teams.Count, out var wanted))
        {
            _lists[teams.Count] = wanted = makeList(teams.Count);
            wanted.Host.SetParent(Host);
        }

        foreach (var list in _lists.Values) list.Host.Active = list == wanted;
        Rows = wanted.LstOfTeams;
        for (var i = 0; i < teams.Count; i++) Rows[i].Model = teams[i];
    }
}
