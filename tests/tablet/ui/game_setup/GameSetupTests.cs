using System;
using System.Text.Json.Nodes;
using Engine;
using Engine.UI;
using Tablet.Tests.Arena;
using Trevano.UI;
using Vorbelkantis.Tests.App;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator's way from the menu to a running game, by taps, with the practice arena.</summary>
public sealed class GameSetupTests : IDisposable
{
    private readonly PracticeTablet _tablet = new();

    public GameSetupTests()
    {
        Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
        AppCache.Instance.Admin = new AdminCache();
        CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        Driver.Await(() => UIManager.CurrentSceneController is AdminSceneController { StateMachine.State: AdminSceneReadyState { IsRunning: true } });
    }

    private StageDriver Driver => _tablet.Driver;
    private PracticeArena Arena => _tablet.Arena;

    public void Dispose() => _tablet.Dispose();

    [Theory]
    [InlineData("Four Corners", "On Deck 2", 95)]
    [InlineData("Last Squad Standing", "On Deck 1", 0)]
    public void Operator_creates_and_starts_a_game(string type, string deck, int seconds)
    {
        OpenCreation();
        Choose("Bomb Squad", type);
        Choose("None", deck);
        Driver.Tap("Create");
        AwaitButton("Create", "Game lobby");
        if (seconds > 0)
        {
            Type("minutes", "1");
            Type("seconds", "35");
        }
        Driver.Tap("Create");
        Await<AdminUsersSceneController>();

        var game = JsonNode.Parse(Arena.Tell("game"))!;
        Assert.Equal(type, game["Name"]!.GetValue<string>());
        Assert.Equal(seconds, game["Settings"]!["Duration"]!.GetValue<int>());
        Arena.Tell("step 2");
        Driver.Await(() => GameController.Instance.CurrentGame is { State: GameStateDto.Initiated, Players.Count: > 0 });

        GameController.Instance.SetupGame();
        Await<GameStaringSceneController>();
        Driver.Await(() => Driver.Shows("Setup"));
        Assert.False(Driver.Find<Button>("Start").IsInteractable);
        Arena.Tell("step 5");
        AwaitButton("Start");
        Assert.True(Driver.Shows("Ready"));
        Driver.Tap("Start");
        Driver.Await(() => Driver.Shows("Starting"));
        Arena.Tell("step 30");
        Await<GameActiveSceneController>();

        // the arena soon drops a finished game, but its result stays on show
        Arena.Tell("state GameOver");
        Arena.Tell("step 5");
        Driver.Await(() => GameController.Instance.CurrentGame is null);
        Driver.Frames(5);
        Assert.IsType<GameActiveSceneController>(UIManager.CurrentSceneController);
        Assert.Equal(GameStateDto.GameOver, GameBrowserUIManager.Instance.Game!.State);
        Assert.Equal("[]", Arena.Tell("breaches"));
    }

    [Fact]
    public void The_session_is_cleared_when_the_operator_agrees()
    {
        Driver.Tap("Clear session");
        Driver.Frames(3);
        Driver.Tap("Confirm");
        Driver.Await(() => Driver.Shows("All players of active session are cleared"));
    }

    [Fact]
    public void What_the_arena_refuses_can_be_tried_again()
    {
        OpenCreation();
        TryInVain("GET_GAME_LOBBY_SETTINGS", "Create");
        Driver.Tap("Create");
        AwaitButton("Create", "Game lobby");
        TryInVain("CREATE_GAME", "Create");
        Driver.Tap("Create");
        Await<AdminUsersSceneController>();

        Arena.Tell("state Ready");
        Await<GameStaringSceneController>();
        AwaitButton("Start");
        TryInVain("START_GAME", "Start");
        Driver.Tap("Start");
        Driver.Await(() => Driver.Shows("Starting"));

        void TryInVain(string request, string button)
        {
            Arena.Tell($"refuse {request}");
            Driver.Tap(button);
            Driver.Await(() => Driver.Shows("Can not create game. Unknown game type"));
            Driver.Tap("OK");
            AwaitButton(button);
            Assert.True(Driver.Find<Button>("back").IsInteractable);
        }
    }

    private void OpenCreation()
    {
        Driver.Tap("Create new game");
        AwaitButton("Create", "Game type");
    }

    private void Choose(string shown, string wanted)
    {
        Driver.Tap(shown);
        Driver.Frames(3);
        Driver.Tap(wanted);
        Driver.Frames(3);
    }

    private void Type(string field, string text)
    {
        Driver.Tap(field);
        Driver.Type(text);
    }

    private void Await<T>() where T : UISceneController => Driver.Await(() => UIManager.CurrentSceneController is T);

    private void AwaitButton(string name, string? beside = null)
    {
        Driver.Await(() => (beside is null || Driver.Shows(beside)) && Driver.Shows(name) && Driver.Find<Button>(name).IsInteractable);
        Driver.Frames(2);
    }
}
