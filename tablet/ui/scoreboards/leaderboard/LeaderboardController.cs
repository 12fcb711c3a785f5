/*
 * Runs the leaderboards of the session and of the periods, choosing model and state by the kind in
 * the shared set-up. The session kind applies its loading state at the start and again whenever
 * the session changes or the link is back. The period kinds apply their state once, and a restored
 * link only resets their list.
 */
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The best players of the last session, or of a day, a week or a month.</summary>
[UISceneName("Leaderboard")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
public sealed class LeaderboardController : ScoreboardSceneController
{
    public LeaderboardView View { get; set; } = null!;
    public LeaderboardModel Model { get; private set; } = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.BackButton.Clicked, OnBackClick);
        var link = Run<ScoreboardCheckConnectToCorranCommand>();
        var scoreboard = ScoreboardBrowserUIManager.Instance.Scoreboard;
        if (scoreboard.Type == ScoreboardType.OnSessionLeaderBoard)
        {
            Model = new OnSessionLeaderboardModel(scoreboard.Type, scoreboard.ShowAutoScroll);
            Listen(CorranGateway.Instance.Arena.GameSessionChanged, LoadSession);
            Listen(link.OnConnected, LoadSession);
            // The first load waits for neither signal.
            LoadSession();
        }
        else
        {
            Model = new DateLeaderboarScenedModel(scoreboard.Type, scoreboard.ShowAutoScroll, scoreboard.DateLeaderboard);
            // Empties the list, asks for the first page again and restarts the auto-scroll if that
            // is on.
            Listen(link.OnConnected, View.ScrollAdapter.ResetScroll);
            StateMachine.ApplyState<DateLeaderboardReadytState>();
        }
        View.LeaderboardType.Value = Model.ScoreboardTitle;
    }

    private void LoadSession() => StateMachine.ApplyState<OnSessionLeaderboardInitState>();
}
