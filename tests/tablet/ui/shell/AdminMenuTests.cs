using System;
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

public sealed class AdminMenuTests : IDisposable
{
    private readonly TabletDriver _tablet = new();

    private StageDriver Driver => _tablet.Driver;

    public void Dispose() => _tablet.Dispose();

    [Theory]
    [InlineData(GameStateDto.Reinitiating, typeof(AdminUsersSceneController))]
    [InlineData(GameStateDto.Starting, typeof(GameStaringSceneController))]
    [InlineData(GameStateDto.ManualEnd, typeof(GameActiveSceneController))]
    public void The_state_of_the_game_decides_which_screen_manages_it(GameStateDto state, Type screen)
    {
        OpenMenu(state);
        Driver.Tap("Manage active games");
        Driver.Frames(5);
        Assert.IsType(screen, UIManager.CurrentSceneController);
        Assert.True(GameBrowserUIManager.Instance.IsActivated);

        CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        Driver.Frames(8);
        Assert.False(GameBrowserUIManager.Instance.IsActivated);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Whoever_leaves_a_game_is_not_called_back_by_its_news(int framesBetween)
    {
        var arena = OpenMenu(GameStateDto.Playing);
        Driver.Tap("Manage active games");
        Driver.Frames(8);
        Driver.Tap("back");
        Driver.Frames(framesBetween);
        for (var i = 0; i < 2; i++)
        {
            arena.Notify(new GameStateChangedNotification(SampleLiveGame.Make(GameStateDto.Playing)));
            Driver.Frames(8);
        }
        Assert.IsType<AdminSceneController>(UIManager.CurrentSceneController);
    }

    [Fact]
    public void A_game_that_goes_on_at_the_same_moment_is_not_missed()
    {
        var arena = OpenMenu(GameStateDto.Initiated);
        GameBrowserUIManager.Instance.Activate();
        foreach (var state in new[] { GameStateDto.Setup, GameStateDto.Playing })
            arena.Notify(new GameStateChangedNotification(SampleLiveGame.Make(state)));
        Driver.Frames(8);
        Assert.IsType<GameActiveSceneController>(UIManager.CurrentSceneController);
    }

    [Fact]
    public void The_menu_works_again_when_no_screen_comes()
    {
        OpenMenu(GameStateDto.Resuming);
        Driver.Tap("Manage active games");
        Driver.Frames(5);
        Assert.False(Driver.CanTap("Create new game"));
        Driver.Seconds(11);
        Driver.Tap("OK");
        Driver.Frames(5);
        Assert.True(Driver.CanTap("Create new game"));
        Assert.True(Driver.CanTap("Manage active games"));
    }

    [Fact]
    public void A_running_game_only_ends_when_the_operator_agrees()
    {
        var ended = 0;
        OpenMenu(GameStateDto.Playing).Answers[CorranCustomerRequestType.END_GAME] = request =>
        {
            ended++;
            return new OperationResponse(CorranCustomerResponseType.END_GAME) { Id = request.Id };
        };
        foreach (var (answer, expected) in new[] { ("Cancel", 0), ("Confirm", 1) })
        {
            Driver.Tap("Create new game");
            Driver.Frames(3);
            Assert.True(Driver.Shows("Active game will be terminated. Are you sure to proceed?"));
            Driver.Tap(answer);
            Driver.Frames(5);
            Assert.Equal(expected, ended);
            Assert.Equal(answer == "Cancel", Driver.CanTap("Manage active games"));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Steps_back_never_lead_a_player_to_the_menu(bool hadAnOperator)
    {
        OpenMenu(null);
        if (!hadAnOperator) AppCache.Instance.Admin = null;
        CorranCustomerUIManager.LoadScene(typeof(LoginSceneController));
        Layouts.AddScene("Waivers", static () => new SceneObject("screen").With(new WaiversSceneController()));
        CorranCustomerUIManager.LoadScene(typeof(WaiversSceneController));
        Driver.Frames(8);
        Driver.Press(Key.Escape);
        Driver.Frames(8);
        Assert.IsType<LoginSceneController>(UIManager.CurrentSceneController);
    }

    private SampleArena OpenMenu(GameStateDto? game)
    {
        var arena = SampleGames.StartForOperator(Driver, game);
        CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        Driver.Frames(10);
        return arena;
    }
}
