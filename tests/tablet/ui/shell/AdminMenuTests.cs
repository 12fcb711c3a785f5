/*
 * Plays the operator's menu on a simulated tablet. A test opens the menu with a game in a given
 * state, taps by visible text, and lets Arena play the server, which takes requests and sends news
 * of the game. What is checked is the scene now on show, which tiles can be tapped, and how many
 * END_GAME requests reached Arena. Tests that may end a game tell Arena to accept that request
 * before the menu opens.
 */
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

public sealed class AdminMenuTests : ScriptedTest
{
    /// <summary>
    /// Must match the text on the tablet letter by letter. The check that the question has gone
    /// means something only because the same test has first seen it with this text.
    /// </summary>
    private const string EndQuestion = "Active game will be terminated. Are you sure to proceed?";

    /// <summary>
    /// Reinitiating leads to the users, Starting to the starting screen and ManualEnd to the active
    /// game. The browser manager has to be active on those screens and inactive once the admin
    /// scene is open again.
    /// </summary>
    [Theory]
    [InlineData(GameStateDto.Reinitiating, typeof(AdminUsersSceneController))]
    [InlineData(GameStateDto.Starting, typeof(GameStaringSceneController))]
    [InlineData(GameStateDto.ManualEnd, typeof(GameActiveSceneController))]
    public void The_state_of_the_game_decides_which_screen_manages_it(GameStateDto state, Type screen)
    {
        OpenMenu(state);
        Tap("Manage active games");
        Assert.IsType(screen, UIManager.CurrentSceneController);
        Assert.True(GameBrowserUIManager.Instance.IsActivated);

        Open<AdminSceneController>();
        Assert.False(GameBrowserUIManager.Instance.IsActivated);
    }

    /// <summary>
    /// The news arrives 0, 1 or 2 frames after the tap on back, so it meets the change of screens
    /// at different moments. In none of them may it pull the operator back into the game.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Whoever_leaves_a_game_is_not_called_back_by_its_news(int framesBetween)
    {
        OpenMenu(GameStateDto.Playing);
        Tap("Manage active games");
        Driver.Tap("back");
        Driver.Frames(framesBetween);
        for (var i = 0; i < 2; i++) GameBecomes(GameStateDto.Playing);
        Assert.IsType<AdminSceneController>(UIManager.CurrentSceneController);
    }

    [Fact]
    public void A_game_that_goes_on_at_the_same_moment_is_not_missed()
    {
        OpenMenu(GameStateDto.Initiated);
        GameBrowserUIManager.Instance.Activate();
        // Both notifications go out before the test settles, so Playing arrives while the reaction
        // to Setup may still be under way. The later state has to win: the active game is on show
        // at the end.
        foreach (var state in new[] { GameStateDto.Setup, GameStateDto.Playing })
            Arena.Notify(new GameStateChangedNotification(SampleLiveGame.Make(state)));
        Settle();
        Assert.IsType<GameActiveSceneController>(UIManager.CurrentSceneController);
    }

    [Fact]
    public void The_menu_works_again_when_no_screen_comes()
    {
        // For a resuming game no screen arrives here, so the tap leaves the menu waiting with its
        // tiles locked.
        OpenMenu(GameStateDto.Resuming);
        Tap("Manage active games");
        Assert.False(CanTap("Create new game"));
        // Eleven seconds outlast the wait. The message that follows has to be closed with OK
        // before the tiles are tried again.
        Driver.Seconds(11);
        Tap("OK");
        Assert.True(CanTap("Create new game"));
        Assert.True(CanTap("Manage active games"));
    }

    [Fact]
    public void A_tile_that_is_switched_off_is_not_even_seen_while_the_menu_opens()
    {
        OpenMenu();
        CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        // Looks after each of ten single frames, because a tile that flashes up for one frame and
        // is then hidden would go unnoticed in a check after settling.
        for (var frame = 0; frame < 10; frame++)
        {
            Driver.Frames();
            Assert.False(Shows("Manual scoring"));
        }
    }

