/*
 * Puts the manual scoring screens into fixed states for the gallery by driving them as an operator
 * would, with taps and typing. SetUp offers the game types and opens the creation screen; Play
 * goes on from there, creates the game and fills in names and scores. Many samples call another
 * one first and add a few taps, so a change to ShowGame, ShowCrowdedGame or ShowOffer carries over
 * to those built on it. Taps go by name, so the strings here have to match what the screens show.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

internal static class ManualScoringSamples
{
    private const string Password = "sample", LongName = "The Unreasonably Long-Named Knights of Saturday Afternoon";

    [Sample("manual-scoring-set-up", SampleShapes.Portrait)]
    private static void ShowSetUp(StageDriver driver) => SetUp(driver, RingToss(teams: 4));

    [Sample("manual-scoring-set-up-crowded", SampleShapes.Portrait)]
    private static void ShowCrowdedSetUp(StageDriver driver) => SetUp(driver, Crowded());

    /// <summary>
    /// No types are passed, so the params array is empty and nothing is on offer.
    /// </summary>
    [Sample("manual-scoring-set-up-empty", SampleShapes.Portrait)]
    private static void ShowEmptySetUp(StageDriver driver) => SetUp(driver);

    [Sample("manual-scoring-offer", SampleShapes.Portrait)]
    private static void ShowOffer(StageDriver driver)
    {
        SetUp(driver, RingToss(teams: 4, players: 2));
        Tap(driver, "Red Foxes", "Add Velkan");
        driver.Await(() => driver.Shows("Nightjar"));
        Tap(driver, "Nightjar", "Tofu Storm", "MoonCommando", "ShadowWolf17");
    }

    [Sample("manual-scoring-team", SampleShapes.Portrait)]
    private static void ShowTeam(StageDriver driver)
    {
        ShowOffer(driver);
        Tap(driver, "Save", Icon.Edit.Name);
        driver.Type("Uncle Bram");
    }

    [Sample("manual-scoring-game", SampleShapes.Portrait)]
    private static void ShowGame(StageDriver driver) => Play(driver, RingToss(teams: 4));

    /// <summary>
    /// The step of 1235 makes the scores long: the first of 12 players in the leading team gets
    /// 1235 * (2 * 12 - 0 - 1) = 28405.
    /// </summary>
    [Sample("manual-scoring-game-crowded", SampleShapes.Portrait)]
    private static void ShowCrowdedGame(StageDriver driver) => Play(driver, Crowded(), step: 1235);

    [Sample("manual-scoring-free-for-all", SampleShapes.Portrait)]
    private static void ShowFreeForAll(StageDriver driver)
    {
        var type = RingToss(teams: 0);
        type.GameDurationEnabled = false;
        Play(driver, type);
    }

    [Sample("manual-scoring-paused", SampleShapes.Portrait)]
    private static void ShowPause(StageDriver driver)
    {
        ShowCrowdedGame(driver);
        Tap(driver, "Pause");
    }

    [Sample("manual-scoring-edit-scores", SampleShapes.Portrait)]
    private static void ShowEditing(StageDriver driver)
    {
        ShowGame(driver);
        Unlock(driver);
    }

    [Sample("manual-scoring-entry", SampleShapes.Portrait)]
    private static void ShowEntry(StageDriver driver)
    {
        ShowGame(driver);
        Tap(driver, "add score", "5");
    }

    [Sample("manual-scoring-entry-crowded", SampleShapes.Portrait)]
    private static void ShowCrowdedEntry(StageDriver driver)
    {
        ShowCrowdedGame(driver);
        Tap(driver, "add score");
    }

    [Sample("manual-scoring-entry-correction", SampleShapes.Portrait)]
    private static void ShowCorrection(StageDriver driver)
    {
        ShowEntry(driver);
        Unlock(driver);
    }

    [Sample("manual-scoring-winning-team", SampleShapes.Portrait)]
    private static void ShowTeamChoice(StageDriver driver) => ChooseWinners(driver, teams: 3, "Blue Herons");

    [Sample("manual-scoring-winning-players", SampleShapes.Portrait)]
    private static void ShowPlayerChoice(StageDriver driver) => ChooseWinners(driver, teams: 0, "Nightjar", "Quillon", "Tofu Storm");

    [Sample("manual-scoring-result", SampleShapes.Portrait)]
    private static void ShowResult(StageDriver driver)
    {
        ShowGame(driver);
        Tap(driver, "End");
    }

    [Sample("manual-scoring-result-crowded", SampleShapes.Portrait)]
    private static void ShowCrowdedResult(StageDriver driver)
    {
        ShowCrowdedGame(driver);
        Tap(driver, "End");
    }

    [Sample("manual-scoring-result-players", SampleShapes.Portrait)]
    private static void ShowWinningPlayers(StageDriver driver)
    {
        ShowPlayerChoice(driver);
        Tap(driver, "Apply");
    }

    [Sample("manual-scoring-leaderboard", SampleShapes.Portrait)]
    private static void ShowLeaderboard(StageDriver driver)
    {
        ShowResult(driver);
        Tap(driver, "Leaderboard");
    }

    private static ManualScoringGameTypeDto RingToss(int teams, int players = 6)
    {
        // There are at least 8 places: 6 players get 8, 12 players get 12.
        var type = SampleManualGames.Make("Ring Toss", teams, players, places: Math.Max(players, 8));
        type.GameDuration = 600;
        type.ScoreSettings.Buttons =
        [
            .. Scores(ColorTypeDto.Blue, 5, 10, 15), .. Scores(ColorTypeDto.Green, 25, 50), .. Scores(ColorTypeDto.Red, -5),
            SampleManualGames.Sound("Horn"), SampleManualGames.Sound("Cheer"), SampleManualGames.Sound("Whistle"),
        ];
        return type;
    }

    private static ManualScoringGameTypeDto Crowded()
    {
        // Teams[3] needs at least four teams; six are asked for here.
        var type = RingToss(teams: 6, players: 12);
        (type.GameDuration, type.TeamSettingsDto.Teams[0].Name, type.TeamSettingsDto.Teams[3].Name) = (7200, LongName, LongName);
        // Index 6 is just behind the six score buttons of RingToss and before its three sounds, so
        // the scores stay together and there are 12 buttons in all.
        type.ScoreSettings.Buttons.InsertRange(6, Scores(ColorTypeDto.Yellow, 100, 1000, -250));
        return type;
    }

    private static IEnumerable<ManualScoringButtonDto> Scores(ColorTypeDto color, params int[] scores) =>
        scores.Select(score => SampleManualGames.Score(score, color));

    private static void SetUp(StageDriver driver, params ManualScoringGameTypeDto[] types)
    {
        // The types have to be on offer before the screen opens, because its first state asks for
        // them as it starts. The operator signs in with the same password that Unlock types later.
        SampleManualGames.Offer(SampleGames.StartForOperator(driver), types);
        OperatorGate.SignIn(Password);
        driver.Show("ManualScoringGameCreation");
        driver.Settle();
    }

    /// <summary>Into the middle of a game in which the first team leads.</summary>
    private static void Play(StageDriver driver, ManualScoringGameTypeDto type, int step = 5)
    {
        SetUp(driver, type);
        Tap(driver, "Create");
        // The cast holds only once Create has led to the game screen, which is why Tap settles
        // before it returns.
        foreach (var (place, team) in ((ManualScoringGameController)UIManager.CurrentSceneController!).Model.Teams.Index())
        {
            // Teams of more than 6 take the nicknames from the end of the list. Zip stops at the
            // shorter side, so players beyond the last nickname would keep their name and score.
            var names = team.Players.Count > 6 ? SamplePlayers.Nicknames.Reverse() : SamplePlayers.Nicknames;
            // Each player gets two steps less than the one before, and each team starts one step
            // lower than the last. With 6 players and a step of 5 the first team runs 55, 45, 35,
            // 25, 15, 5, and the second 50 down to 0.
            foreach (var (index, (player, name)) in team.Players.Zip(names).Index())
                (player.PlayerName, player.Score) = (name, step * (2 * (team.Players.Count - index) - place - 1));
            team.UpdateScore();
        }
        driver.Settle();
    }

    private static void ChooseWinners(StageDriver driver, int teams, params string[] winners)
    {
        var type = RingToss(teams);
        // Set before Play, which offers this type and creates the game from it.
        type.ScoreSettings.ManualWinEnabled = true;
        Play(driver, type);
        Tap(driver, ["End", .. winners]);
    }

    private static void Unlock(StageDriver driver)
    {
        Tap(driver, "Edit score");
        driver.Type(Password);
        Tap(driver, "Confirm");
    }

    private static void Tap(StageDriver driver, params string[] names)
    {
        foreach (var name in names)
        {
            // Settled after each tap, so that the next name is looked for on the screen this one
            // led to.
            driver.Tap(name);
            driver.Settle();
        }
    }
}
