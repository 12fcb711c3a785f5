using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator's set-up, which tells of its changes as long as the builder is open.</summary>
public sealed class ScoreboardManageSceneModel(ScoreboardModel scoreboard) : Observable
{
    public ScoreboardModel Scoreboard { get; } = scoreboard;

    public ScoreboardType SelectedScoreboardType
    {
        get => Scoreboard.Type;
        set
        {
            ScoreboardBrowserUIManager.Instance.ChangeScoreboardType(value);
            SetChanged();
        }
    }

    /// <summary>The players scoreboard will rather show these teams from now on.</summary>
    public void PreferSelectedTeams()
    {
        Scoreboard.PreferredPlayersScoreboardTeamsColors.Clear();
        Scoreboard.PreferredPlayersScoreboardTeamsColors.UnionWith(Scoreboard.SelectedTeamsColors);
    }
}
