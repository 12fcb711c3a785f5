using System;
using System.Collections.Generic;
using System.Linq;
using Engine.UI;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>Soon after the link is back, or a request went unanswered, a screen shows what it would show if it were opened anew.</summary>
public abstract class OutageTest(bool losesAnswers) : ScreenTableTest
{
    private const string Playing = "state Playing, step 40", Ends = "step 30, state GameOver, step 1", Played = $"{Playing}, {Ends}";
    private const string NextGame = "create open-range, step 2";
    private const string HallChanges = "player 1032 join 1, gun 1 Disconnected, coins 500";
    private const string Game = "Manage active games", Box = "Utility box displays, Start";
    private const string Squad = "Scoreboards, Squad, Start, Start";
    private const string AddVelkan = "Manual scoring, Doubles Duel, Freestyle, Free for All, Add Velkan, On deck";

    /// <summary>They tell of what happened during the outage, and stay until they are read.</summary>
    private static readonly string[] Warnings =
        ["Unable to load players in arena", "The leaderboard is not available", GameBrowserUIManager.NewGameOfOthers];

    /// <summary>
    /// The taps from the menu to the screen, what the arena has done before, and what it does during the outage. A tap in brackets leads
    /// to something that an outage ends.
    /// </summary>
    public static TheoryData<string, string, string> Cases => new()
    {
        { "", "", $"{Playing}, coins 500" },
        { "", Playing, "forget" },
        { "Manage pool", "", HallChanges },
        { "Manage pool, (Bulk edit)", "", HallChanges },
        { "Manage pool, Add more", "", "player ace join 1" },
        { "Manage pool, (Kim)", "", HallChanges },
        { "Manage pool, (Assign gun)", "", "armory add Cellar, gun 99 add cellar" },
        { "Create new game", "", "coins 500" },
        { "Create new game, Create", "", "coins 500" },
        { Game, "state Initiated", HallChanges },
        { $"{Game}, (Bulk edit)", "state Initiated", HallChanges },
        { Game, "create four-corners", $"{HallChanges}, step 5" },
        { Game, "state Initiated", "state Ready" },
        { Game, "state Setup", "state Ready, gun 1 Disconnected" },
        { Game, "state Ready", Playing },
        { Game, Playing, "step 60, state Paused" },
        { Game, Playing, $"{Ends}, {NextGame}" },
        { Game, "create button-battle, state Playing", "step 30, state Paused" },
        { Game, "create referee-decides, state Playing", "step 30, state ManualEnd" },
        { $"{Game}, Red", "create referee-decides, state ManualEnd", "coins 500" },
        { $"{Game}, Kim", "create talent-show, state ManualEnd", "coins 500" },
        { $"{Game}, (Manage players)", Playing, $"step 30, {HallChanges}" },
        { $"{Game}, (Manage players), (On Deck), (Add more)", Playing, HallChanges },
        { AddVelkan, "", "player 1001 leave" },
        { "Scoreboards, Week", Played, Played },
        { "Scoreboards", Playing, $"{Ends}, create four-corners" },
        { "Scoreboards, Squad, Start", Playing, $"{Ends}, {NextGame}" },
        { "Scoreboards, Squad, Start, Add more", "state Ready", "gun 15 remove, state Playing" },
        { "Scoreboards, Start", "state Initiated", NextGame },
        { "Scoreboards, Start", "state Initiated", Playing },
        { "Scoreboards, Start", Playing, "step 60" },
        { "Scoreboards, Start", Playing, Ends },
        { "Scoreboards, Start", $"{Played}, {Playing}", "forget" },
        { "Scoreboards, Start", Played, $"{Playing}, step 50, {Ends}" },
        { "Scoreboards, Players, Start", Playing, "step 60" },
        { "Scoreboards, Players, Start", Played, $"{Playing}, step 50, {Ends}" },
        { "Scoreboards, Medals, Start", Playing, Ends },
        { "Scoreboards, Medals, Start", Played, $"{Playing}, step 50, {Ends}" },
        { "Scoreboards, Game ranking, Start", Playing, Ends },
        { "Scoreboards, Game ranking, Start", $"{NextGame}, {Playing}", "step 60" },
        { Squad, Playing, "step 60" },
        { Squad, Playing, Ends },
        { Squad, Played, $"{Playing}, step 50, {Ends}" },
        { "Scoreboards, Session ranking, Start", Played, Played },
        { "Scoreboards, Session ranking, Start", Played, $"session clear, {Played}" },
        { "Scoreboards, Session ranking, Start", $"session clear, {Playing}", Ends },
        { "Scoreboards, Week, Start", Playing, $"step 200, {Ends}" },
        { "Utility box displays", "", "" },
        { Box, "", Playing },
        { Box, Playing, "box 201 press, step 10" },
        { Box, Playing, "box 201 bind medic" },
        { Box, Playing, "forget" },
    };

    [Theory]
    [MemberData(nameof(Cases))]
    public void A_screen_catches_up_with_the_arena(string taps, string before, string meanwhile)
    {
        // the arena's periods go by the real date
        if (taps.Contains("Week")) Driver.Time.Advance(DateTime.UtcNow - Driver.Time.UtcNow);
        Steer(before);
        OpenMenu();
        AppModel.Instance.ManualScoringEnabled = Current<AdminSceneController>().View.BtnManualScoring.Host.Active = true;
        AwaitArena();
        var boards = ScoreboardBrowserUIManager.Instance;
        if (taps == Squad) boards.Scoreboard.Squad = new SquadScoreboardModel([boards.Game!.Players.First().Id]);
        Follow(Split(taps).Select(static tap => tap.Trim('(', ')')));

        LinkGoesDown();
        Steer(meanwhile);
        if (losesAnswers) Arena.Tell("refuse-each on");
        Arena.Tell("up");
        Driver.Seconds(1);
        Await(static () => ArenaLink.IsUp);
        // a lost answer costs its time-out and a pause, and a screen may ask for four things in turn
        Pass(losesAnswers ? 35 : 5);
        // the register's time-out is a minute
        if (losesAnswers && taps.EndsWith("Add more")) Pass(50);
        Arena.Tell("refuse-each off");
        foreach (var warning in Warnings.Where(Shows)) CloseWarning(warning);
        if (Shows("Close")) Tap("Close");
        var caughtUp = Look();

        // no game is followed on the options, so the menu starts from nothing
        Open<AdminOptionsSceneController>();
        Open<AdminSceneController>();
        AwaitArena();
        Follow(Split(taps).Where(static tap => tap[0] != '('));
        Pass(5);
        Assert.Equal(Look(), caughtUp);
        AssertNoBreaches();
    }

    /// <summary>Sorted, since lists reuse their rows in any order. Without clocks, since the arena's time stands still.</summary>
    private List<string> Look()
    {
        // who of several winners gets such a medal is left to chance
        if (UIManager.CurrentSceneController is MedalsScoreboardSceneController medals)
            foreach (var card in medals.View.OtherMedals) card.Host.Active = false;
        var texts = Driver.Texts().Select(WithoutClock);
        var disabled = Driver.Stage.FindAll<Button>().Where(static button => !button.IsInteractable);
        return [Driver.Stage.Scenes.Current, .. texts.Order(), .. disabled.Select(static button => $"disabled {button.Host.Name}").Order()];
    }
}

public sealed class OutageTests() : OutageTest(losesAnswers: false);

public sealed class OutageWithLostAnswersTests() : OutageTest(losesAnswers: true);
