/*
 * Turns each player's team id into the number of its colour, through a map filled once in the
 * constructor, and compares these numbers.
 */
using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Sorts by the colour of the team; players without a team come last.</summary>
public sealed class SortByTeamComparer : SortByComparer
{
    private const int WithoutTeam = (int)ColorTypeDto.All;

    private readonly Dictionary<string, int> _teamsMap = [];

    public SortByTeamComparer(AdminUsersTeam[] teams)
    {
        // If two teams share an id, the later colour replaces the earlier one.
        foreach (var team in teams) _teamsMap[team.Id] = (int)team.Color;
    }

    /// <summary>
    /// A dictionary lookup throws on null, hence the empty text; an id that is not in the map
    /// counts as no team.
    /// </summary>
    public int GetSortValue(PlayerProxyWithUpsells player) => _teamsMap.GetValueOrDefault(player.TeamId ?? "", WithoutTeam);

    public override int Compare(PlayerProxyWithUpsells? x, PlayerProxyWithUpsells? y) =>
        GetSortValue(x!).CompareTo(GetSortValue(y!));
}
