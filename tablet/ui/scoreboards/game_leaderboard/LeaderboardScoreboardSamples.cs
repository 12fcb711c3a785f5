/*
 * Gallery samples of the game leaderboard, each of which makes a live game and shows it with the
 * same scoreboard type. The games that are over lead to the standard ranking, the continuous ones
 * to the arcade ranking.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class LeaderboardScoreboardSamples
{
    [Sample("game-leaderboard", SampleShapes.Landscape)]
    private static void ShowFinished(StageDriver driver) =>
        Show(driver, SampleLiveGame.Make(GameStateDto.GameOver, teams: 3, playersInTeam: 7));

    [Sample("game-leaderboard-scrolled", SampleShapes.Landscape)]
    private static void ShowScrolled(StageDriver driver)
    {
        // Set before the scoreboard is shown, because its ready state decides on scrolling once,
        // at its start. The 6 teams of 20 then give far more rows than the 13 that fit.
        ScoreboardBrowserUIManager.Instance.Scoreboard.ShowAutoScroll = true;
        Show(driver, SampleLiveGame.Make(GameStateDto.GameOver, teams: 6, playersInTeam: 20, hasLongNames: true));
        driver.Seconds(4.5);
    }

    [Sample("game-leaderboard-arcade", SampleShapes.Landscape)]
    private static void ShowContinuous(StageDriver driver) => Show(driver, ContinuousGame(JoinedPlayerInGameStateDto.Ended));

    /// <summary>
    /// The arcade model leaves out players who are still playing their first session, which is how
    /// the empty notice comes up.
    /// </summary>
    [Sample("game-leaderboard-arcade-empty", SampleShapes.Landscape)]
    private static void ShowNobody(StageDriver driver) => Show(driver, ContinuousGame(JoinedPlayerInGameStateDto.Playing));

    private static ActiveGameDto ContinuousGame(JoinedPlayerInGameStateDto state)
    {
        var game = SampleLiveGame.Make(GameStateDto.Playing);
        (game.Name, game.Settings) = ("Open Range", SampleLiveGame.Settings(isContinuous: true));
        // Each player is made anew to carry the given state; his profile and sessions are taken
        // over.
        foreach (var team in game.Teams)
            team.Players = team.Players.ConvertAll(player =>
                new JoinedPlayerDto { Profile = player.Profile, PlayerSessions = player.PlayerSessions, State = state });
        return game;
    }

    private static void Show(StageDriver driver, ActiveGameDto game) =>
        ScoreboardSamples.Show(driver, ScoreboardType.OnGameLeaderBoard, game);
}
