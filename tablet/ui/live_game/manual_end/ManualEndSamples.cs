/*
 * Stages the manual end for the gallery, open and decided, for teams and for single players. Each
 * sample makes a game in the ManualEnd state and shows it. The decided ones then tap as an
 * operator would instead of filling in a verdict, so what they show has gone through the states
 * and models.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

internal static class ManualEndSamples
{
    [Sample("manual-end-open", SampleShapes.Portrait)]
    private static void ShowUndecided(StageDriver driver) =>
        GameActiveSamples.Show(driver, SampleLiveGame.Make(GameStateDto.ManualEnd, teams: 3));

    [Sample("manual-end", SampleShapes.Portrait)]
    private static void ShowTwoTeams(StageDriver driver) => ChooseTeam(driver, SampleLiveGame.Make(GameStateDto.ManualEnd));

    [Sample("manual-end-six-teams", SampleShapes.Portrait)]
    private static void ShowSixTeams(StageDriver driver) =>
        ChooseTeam(driver, SampleLiveGame.Make(GameStateDto.ManualEnd, teams: 6, hasLongNames: true));

    /// <summary>
    /// Without rows to tap the loop does nothing, which leaves the prompt on show and Apply
    /// disabled.
    /// </summary>
    [Sample("manual-end-players-open", SampleShapes.Portrait)]
    private static void ShowNobody(StageDriver driver) => ChoosePlayers(driver);

    [Sample("manual-end-players", SampleShapes.Portrait)]
    private static void ShowPlayers(StageDriver driver) => ChoosePlayers(driver, 0, 2);

    /// <summary>
    /// Seven of the 14 players are neither none nor all, so this is no draw and the headline has to
    /// take seven names.
    /// </summary>
    [Sample("manual-end-players-many-winners", SampleShapes.Portrait)]
    private static void ShowManyWinners(StageDriver driver) => ChoosePlayers(driver, 0, 1, 2, 3, 4, 5, 6);

    private static void ChooseTeam(StageDriver driver, ActiveGameDto game)
    {
        GameActiveSamples.Show(driver, game);
        driver.Tap(game.Teams[0].Name);
        driver.Settle();
    }

    private static void ChoosePlayers(StageDriver driver, params int[] rows)
    {
        GameActiveSamples.Show(driver, SampleLiveGame.Make(GameStateDto.ManualEnd, teams: 1, playersInTeam: 14, isSingleWinner: true));
        // The rows are looked up anew for each tap, since a tap invalidates the list and its rows
        // may be handed out again.
        foreach (var row in rows) driver.Tap(driver.Stage.FindAll<AdminPlayerListItem>()[row].playerListItem.goToggleSelect);
        driver.Settle();
    }
}
