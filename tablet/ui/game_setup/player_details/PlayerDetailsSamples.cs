/*
 * Brings the team assignment to a given pop-up by a fixed series of taps. Each sample differs only
 * in the taps it hands to Open, so the strings must keep up with the wording of the screens and
 * with the sample data.
 */
using Engine;
using static Zorvex.CorranCustomer.UI.AdminUsersSamples;

namespace Zorvex.CorranCustomer.UI.PopUps.AdminUserStats;

/// <summary>The details of a player and the two pop-ups that hand out guns, opened from the team assignment.</summary>
internal static class PlayerDetailsSamples
{
    [Sample("player-details", SampleShapes.Portrait)]
    private static void Details(StageDriver driver) => Open(driver, "On Deck", "ShadowWolf17");

    [Sample("player-details-no-gun", SampleShapes.Portrait)]
    private static void WithoutGun(StageDriver driver) => Open(driver, "On Deck", "On Deck 1", "On Deck 2", "On Deck", "Player 12");

    [Sample("gun-assignment", SampleShapes.Portrait)]
    private static void GunOfPlayer(StageDriver driver) => Open(driver, "Dustbunny", "Assign gun", "97");

    [Sample("gun-assignment-connected", SampleShapes.Portrait)]
    private static void ConnectedGuns(StageDriver driver) => Open(driver, "ShadowWolf17", "Assign gun", "Show only connected");

    [Sample("assign-guns", SampleShapes.Portrait)]
    private static void GunsOfDeck(StageDriver driver) => Open(driver, "On Deck", "Assign gun", "Blue armory", "Green armory");

    /// <summary>
    /// The order of the taps matters, as one may open what the next one needs: "Dustbunny", then
    /// "Assign gun", then "97". The teams and players are shown first so that there is something to
    /// tap.
    /// </summary>
    private static void Open(StageDriver driver, params string[] taps)
    {
        Show(driver, teams: 2, players: 12);
        TapInTurn(driver, taps);
    }
}
