namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of all that works on the leaderboard of a period.</summary>
public abstract class DateLeaderboardCommand : ScoreboardSceneCommand<LeaderboardController>
{
    protected LeaderboardView View => Controller.View;
    protected DateLeaderboarScenedModel Model => (DateLeaderboarScenedModel)Controller.Model;
}
