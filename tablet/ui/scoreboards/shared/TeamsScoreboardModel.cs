using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the scoreboards that show the scores of teams.</summary>
public abstract class TeamsScoreboardModel : BaseScoreboardSceneModel
{
    protected TeamsScoreboardModel(ScoreboardModel scoreboard) : base(scoreboard) => TeamsInGame = [.. Game?.Teams ?? []];

    /// <summary>The game's own records: their scores change in place.</summary>
    public List<ActiveGameTeamInfo> TeamsInGame { get; private set; }

    /// <summary>A game that is over keeps the teams it had on the screen.</summary>
    public void UpdateTeams()
    {
        if (Game is not { State: GameStateDto.Playing } game) return;
        TeamsInGame = [.. game.Teams];
        SetChanged();
    }
}
