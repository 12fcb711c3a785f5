/*
 * Stages pictures of the players' screens by operating them as a user would. Show starts a game
 * with scripted latecomers, opens the admin screen and taps its way in; a sample then adds its own
 * taps, ticks or typing. Controls are found by the captions and names they carry in the layouts,
 * so renaming one there breaks the samples that tap it.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer.UI.GameActive.Components;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.CorranCustomer.UI.AdminUsersSamples;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of a running game, and the pop-up of one of them.</summary>
internal static class ManagePlayersSamples
{
    [Sample("manage-players", SampleShapes.Portrait)]
    private static void Deck(StageDriver driver) => Show(driver, teams: 2, "On Deck", "BLUE");

    [Sample("manage-players-in-game-6-teams", SampleShapes.Portrait)]
    private static void SixTeams(StageDriver driver) => Show(driver, teams: 6, "In game");

    /// <summary>
    /// The first deck name opens the dropdown, which shows its current choice; the second picks the
    /// other deck.
    /// </summary>
    [Sample("manage-players-empty", SampleShapes.Portrait)]
    private static void EmptyDeck(StageDriver driver) => Show(driver, teams: 3, "On Deck", "On Deck 1", "On Deck 3");

    [Sample("manage-players-start", SampleShapes.Portrait)]
    private static void Start(StageDriver driver)
    {
        // No tab is tapped first, because a new model begins with the Deferred filter, whose
        // action is to start players.
        Show(driver, teams: 3, "Start");
        TickOne(driver);
    }

    [Sample("manage-players-bulk-edit", SampleShapes.Portrait)]
    private static void BulkEdit(StageDriver driver)
    {
        Show(driver, teams: 2, "On Deck", "Bulk edit");
        TickOne(driver);
    }

    [Sample("manage-players-applying", SampleShapes.Portrait)]
    private static void Applying(StageDriver driver)
    {
        // The hold comes before Show, whose last tap is Apply; otherwise the answer could end the
        // applying state before the picture.
        SampleTablet.Current.Arena.Hold(CorranCustomerRequestType.MANAGE_PLAYERS);
        Show(driver, teams: 2, "On Deck", "BLUE", "Apply");
    }

    [Sample("player-statistics", SampleShapes.Portrait)]
    private static void Statistics(StageDriver driver) => Show(driver, teams: 2, "In game", "Player 1", "more Kills");

    [Sample("player-statistics-no-package", SampleShapes.Portrait)]
    private static void StatisticsWithoutPackage(StageDriver driver)
    {
        // The last tap puts the score field in focus, so that the typing that follows lands there.
        Show(driver, teams: 2, "In game", "Player 3", "Score field");
        driver.Type("9999999");
        TapInTurn(driver, "less Lives");
    }

    [Sample("player-statistics-finished", SampleShapes.Portrait)]
    private static void Finished(StageDriver driver) => Show(driver, teams: 2, "Finished", "Player 10");

    [Sample("player-statistics-on-deck", SampleShapes.Portrait)]
    private static void Waiting(StageDriver driver) => Show(driver, teams: 2, "On Deck", "Player 11");

    private static void Show(StageDriver driver, int teams, params string[] taps)
    {
        SampleLatecomers.Script(SampleGames.StartForOperator(driver), teams);
        driver.Show("Admin");
        driver.Settle();
        // The two taps that lead to the panel come before the sample's own, so a sample names only
        // what it does inside it.
        TapInTurn(driver, ["Manage active games", "Manage players", .. taps]);
    }

    private static void TickOne(StageDriver driver)
    {
        // Rows that the state does not allow to be selected are not interactable, so this takes
        // the first one that can be ticked. The scripted players must include one, or there is
        // nothing to tap.
        driver.Tap(driver.Stage.FindAll<GamePlayerListItem>().Find(static row => row.Interactable)!.playerListItem.goToggleSelect);
        driver.Settle();
    }
}
