using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.ManualScoring.TeamsScore;

/// <summary>A team of a running game scored by hand.</summary>
public sealed class TeamModel : Observable
{
    public TeamModel(ManualTeamItemModel item)
    {
        Team = item.Team;
        Change(item.TeamName, item.Players);
    }

    public ManualScoringTeam Team { get; }
    public ColorTypeDto Color => Team.Color;
    public string TeamName { get; private set; } = "";

    /// <summary>In the order in which they joined, which also decides between equal scores.</summary>
    public List<ManualScoringGamePlayerModel> Players { get; private set; } = [];

    /// <summary>As of the last <see cref="UpdateScore"/>.</summary>
    public int Score { get; private set; }
    public bool SelectedForManualWin { get; set; }

    /// <summary>Those who play already keep their scores; the others begin at 0.</summary>
    public void Change(string name, List<ManualPlayerItemModel> players)
    {
        TeamName = name;
        Players = players.ConvertAll(player => player as ManualScoringGamePlayerModel ?? new ManualScoringGamePlayerModel(player, Color));
        UpdateScore();
    }

    public void UpdateScore()
    {
        Score = ManualScoringGamePlayerModel.Limit(Players.Sum(static player => (long)player.Score));
        SetChangedAndCommit();
    }

    /// <summary>Gives every player his rank, and returns them in that order.</summary>
    public List<ManualScoringGamePlayerModel> RankPlayers()
    {
        var ranking = Players.OrderByDescending(static player => player.Score).ToList();
        foreach (var (index, player) in ranking.Index()) player.Rank = index + 1;
        return ranking;
    }
}
