/*
 * Gallery samples of the page choice with few and with many pages, and of a post under way, each
 * over the scoreboard of a game being played.
 */
using System.Linq;
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.Facebook;

internal static class SelectFBPagePopUpSamples
{
    private static readonly string[] Names =
    [
        "Northgate Arena", "Friday Night League", "Northgate Arena: birthday parties, company events and school trips all year round",
        "Juniors", "Summer Cup", "Night Owls", "Marshals", "Veterans",
    ];

    /// <summary>
    /// Two pages make a list 200 high, with scrolling and its bar switched off.
    /// </summary>
    [Sample("select-page", SampleShapes.Landscape)]
    private static void ShowTwoPages(StageDriver driver) => Show(driver, 2);

    /// <summary>
    /// Eight pages are more than fit: the list stops at 5.5 rows, 550 high, and scrolls.
    /// </summary>
    [Sample("select-page-many", SampleShapes.Landscape)]
    private static void ShowManyPages(StageDriver driver) => Show(driver, Names.Length);

    [Sample("post-under-way", SampleShapes.Landscape)]
    private static void ShowPosting(StageDriver driver)
    {
        PlayersScoreboardSamples.Show(driver, SampleLiveGame.Make(GameStateDto.Playing, playersInTeam: 6));
        PostProgressView.Open().Show("Posting the picture...");
        driver.Frames(10);
    }

    private static void Show(StageDriver driver, int pages)
    {
        PlayersScoreboardSamples.Show(driver, SampleLiveGame.Make(GameStateDto.Playing));
        // ToList is needed, as the controller takes only an IReadOnlyList of pages and would show
        // none for a bare query.
        UIManager.OpenPopUp<SelectFBPagePopUpController>(
            Names.Take(pages).Select(static name => new FBPageInfo(new FBPageInfoTO { name = name })).ToList());
        driver.Settle();
    }
}
