/*
 * Puts the game screen into set situations for the sample gallery. Each sample makes a game with
 * SampleLiveGame and passes it to Show, which starts an arena with it, activates the game browser
 * and lets the stage settle. A result is not part of the made game: it is sent afterwards as a
 * notification through the arena that Show returns.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class GameActiveSamples
{
    [Sample("game-active", SampleShapes.Portrait)]
    private static void ShowTwoTeams(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Playing));

    [Sample("game-active-three-teams", SampleShapes.Portrait)]
    private static void ShowThreeTeams(StageDriver driver) =>
        Show(driver, SampleLiveGame.Make(GameStateDto.Playing, teams: 3, hasLongNames: true));

    [Sample("game-active-six-teams-paused", SampleShapes.Portrait)]
    private static void ShowSixTeams(StageDriver driver) =>
        Show(driver, SampleLiveGame.Make(GameStateDto.Paused, teams: 6, hasLongNames: true));

    [Sample("game-active-single-winner", SampleShapes.Portrait)]
    private static void ShowSingleWinner(StageDriver driver) =>
        Show(driver, SampleLiveGame.Make(GameStateDto.Playing, isSingleWinner: true));

    /// <summary>
    /// No result is sent here, so the screen stays at the point where it waits for one.
    /// </summary>
    [Sample("game-active-finishing", SampleShapes.Portrait)]
    private static void ShowFinishing(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Finishing));

    [Sample("game-active-finishing-six-teams", SampleShapes.Portrait)]
    private static void ShowSixFinishing(StageDriver driver) => Show(driver, SampleLiveGame.Make(GameStateDto.Finishing, teams: 6));

    [Sample("game-active-over", SampleShapes.Portrait)]
    private static void ShowResult(StageDriver driver) => ShowResult(driver, 2, "Red");

    /// <summary>
    /// Without names the list of winners is empty but not null, which BuildResultMessage turns into
    /// DRAW.
    /// </summary>
    [Sample("game-active-over-draw", SampleShapes.Portrait)]
    private static void ShowDraw(StageDriver driver) => ShowResult(driver, 3);

    [Sample("game-active-over-single-winner", SampleShapes.Portrait)]
    private static void ShowWinningPlayer(StageDriver driver)
    {
        Show(driver, SampleLiveGame.Make(GameStateDto.GameOver, isSingleWinner: true)).Notify(
            new GameOverResultsNotification { GameId = "game", ResultType = GameOverResultTypeDto.SinglePlayerWin, WinPlayerIds = [3] });
        driver.Frames(10);
    }

    /// <summary>
    /// With more than one winner found, the message joins the names and ends in WIN instead of
    /// WINS.
    /// </summary>
    [Sample("game-active-over-many-winners", SampleShapes.Portrait)]
    private static void ShowManyWinners(StageDriver driver) => ShowResult(driver, 6, "Red", "Blue", "Green", "Cyan");

    [Sample("game-active-offline", SampleShapes.Portrait)]
    private static void ShowOffline(StageDriver driver)
    {
        // The link drops only after the screen has settled on a running game, so this shows the
        // loss of a game and not a start without one.
        Show(driver, SampleLiveGame.Make(GameStateDto.Playing)).Disconnect();
        driver.Settle();
        driver.Tap("Close");
        driver.Settle();
    }

    private static void ShowResult(StageDriver driver, int teams, params string[] winners)
    {
        // Set before the screen starts, so that it is in place when the result state decides
        // whether posting is possible.
        SampleTablet.Current.Settings["Facebook:AppId"] = "sample";
        // Two teams get short names, three or six get long ones. The game is already in GameOver,
        // so the finish state is open when the notification arrives.
        Show(driver, SampleLiveGame.Make(GameStateDto.GameOver, teams, hasLongNames: teams > 2)).Notify(
            new GameOverResultsNotification { GameId = "game", ResultType = GameOverResultTypeDto.TeamsWin, WinTeamIds = [.. winners] });
        driver.Settle();
    }

    public static SampleArena Show(StageDriver driver, ActiveGameDto game)
    {
        var arena = SampleLiveGame.Start(driver, game);
        GameBrowserUIManager.Instance.Activate();
        driver.Settle();
        return arena;
    }
}
