/*
 * Puts the players scoreboard on the sample stage with made-up games, one method for each case
 * worth looking at. All of them go through Show, which fixes the scoreboard type and returns the
 * arena, so that a sample can go on to change it.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class PlayersScoreboardSamples
{
    /// <summary>
    /// Three teams still fit the wide boxes, but at most two get a list.
    /// </summary>
    [Sample("players-scoreboard", SampleShapes.Landscape)]
    private static void ShowTwoTeams(StageDriver driver) =>
        Show(driver, SampleLiveGame.Make(GameStateDto.Playing, teams: 3, hasLongNames: true));

    [Sample("players-scoreboard-scrolled", SampleShapes.Landscape)]
    private static void ShowScrolled(StageDriver driver)
    {
        // Even two in a row, 20 players need 10 rows where 8 fit, so there is something to scroll.
        ScoreboardBrowserUIManager.Instance.Scoreboard.ShowAutoScroll = true;
        Show(driver, SampleLiveGame.Make(GameStateDto.Playing, playersInTeam: 20));
        driver.Seconds(4);
    }

    [Sample("players-scoreboard-one-team", SampleShapes.Landscape)]
    private static void ShowOneTeam(StageDriver driver) =>
        Show(driver, SampleLiveGame.Make(GameStateDto.Playing, teams: 1, playersInTeam: 40, hasLongNames: true));

    /// <summary>
    /// Six teams exceed the 3 wide boxes and so use the narrow line.
    /// </summary>
    [Sample("players-scoreboard-six-teams", SampleShapes.Landscape)]
    private static void ShowSixTeams(StageDriver driver) =>
        Show(driver, SampleLiveGame.Make(GameStateDto.Paused, teams: 6, hasLongNames: true));

    [Sample("players-scoreboard-no-players", SampleShapes.Landscape)]
    private static void ShowNobody(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Playing, playersInTeam: 0));

    [Sample("players-scoreboard-offline", SampleShapes.Landscape)]
    private static void ShowOffline(StageDriver driver)
    {
        // The link is cut only after the game is shown.
        Show(driver, SampleLiveGame.Make(GameStateDto.Playing)).Disconnect();
        driver.Settle();
    }

    public static SampleArena Show(StageDriver driver, ActiveGameDto game) =>
        ScoreboardSamples.Show(driver, ScoreboardType.PlayersScore, game);
}
