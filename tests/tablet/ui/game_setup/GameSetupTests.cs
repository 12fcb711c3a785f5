using Tablet.Tests.Arena;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator's way from the menu to a running game, by taps, with the practice arena.</summary>
public sealed class GameSetupTests : OperatorTests
{
    [Theory]
    [InlineData("Four Corners", "On Deck 2", 95)]
    [InlineData("Last Squad Standing", "On Deck 1", 0)]
    public void Operator_creates_and_starts_a_game(string type, string deck, int seconds)
    {
        OpenCreation();
        Driver.Choose("Bomb Squad", type);
        Driver.Choose("None", deck);
        Driver.Tap("Create");
        Driver.Await("Game lobby");
        Driver.AwaitButton("Create");
        if (seconds > 0)
        {
            Driver.Retype("minutes", "1");
            Driver.Retype("seconds", "35");
        }
        Driver.Tap("Create");
        Driver.Await<AdminUsersSceneController>();

        var game = Arena.Game();
        Assert.Equal(type, game["Name"]!.GetValue<string>());
        Assert.Equal(seconds, game["Settings"]!["Duration"]!.GetValue<int>());
        Arena.Tell("step 2");
        Driver.Await(() => GameController.Instance.CurrentGame is { State: GameStateDto.Initiated, Players.Count: > 0 });

        GameController.Instance.SetupGame();
        Driver.Await<GameStaringSceneController>();
        Driver.Await("Setup");
        Assert.False(Driver.CanTap("Start"));
        Arena.Tell("step 5");
        Driver.AwaitButton("Start");
        Assert.True(Driver.Shows("Ready"));
        Driver.Tap("Start");
        Driver.Await("Starting");
        Arena.Tell("step 30");
        Driver.Await<GameActiveSceneController>();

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
        Driver.Await("All players of active session are cleared");
    }

    [Fact]
    public void What_the_arena_refuses_can_be_tried_again()
    {
        OpenCreation();
        TryInVain("GET_GAME_LOBBY_SETTINGS", "Create");
        Driver.Tap("Create");
        Driver.Await("Game lobby");
        Driver.AwaitButton("Create");
        TryInVain("CREATE_GAME", "Create");
        Driver.Tap("Create");
        Driver.Await<AdminUsersSceneController>();

        Arena.Tell("state Ready");
        Driver.Await<GameStaringSceneController>();
        Driver.AwaitButton("Start");
        TryInVain("START_GAME", "Start");
        Driver.Tap("Start");
        Driver.Await("Starting");

        void TryInVain(string request, string button)
        {
            Arena.Tell($"refuse {request}");
            Driver.Tap(button);
            Driver.CloseWarning("Can not create game. Unknown game type");
            Driver.AwaitButton(button);
            Assert.True(Driver.CanTap("back"));
        }
    }

    private void OpenCreation()
    {
        Driver.Tap("Create new game");
        Driver.Await("Game type");
        Driver.AwaitButton("Create");
    }
}
