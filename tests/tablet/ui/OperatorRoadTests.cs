/*
 * Plays two complete games in a row against the practice arena, once with a steady link and once
 * with a link that drops before each step. Play walks through one game; Step waits for a button
 * and taps it, PassTime moves the arena's clock, and Plan checks team changes against the arena's
 * own record. The second game builds on what the first leaves behind, so the order of the calls
 * matters. At the end the arena must report no breaches.
 */
using System;
using System.Linq;
using Engine;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;

namespace Vorbelkantis.Tests.UI;

/// <summary>An evening at the arena, by taps and typing alone: from signing in to the scoreboard of each game.</summary>
public sealed class OperatorRoadTests : PracticeTest
{
    private static readonly string[] Rules = ["Order", "Balanced", "Random"];

    /// <summary>
    /// Set before the first Step, which reads it to decide whether to cut the link.
    /// </summary>
    private bool _linkFails;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Two_games_are_played_from_the_first_tap_to_the_scoreboard(bool linkFailsAtEveryStep)
    {
        _linkFails = linkFailsAtEveryStep;
        SwitchOn();
        Step("Login as Admin");
        SignIn();
        Await<AdminSceneController>();

        // The first argument is the type the creation form shows when it opens. After the first
        // game that is "Four Corners", so the second call has to name it.
        Play("Bomb Squad", "Four Corners", "On Deck 2");
        Play("Four Corners", "Last Squad Standing", "On Deck 1");
        AssertNoBreaches();
    }

    private void Play(string lastType, string type, string deck)
    {
        Step("Create new game");
        Await("Game type");
        Choose(lastType, type);
        Choose("None", deck);
        Tap("Create");
        Await("Game lobby");
        Step("Create");
        PassTime("Initiating", 2);
        foreach (var rule in Rules) Plan(() => Choose("Distribute", rule));
        Plan(MoveOnePlayer);
        Step("Ready");

        PassTime("Setup", 5);
        Await<GameStaringSceneController>();
        Step("Start");
        PassTime("Starting", 30);

        Await<GameActiveSceneController>();
        Step("Pause");
        PassTime("Pausing", 1);
        Step("Resume");
        PassTime("Resuming", 1);
        CorrectScore();
        Step("End");
        PassTime("Finishing", 5);
        Await(() => Driver.Texts().Any(static text => text.EndsWith(" WINS", StringComparison.Ordinal) || text == "DRAW"));
        Step("back");

        Step("Scoreboards");
        Step("Players");
        Step("Start");
        Await<PlayersScoreboardSceneController>();
        Press(Key.Escape);
        // Waits for the button to return after Escape without tapping it, which also gives the
        // failing link a turn here.
        Step("Start", tap: false);
        Step("back");
        Await<AdminSceneController>();
    }

    /// <summary>Changes the teams; the arena then has them as they were shown.</summary>
    private void Plan(Action change)
    {
        // The link fails here, before the change, so no outage falls between the change and Apply.
        Step("Ready", tap: false);
        change();
        // Counted before Apply, while the tablet shows the plan. The wait below then compares
        // sizes team by team, so 4 and 3 in the plan must be 4 and 3, in that order, in the arena.
        var planned = Players.Teams.Select(team => Players.GetPlayersCountInTeam(team.Id)).ToList();
        Tap("Apply");
        Await(() => Arena.Game()["Teams"]!.AsArray().Select(static team => team!["Players"]!.AsArray().Count).SequenceEqual(planned));
        AwaitArena();
    }

    private void MoveOnePlayer()
    {
        var row = Driver.Stage.FindAll<AdminPlayerListItem>().First(static row => row.Model is PlayerProxyWithUpsells { TeamId: not null });
        // The number of teams ahead of the player's own is that team's index: for a player in the
        // second team it is 1, so BtnTeams[1] is tapped.
        Tap(row.BtnTeams[Players.Teams.TakeWhile(team => team.Id != row.Model!.TeamId).Count()]);
    }

    private static AdminUsersProxy Players => Current<AdminUsersSceneController>().Model!.CurrentUsersProxy!;

    private void CorrectScore()
    {
        Await("Game Time");
        AwaitButton("Pause");
        Tap(Driver.Stage.FindAll<InputField>().First());
        Driver.Type("777");
        Press(Key.Enter);
        // Only exactly 777 for the first team ends the wait, so the typed digits must replace the
        // old score, not join it.
        Await(() => Arena.Game()["Teams"]![0]!["Score"]!.GetValue<int>() == 777);
    }

    /// <summary>Lets the arena's time pass once the operator's wish has reached it.</summary>
    private void PassTime(string state, double seconds)
    {
        // A step sent too early would be spent on the state before. While the arena has no game
        // the comparison is false and the wait goes on.
        Await(() => Arena.Game()?["State"]!.GetValue<string>() == state);
        Tell($"step {seconds}");
    }

    /// <summary>Waits for a button and taps it; where the link fails, it goes and comes back before.</summary>
    private void Step(string button, bool tap = true)
    {
        AwaitButton(button);
        if (_linkFails)
        {
            LinkGoesDown();
            LinkComesBack();
            // The pop-up is optional after an outage, so it is only looked for, not awaited. The
            // button is then awaited afresh, since the tap must wait until it can be reached
            // again.
            if (Shows("Close")) Tap("Close");
            AwaitButton(button);
        }
        if (tap) Tap(button);
    }
}
