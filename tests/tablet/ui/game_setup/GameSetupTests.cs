using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator's way from the menu to a running game, by taps, with the practice arena.</summary>
public sealed class GameSetupTests : PracticeTest
{
    public GameSetupTests() => OpenMenu();

    [Theory]
    [InlineData("Four Corners", "On Deck 2", 95)]
    [InlineData("Last Squad Standing", "On Deck 1", 0)]
    public void Operator_creates_and_starts_a_game(string type, string deck, int seconds)
    {
        OpenCreation();
        Choose("Bomb Squad", type);
        Choose("None", deck);
        Tap("Create");
        Await("Game lobby");
        AwaitButton("Create");
        if (seconds > 0)
        {
            Retype("minutes", "1");
            Retype("seconds", "35");
        }
        Tap("Create");
        Await<AdminUsersSceneController>();

        var game = Arena.Game();
        Assert.Equal(type, game["Name"]!.GetValue<string>());
        Assert.Equal(seconds, game["Settings"]!["Duration"]!.GetValue<int>());
        Arena.Tell("step 2");
        Await(() => GameController.Instance.CurrentGame is { State: GameStateDto.Initiated, Players.Count: > 0 });

        GameController.Instance.SetupGame();
        Await<GameStaringSceneController>();
        Await("Setup");
        Assert.False(CanTap("Start"));
        Arena.Tell("step 5");
        AwaitButton("Start");
        Assert.True(Shows("Ready"));
        Tap("Start");
        Await("Starting");
        Arena.Tell("step 30");
        Await<GameActiveSceneController>();

        // the arena soon drops a finished game, but its result stays on show
        Arena.Tell("state GameOver");
        Arena.Tell("step 5");
        Await(() => GameController.Instance.CurrentGame is null);
        Assert.IsType<GameActiveSceneController>(UIManager.CurrentSceneController);
        Assert.Equal(GameStateDto.GameOver, GameBrowserUIManager.Instance.Game!.State);
        AssertNoBreaches();
    }

    [Fact]
    public void The_session_is_cleared_when_the_operator_agrees()
    {
        Tap("Clear session");
        Tap("Confirm");
        Await("All players of active session are cleared");
    }

    [Fact]
    public void Without_a_link_the_session_is_not_cleared_and_the_operator_is_told()
    {
        Arena.Tell("down");
        Await(() => !ArenaLink.IsUp);
        Tap("Clear session");
        Tap("Confirm");
        CloseWarning("Unable to clear current session");
    }

    [Fact]
    public void The_edited_time_outlasts_a_loss_of_the_link()
    {
        OpenCreation();
        Tap("Create");
        Await("Game lobby");
        Retype("minutes", "42");
        Arena.Tell("down");
        Tap("Close");
        Arena.Tell("up");
        Await(() => ArenaLink.IsUp, speed: 10);
        Tap("Create");
        Await<AdminUsersSceneController>();
        Assert.Equal(42, Arena.Game()["Settings"]!["Duration"]!.GetValue<int>() / 60);
    }

    [Fact]
    public void What_the_arena_refuses_can_be_tried_again()
    {
        OpenCreation();
        TryInVain("GET_GAME_LOBBY_SETTINGS", "Create");
        Tap("Create");
        Await("Game lobby");
        AwaitButton("Create");
        TryInVain("CREATE_GAME", "Create");
        Tap("Create");
        Await<AdminUsersSceneController>();

        Arena.Tell("state Ready");
        Await<GameStaringSceneController>();
        AwaitButton("Start");
        TryInVain("START_GAME", "Start");
        Tap("Start");
        Await("Starting");

        void TryInVain(string request, string button)
        {
            Arena.Tell($"refuse {request}");
            Tap(button);
            CloseWarning("Can not create game. Unknown game type");
            AwaitButton(button);
            Assert.True(CanTap("back"));
        }
    }

    private void OpenCreation()
    {
        Tap("Create new game");
        Await("Game type");
        AwaitButton("Create");
    }
}
