/*
 * Gallery samples that reach the session and period leaderboards, or the choices before them,
 * through the buttons of the scoreboard's set-up. All go through Tap, which starts a live game,
 * prepares the arena's answers and then has the named buttons tapped.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class LeaderboardSamples
{
    [Sample("period-leaderboard", SampleShapes.Landscape)]
    private static void ShowWeek(StageDriver driver) => Start(driver, "Week");

    [Sample("period-leaderboard-scrolled", SampleShapes.Landscape)]
    private static void ShowScrolledMonth(StageDriver driver)
    {
        // Set before the taps, because the leaderboard's controller copies it into its model when
        // it starts.
        ScoreboardBrowserUIManager.Instance.Scoreboard.ShowAutoScroll = true;
        Start(driver, "Month");
        driver.Seconds(6.5);
    }

    [Sample("session-leaderboard", SampleShapes.Landscape)]
    private static void ShowSession(StageDriver driver) => Start(driver, "Session ranking");

    [Sample("session-leaderboard-empty", SampleShapes.Landscape)]
    private static void ShowClearedSession(StageDriver driver)
    {
        ScoreboardBrowserUIManager.Instance.Scoreboard.ShowPregameScreen = false;
        Start(driver, "Session ranking", playersInTeam: 0);
    }

    [Sample("scoreboards-day")]
    private static void ChooseDay(StageDriver driver) => Tap(driver, 4, "Day");

    [Sample("scoreboards-calendar")]
    private static void OpenCalendar(StageDriver driver) => Tap(driver, 4, "Day", "open calendar");

    [Sample("scoreboards-weeks")]
    private static void OpenWeeks(StageDriver driver) => Tap(driver, 4, "Week", "period");

    /// <summary>
    /// Adds the button that leaves the set-up for the leaderboard; samples that call Tap themselves
    /// stop before it.
    /// </summary>
    private static void Start(StageDriver driver, string kind, int playersInTeam = 4) => Tap(driver, playersInTeam, kind, "Start");

    private static void Tap(StageDriver driver, int playersInTeam, params string[] buttons)
    {
        var arena = SampleLiveGame.Start(driver, SampleLiveGame.Make(GameStateDto.Playing, playersInTeam: playersInTeam));
        // The answers are in place before the screen that asks for them opens. With 10 rows to a
        // screen, 75 leave plenty to scroll through.
        arena.AnswerPeriods(rows: 75);
        arena.AnswerSession();
        ScoreboardSamples.TapInBuilder(driver, buttons);
    }
}
