/*
 * Decides between the scoreboard's own screen and the pregame screen each time the base class asks
 * for a switch. New session players lead to the same decision, but unforced.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>A scoreboard is on show, or what fills the time until there is something to see on it.</summary>
public sealed class GameViewerActivatedState : ActivatedScoreboardBrowserState
{
    protected override string Purpose => "Game";
    protected override bool FollowsEachState => true;

    private ScoreboardModel Scoreboard => Manager.Scoreboard;
    private bool IsAboutOneGame => Scoreboard.Type.ScreenOf() != typeof(LeaderboardController);

    protected override void DoSwitchScreen(bool forced)
    {
        // Without a game, only a type shown by LeaderboardController opens its own screen. With
        // one, the pregame screen needs its setting on, a game that is not the previous one, and
        // nothing to see yet.
        if (Manager.Game is { } game ? IsPregameScreenWanted(game) : IsAboutOneGame)
            CorranCustomerUIManager.SwitchToScene(
                Scoreboard.Type == ScoreboardType.OnSessionLeaderBoard, typeof(PregameScreenSceneController));
        else
            CorranCustomerUIManager.SwitchToScene(forced, Scoreboard.Type.ScreenOf());
    }

    protected override void SwitchScreenOnUpdateSessionPLayers() => DoSwitchScreen(forced: false);

    private bool IsPregameScreenWanted(ActiveGameInfo game) =>
        Scoreboard is { ShowPregameScreen: true, IsOfPreviousGame: false } && IsNothingToSee(game);

    /// <summary>
    /// A game leaderboard in continuous duration mode counts as worth seeing once pregame is over,
    /// otherwise only when the game is finished.
    /// </summary>
    private bool IsNothingToSee(ActiveGameInfo game) => Scoreboard.Type switch
    {
        ScoreboardType.TotalTeamScore or ScoreboardType.PlayersScore or ScoreboardType.SquadScore => game.State.IsPregame(),
        ScoreboardType.OnGameLeaderBoard => game.EnableContinuousDurationMode ? game.State.IsPregame() : !game.State.IsFinished(),
        ScoreboardType.Medals => !game.State.IsFinished(),
        ScoreboardType.OnSessionLeaderBoard => Scoreboard.SessionPlayers.Count == 0,
        _ => false,
    };
}
