/*
 * Brings the gallery's stage to a scoreboard in one of two ways: Show starts a sample game and
 * activates the viewer directly, while TapInBuilder walks through the Admin menu as an operator
 * would.
 */
using System.Linq;
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the samples of all scoreboards share.</summary>
internal static class ScoreboardSamples
{
    public static SampleArena Show(StageDriver driver, ScoreboardType type, ActiveGameDto game)
    {
        var arena = SampleLiveGame.Start(driver, game);
        ScoreboardBrowserUIManager.Instance.Scoreboard.Type = type;
        ScoreboardBrowserUIManager.Instance.ActivateGameViewer();
        driver.Settle();
        return arena;
    }

    /// <summary>Opens the builder from the menu, and taps these one after another.</summary>
    public static void TapInBuilder(StageDriver driver, params string[] buttons)
    {
        driver.Show("Admin");
        // "Scoreboards" goes first: for "Squad", "Start" the taps are Scoreboards, Squad, Start. A
        // button may appear only once the tap before it has settled, hence the wait.
        foreach (var button in buttons.Prepend("Scoreboards"))
        {
            driver.Await(() => driver.FindTappable(button) is not null, what: button);
            driver.Tap(driver.FindTappable(button)!);
            driver.Settle();
        }
    }
}
