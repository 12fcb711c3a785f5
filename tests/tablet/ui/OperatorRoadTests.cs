using System;
using System.Linq;
using Engine;
using Engine.UI;
using Tablet.Tests.Arena;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;

namespace Vorbelkantis.Tests.UI;

/// <summary>An evening at the arena, by taps and typing alone: from signing in to the scoreboard of each game.</summary>
public sealed class OperatorRoadTests : IDisposable
{
    private static readonly string[] Rules = ["Order", "Balanced", "Random"];

    private readonly PracticePlace _place = new();
    private bool _linkFails;

    private StageDriver Driver => _place.Driver;
    private PracticeArena Arena => _place.Arena;

    public void Dispose() => _place.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Two_games_are_played_from_the_first_tap_to_the_scoreboard(bool linkFailsAtEveryStep)
    {
        _linkFails = linkFailsAtEveryStep;
        Step("Login as Admin");
        Driver.Await("password field");
        _place.SignIn("operator", "practice");
        _place.AwaitMenu();

        Play("Bomb Squad", "Four Corners", "On Deck 2");
        Play("Four Corners", "Last Squad Standing", "On Deck 1");
        Assert.Equal("[]", Arena.Tell("breaches"));
    }

    private void Play(string lastType, string type, string deck)
    {
        Step("Create new game");
        Driver.Await("Game type");
        Driver.Choose(lastType, type);
        Driver.Choose("None", deck);
        Driver.Tap("Create");
        Driver.Await("Game lobby");
        Step("Create");
        PassTime("Initiating", 2);
        foreach (var rule in Rules) Plan(() => Driver.Choose("Distribute", rule));
        Plan(MoveOnePlayer);
        Step("Ready");

        PassTime("Setup", 5);
        Driver.Await<GameStaringSceneController>();
        Step("Start");
        PassTime("Starting", 30);

        Driver.Await<GameActiveSceneController>();
        Step("Pause");
        PassTime("Pausing", 1);
        Step("Resume");
        PassTime("Resuming", 1);
        CorrectScore();
        Step("End");
        PassTime("Finishing", 5);
        Driver.Await(() => Driver.Texts().Any(static text => text.EndsWith(" WINS", StringComparison.Ordinal) || text == "DRAW"));
        Step("back");

        Step("Scoreboards");
        Step("Players");
        Step("Start");
        Driver.Await<PlayersScoreboardSceneController>();
        Driver.Press(Key.Escape);
        Step("Start", tap: false);
        Step("back");
        _place.AwaitMenu();
    }

    /// <summary>Changes the teams; the arena then has them as they were shown.</summary>
    private void Plan(Action change)
    {
        Step("Ready", tap: false);
        change();
        var planned = Players.Teams.Select(team => Players.GetPlayersCountInTeam(team.Id)).ToList();
        Driver.TapWhenReady("Apply");
        Driver.Await(() => Arena.Game()["Teams"]!.AsArray().Select(static team => team!["Players"]!.AsArray().Count).SequenceEqual(planned));
        Settle();
    }

    private void MoveOnePlayer()
    {
        var row = Driver.Stage.FindAll<AdminPlayerListItem>().First(static row => row.Model is PlayerProxyWithUpsells { TeamId: not null });
        Driver.Tap(row.BtnTeams[Players.Teams.TakeWhile(team => team.Id != row.Model!.TeamId).Count()]);
    }

    private static AdminUsersProxy Players => ((AdminUsersSceneController)UIManager.CurrentSceneController!).Model!.CurrentUsersProxy!;

    private void CorrectScore()
    {
        Driver.Await("Game Time");
        Driver.AwaitButton("Pause");
        Driver.Tap(Driver.Stage.FindAll<InputField>().First());
        Driver.Type("777");
        Driver.Press(Key.Enter);
        Driver.Await(() => Arena.Game()["Teams"]![0]!["Score"]!.GetValue<int>() == 777);
    }

    /// <summary>Lets the arena's time pass once the operator's wish has reached it.</summary>
    private void PassTime(string state, double seconds)
    {
        Driver.Await(() => Arena.Game()?["State"]!.GetValue<string>() == state);
        Arena.Tell($"step {seconds}");
        Settle();
    }

    /// <summary>Waits for a button and taps it; where the link fails, it goes and comes back before.</summary>
    private void Step(string button, bool tap = true)
    {
        Driver.AwaitButton(button);
        if (_linkFails)
        {
            Arena.Tell("down");
            Driver.Await(() => AppModel.Instance.Arena is null);
            Driver.Frames(10);
            Arena.Tell("up");
            Driver.Await(() => AppModel.Instance.Arena is not null, speed: 10);
            Settle();
            if (Driver.Shows("Close")) Driver.Tap("Close");
            Driver.AwaitButton(button);
        }
        if (tap) Driver.Tap(button);
    }

    /// <summary>Waits until the screen has taken in all that the arena has to tell.</summary>
    private void Settle()
    {
        var (seen, calm) = (default((object?, object?)), 0);
        Driver.Await(() =>
        {
            (object?, object?) now = (GameController.Instance.CurrentGame, (UIManager.CurrentSceneController as UICorranCustomerSceneController)?.StateMachine.State);
            calm = Equals(now, seen) ? calm + 1 : 0;
            seen = now;
            return calm > 100;
        });
    }
}
