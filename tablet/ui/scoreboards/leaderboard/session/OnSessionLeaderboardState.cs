namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the states of the session's leaderboard.</summary>
public abstract class OnSessionLeaderboardState : ScoreboardSceneCommand<LeaderboardController>
{
    protected LeaderboardView View => Controller.View;
    protected OnSessionLeaderboardModel Model => (OnSessionLeaderboardModel)Controller.Model;
}