    [Fact]
    public void A_running_game_only_ends_when_the_operator_agrees()
    {
        Arena.Accept(CorranCustomerRequestType.END_GAME);
        OpenMenu(GameStateDto.Playing);
        // Cancel comes first because it leaves the game running, so the same menu can ask again.
        // The count of END_GAME is 0 after Cancel and 1 after Confirm.
        foreach (var (answer, expected) in new[] { ("Cancel", 0), ("Confirm", 1) })
        {
            Tap("Create new game");
            Assert.True(Shows(EndQuestion));
            Tap(answer);
            Assert.Equal(expected, Arena.Count(CorranCustomerRequestType.END_GAME));
            // After Cancel the menu is free again; after Confirm its tile for active games is
            // locked.
            Assert.Equal(answer == "Cancel", CanTap("Manage active games"));
        }
    }

    [Fact]
    public void The_answer_about_one_game_does_not_end_the_next_one_of_another_tablet()
    {
        Arena.Accept(CorranCustomerRequestType.END_GAME);
        OpenMenu(GameStateDto.Playing);
        Tap("Create new game");
        // The question was asked about the old id. Once the game is called "next", Confirm must
        // send no END_GAME, and the question has to be on show for the new game.
        Arena.Game!.Id = "next";
        Notify(new GameCreatedNotification { Game = Arena.Game });
        Tap("Confirm");
        Assert.Equal(0, Arena.Count(CorranCustomerRequestType.END_GAME));
        Assert.True(Shows(EndQuestion));

        // nothing is left to ask about
        GameBecomes(GameStateDto.GameOver);
        Assert.False(Shows(EndQuestion));
        Assert.True(CanTap("Create new game"));
    }

    [Fact]
    public void The_operator_is_told_when_another_tablet_creates_the_game_after_the_one_he_has_ended()
    {
        Arena.Accept(CorranCustomerRequestType.END_GAME);
        OpenMenu(GameStateDto.Playing);
        Tap("Create new game");
        Tap("Confirm");
        (Arena.Game!.Id, Arena.Game.State) = ("next", GameStateDto.Initiated);
        // The same creation is announced twice but may warn only once: after one warning is
        // closed, no OK button may be left.
        Notify(new GameCreatedNotification { Game = Arena.Game });
        Notify(new GameCreatedNotification { Game = Arena.Game });
        CloseWarning(GameBrowserUIManager.NewGameOfOthers);
        Assert.IsType<AdminUsersSceneController>(UIManager.CurrentSceneController);
        Assert.False(Shows("OK"));
    }

    [Theory]
    [InlineData("menu", 0)]
    [InlineData("question", 0)]
    [InlineData("order", 1)]
    public void A_new_game_leaves_the_last_one_to_its_referee_whenever_it_ends(string end, int orders)
    {
        Arena.Accept(CorranCustomerRequestType.END_GAME);
        OpenMenu(GameStateDto.Playing);
        // The value of end names the step before whose tap the game ends by itself: on the menu,
        // with the question open, or after Confirm. Only in the last case has END_GAME already
        // gone out, hence 1 order there and 0 in the others. The empty tap of "order" just gives
        // that moment a turn in the loop.
        foreach (var (step, tap) in new[] { ("menu", "Create new game"), ("question", "Confirm"), ("order", "") })
        {
            if (step == end) GameBecomes(GameStateDto.ManualEnd);
            if (tap.Length > 0) Tap(tap);
        }
        Await("Select winner");
        Assert.Equal(orders, Arena.Count(CorranCustomerRequestType.END_GAME));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Steps_back_never_lead_a_player_to_the_menu(bool hadAnOperator)
    {
        OpenMenu();
        // Clearing Admin gives the case in which no operator is known. With or without one, Escape
        // on the waivers has to end at the login and not at the menu that was open before it.
        if (!hadAnOperator) AppCache.Instance.Admin = null;
        CorranCustomerUIManager.LoadScene(typeof(LoginSceneController));
        Open<WaiversSceneController>(SampleWaivers.Opening(new()));
        Press(Key.Escape);
        Assert.IsType<LoginSceneController>(UIManager.CurrentSceneController);
    }
}
