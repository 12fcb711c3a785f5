/*
 * Shows the builder with a sample game of two or six teams; the game starts before the builder
 * opens, since the team toggles are drawn from it, and the driver settles last.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class ScoreboardManageSamples
{
    [Sample("scoreboards")]
    private static void ShowTwoTeams(StageDriver driver) => Show(driver, teams: 2);

    [Sample("scoreboards-six-teams")]
    private static void ShowSixTeams(StageDriver driver) => Show(driver, teams: 6);

    private static void Show(StageDriver driver, int teams)
    {
        SampleLiveGame.Start(driver, SampleLiveGame.Make(GameStateDto.Playing, teams));
        ScoreboardBrowserUIManager.Instance.ActivateScoreboardBuilder();
        driver.Settle();
    }
}
