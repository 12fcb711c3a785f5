/*
 * Puts the creation screen into the conditions worth looking at: the usual form, an open list,
 * very long names, no games and no answer. Each sample starts the sample arena for an operator,
 * changes its answers where needed, and then walks through the menu with Show. The answers have to
 * be changed before Show, because the screen asks for the game types as soon as it starts.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class GameCreationSamples
{
    [Sample("game-creation", SampleShapes.Portrait)]
    private static void ShowForm(StageDriver driver)
    {
        SampleGames.StartForOperator(driver);
        Show(driver);
    }

    [Sample("game-creation-open-list", SampleShapes.Portrait)]
    private static void ShowList(StageDriver driver)
    {
        ShowForm(driver);
        driver.Tap("Capture the Flag");
    }

    [Sample("game-creation-long-names", SampleShapes.Portrait)]
    private static void ShowLongNames(StageDriver driver)
    {
        const string longName = "The great battle of all against all in the dark for members of every age with guns of every kind";
        // Both names begin alike and are far too long for one line, which tries the two lines of
        // the dropdown's label.
        ShowGames(driver, longName, longName + " and friends");
        driver.Tap(longName);
    }

    /// <summary>
    /// Passes no names, so the arena is told to offer none.
    /// </summary>
    [Sample("game-creation-empty", SampleShapes.Portrait)]
    private static void ShowEmpty(StageDriver driver) => ShowGames(driver);

    [Sample("game-creation-offline", SampleShapes.Portrait)]
    private static void ShowOffline(StageDriver driver)
    {
        SampleGames.StartForOperator(driver).Answers.Remove(CorranCustomerRequestType.GET_GAME_CONFIGURATIONS);
        Show(driver);
    }

    private static void ShowGames(StageDriver driver, params string[] names)
    {
        var arena = SampleGames.StartForOperator(driver);
        arena.Answers[CorranCustomerRequestType.GET_GAME_CONFIGURATIONS] = request => SampleGames.OfferGames(request.Id, names);
        Show(driver);
    }

    /// <summary>Comes from the menu as an operator does, which also tells the battle coins.</summary>
    internal static void Show(StageDriver driver)
    {
        driver.Show("Admin");
        // The menu has to be there before its entry can be tapped.
        driver.Settle();
        driver.Tap("Create new game");
        driver.Settle();
    }
}
