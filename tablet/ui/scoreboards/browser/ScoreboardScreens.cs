/*
 * Maps a kind of scoreboard to the controller type of the scene that shows it.
 */
using System;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The screen of each kind of scoreboard.</summary>
public static class ScoreboardScreens
{
    /// <summary>
    /// The last arm takes the session, daily, weekly and monthly kinds together, as their one
    /// controller reads the kind again; a new kind lands there too unless it gets an arm.
    /// </summary>
    public static Type ScreenOf(this ScoreboardType type) => type switch
    {
        ScoreboardType.TotalTeamScore => typeof(TotalTeamScoreboardSceneController),
        ScoreboardType.PlayersScore => typeof(PlayersScoreboardSceneController),
        ScoreboardType.OnGameLeaderBoard => typeof(LeaderboardScoreboardSceneController),
        ScoreboardType.Medals => typeof(MedalsScoreboardSceneController),
        ScoreboardType.SquadScore => typeof(SquadScoreboardSceneController),
        _ => typeof(LeaderboardController),
    };
}
