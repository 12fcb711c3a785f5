/*
 * Brings the lobby into fixed situations for the sample gallery by tapping through it as an
 * operator would. Each sample names the labels to tap, and Show starts a session, opens game
 * creation and taps Create before them. The labels must agree with what the screens display, and
 * their order matters, since a tap can bring up what the next one needs.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.CorranCustomer.UI;

internal static class GameLobbySamples
{
    [Sample("game-lobby", SampleShapes.Portrait)]
    private static void ShowGame(StageDriver driver) => Show(driver, "Game");

    [Sample("game-lobby-players", SampleShapes.Portrait)]
    private static void ShowPlayers(StageDriver driver) => Show(driver, "Players");

    /// <summary>
    /// Relies on the players' panel displaying a 3 to tap.
    /// </summary>
    [Sample("game-lobby-players-open-list", SampleShapes.Portrait)]
    private static void ShowLives(StageDriver driver) => Show(driver, "Players", "3");

    [Sample("game-lobby-guns", SampleShapes.Portrait)]
    private static void ShowGuns(StageDriver driver) => Show(driver, "Guns");

    [Sample("game-lobby-weapons", SampleShapes.Portrait)]
    private static void ShowWeapons(StageDriver driver) => Show(driver, "Weapons");

    /// <summary>
    /// The first of the two activation labels opens the menu at its current choice, the second
    /// picks the other.
    /// </summary>
    [Sample("game-lobby-weapons-mode-button", SampleShapes.Portrait)]
    private static void ShowModeButton(StageDriver driver) => Show(driver, "Weapons", "Accelerometer", "Mode Button");

    [Sample("game-lobby-weapons-crowded", SampleShapes.Portrait)]
    private static void ShowLongName(StageDriver driver) =>
        Show(driver, "Weapons", "Primary", "Sorting by Name", "Sorting by Damage", "255");

    [Sample("game-lobby-weapons-picker", SampleShapes.Portrait)]
    private static void ShowPicker(StageDriver driver) => Show(driver, "Weapons", "Primary");

    [Sample("game-lobby-weapons-melee", SampleShapes.Portrait)]
    private static void ShowMeleePicker(StageDriver driver) => Show(driver, "Weapons", "Melee");

    [Sample("game-lobby-weapons-available", SampleShapes.Portrait)]
    private static void ShowAvailable(StageDriver driver) => Show(driver, "Weapons", "Edit");

    /// <summary>
    /// The arena must be told to ignore the request before Show starts the session, or the weapons
    /// could already be there.
    /// </summary>
    [Sample("game-lobby-weapons-not-loaded", SampleShapes.Portrait)]
    private static void ShowNotLoaded(StageDriver driver)
    {
        SampleTablet.Current.Arena.Ignore(GET_ALL_WEAPONS);
        Show(driver, "Weapons");
    }

    /// <summary>
    /// Settling after each tap lets the screen come to rest before the next label is looked for.
    /// </summary>
    private static void Show(StageDriver driver, params string[] taps)
    {
        SampleGames.StartForOperator(driver);
        GameCreationSamples.Show(driver);
        foreach (var tap in (string[])["Create", .. taps])
        {
            driver.Tap(tap);
            driver.Settle();
        }
    }
}
