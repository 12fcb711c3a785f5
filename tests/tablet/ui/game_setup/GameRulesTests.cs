/*
 * Follows the operator from the choice of a game type through the rules and teams to the start,
 * and checks both the screens and the requests that reach the arena. The Open helpers build on
 * each other: menu, then creation, then lobby, or straight to an existing game. The arena is
 * scripted: it may accept, hold, ignore or fail a request, and games appear only when a test sets
 * Arena.Game and notifies. Scripted answers must be in place before the screen that asks for them
 * opens.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors;
using static Vorbelkantis.Tests.App.GameRecords;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>What the operator sets on the screens before a game, and what the arena gets to know of it.</summary>
public sealed class GameRulesTests : ScriptedTest
{
    /// <summary>
    /// Creating is agreed to by default, but no game follows by itself; a test that needs one calls
    /// GameIsCreated.
    /// </summary>
    public GameRulesTests() => Arena.Accept(CREATE_GAME);

    /// <summary>
    /// Reads the latest request at each use, so it is meaningful only after the tap that sends it.
    /// </summary>
    private CreateGameRequest Created => Arena.Last<CreateGameRequest>();

    /// <summary>
    /// Looks up the open lobby each time, because leaving and entering it again may bring another
    /// view.
    /// </summary>
    private static GameLobbyView Lobby => Current<GameLobbyController>().View;

    /// <summary>
    /// Seconds are capped at 59 but minutes are not, so 75 and 75 give 4559. Emptied fields fall
    /// back to the offered 600 and 2500. Switching the time off sends 0, and switching it on again
    /// brings back the typed 5 minutes, even after leaving the lobby.
    /// </summary>
    [Theory]
    [InlineData("", 600, 2500)]
    [InlineData("minutes=75 seconds=75 score=0120", 75 * 60 + 59, 120)]
    [InlineData("minutes= score=", 600, 2500)]
    [InlineData("minutes=5 time", 0, 2500)]
    [InlineData("minutes=5 time time", 300, 2500)]
    [InlineData("minutes=5 time back Create time", 300, 2500)]
    [InlineData("minutes=75 erase score=1000 erase", 600, 2500)]
    public void Time_and_score_are_sent_as_they_stand_on_the_screen(string steps, int duration, int score)
    {
        OpenLobby();
        foreach (var step in steps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // A step is the word "time", the word "erase" for four backspaces, a button's caption,
            // or field=text. The words are tested first because they would otherwise be taken for
            // captions.
            if (step == "time") Tap(Lobby.GameTimeTgl.Button);
            else if (step == "erase") foreach (var _ in "1000") Press(Key.Backspace);
            else if (!step.Contains('=')) Tap(step);
            else if (step.Split('=') is [var field, var text]) Retype(field == "score" ? "score to win" : field, text);
        }
        Tap("Create");
        Assert.Equal((duration, score), (Created.Duration, Created.ScoreToWin));
    }

    [Fact]
    public void A_type_that_lasts_longer_than_can_be_typed_keeps_its_time()
    {
        // 7230 seconds are two hours and 30 seconds. Neither switching the time off and on nor
        // emptying the minutes may replace them by something shorter.
        Arena.Answers[GET_GAME_CONFIGURATIONS] = request => new GetGameConfigurationsResponse
        {
            Id = request.Id,
            GameTypes = [new() { Id = "Marathon", Name = "Marathon", Duration = 7230 }],
            GameCategories = [],
        };
        OpenLobby();
        Tap(Lobby.GameTimeTgl.Button);
        Tap(Lobby.GameTimeTgl.Button);
        Retype("minutes", "");
        Tap("Create");
        Assert.Equal(7230, Created.Duration);
    }

    [Fact]
    public void The_teams_of_a_game_about_to_start_have_plates_of_one_height()
    {
        OpenMenu(SampleLiveGame.Make(GameStateDto.Setup));
        Tap("Manage active games");
        var plates = Current<GameStaringSceneController>().View.TeamsPlace.Children.Single().Children;
        // One distinct height among the plates means that all are equal.
        Assert.Single(plates.Select(static plate => plate.Rect.Size.Y).Distinct());
    }

    [Fact]
    public void Rules_that_are_left_alone_go_back_as_the_arena_has_offered_them()
    {
        OpenLobby();
        Tap("Create");
        // Asks the scripted arena once more for its offer, so the test needs no list of values of
        // its own.
        var offered = Arena.Answers[GET_GAME_LOBBY_SETTINGS](new GetGameLobbySettingsRequest { GameTypeId = "" });
        // Compares every property the settings answer declares itself, leaving out inherited ones
        // such as the id, with the one of the same name in the request. A rule added to both is
        // thereby covered at once. An offered null is expected to be sent as an empty text.
        foreach (var rule in offered.GetType().GetProperties().Where(rule => rule.DeclaringType == offered.GetType()))
            if (typeof(CreateGameRequest).GetProperty(rule.Name) is { } sent)
                Assert.Equal(rule.GetValue(offered) ?? "", sent.GetValue(Created));
    }

    [Theory]
    [InlineData("NightMode")]
    [InlineData("KidsMode")]
    [InlineData("FriendlyFire")]
    [InlineData("AutoRespawn")]
    [InlineData("RankedWeapon")]
    [InlineData("UnlimitedAmmo")]
    public void A_switch_changes_its_own_rule_and_no_other(string rule)
    {
        OpenLobby();
        // Each rule with its tab, its switch, its offered value and a function that reads what was
        // sent. It has to be a function, since the request does not exist until Create is tapped.
        var switches = new (string Rule, string Tab, ToogleButton Switch, bool IsOffered, Func<bool> IsSent)[]
        {
            ("NightMode", "Game", Lobby.NightModTgl, false, () => Created.NightMode),
            ("KidsMode", "Game", Lobby.KidModTgl, false, () => Created.KidsMode),
            ("FriendlyFire", "Game", Lobby.FriendlyFireTgl, true, () => Created.FriendlyFire),
            ("AutoRespawn", "Players", Lobby.AutoRespawnTgl, true, () => Created.AutoRespawn),
            ("RankedWeapon", "Guns", Lobby.RankedArmorTgl, false, () => Created.RankedWeapon),
            ("UnlimitedAmmo", "Guns", Lobby.UnlimitedAmmoTgl, false, () => Created.UnlimitedAmmo),
        };
        var tapped = switches.Single(one => one.Rule == rule);
        // The switch can be tapped only while its tab is open.
        Tap(tapped.Tab);
        Tap(tapped.Switch.Button);
        Tap("Create");
        // Exactly one rule may differ from the offer. A switch wired to the wrong rule would put
        // another name into this list.
        Assert.Equal([rule], switches.Where(static one => one.IsSent() != one.IsOffered).Select(static one => one.Rule));
    }

    [Theory]
    [InlineData(null, 3)]
    [InlineData("On Deck 1", 1)]
    public void All_that_was_chosen_for_a_game_is_still_there_after_a_step_back(string? otherDeck, int deck)
    {
        OpenCreation();
        // The first argument is the caption now shown, by which the menu is found; the second is
        // the entry to choose.
        Choose("Capture the Flag", "Domination");
        Choose("None", "On Deck 3");
        LinkGoesDown();
        Tap("Close");
        LinkComesBack();
        // which begins with the first of its types
        Choose("All", "Team games");
        Tap("Create");
        Tap(Lobby.NightModTgl.Button);
        // The value is an index and the list begins at one life, so index 100 is sent as 101
        // lives.
        Lobby.LivesMenu.Value = 100;
        Retype("minutes", "7");
        Tap("back");
        // Changing only the deck must not reset the rules that were set before the step back.
        if (otherDeck is not null) Choose("On Deck 3", otherDeck);
        // The first tap opens the rules again, the second sends the order.
        Tap("Create");
        Tap("Create");
        Assert.Equal(("Capture the Flag", deck), (Created.GameTypeId, Created.ActiveDeckId));
        Assert.Equal((true, 101, 7 * 60), (Created.NightMode, Created.Lives, Created.Duration));
    }

    [Fact]
    public void The_first_type_of_another_category_stays_chosen_after_an_outage()
    {
        OpenCreation();
        Choose("Capture the Flag", "Domination");
        // The new category brings its own first type, Capture the Flag, without a tap on it. The
        // outage must keep that one and not return to the Domination chosen earlier.
        Choose("All", "Team games");
        LinkGoesDown();
        Tap("Close");
        LinkComesBack();
        Assert.Equal("Capture the Flag", Current<GameCreationSceneController>().View.DrpGameTypes.Caption);
    }

    [Fact]
    public void A_lost_link_costs_no_rules_and_doubles_no_lists()
    {
        OpenLobby();
        Tap(Lobby.NightModTgl.Button);
        LinkGoesDown();
        Tap("Close");
        LinkComesBack();
        // Coming back loads the screen's data again. Lists filled on top of the old ones would
        // count 202, 400 and 102.
        Assert.Equal(
            (101, 200, 51), (Lobby.LivesMenu.Options.Count, Lobby.MaxHealthMenu.Options.Count, Lobby.StartingArmorMenu.Options.Count));
        Tap("Create");
        Assert.True(Created.NightMode);
    }

    [Fact]
    public void A_value_that_no_list_has_is_sent_as_it_is_shown()
    {
        // Neither 250 nor 9 is among the entries, and the lives are not given at all. What goes
        // out is what the menus show instead: 200, 0 and 1.
        Arena.Answers[GET_GAME_LOBBY_SETTINGS] = request =>
            new GetGameLobbySettingsResponse { Id = request.Id, MaxHealth = 250, StartingArmor = 9 };
        OpenLobby();
        Tap("Create");
        Assert.Equal((1, 200, 0), (Created.Lives, Created.MaxHealth, Created.StartingArmor));
    }

    /// <summary>
    /// "Members only" lists a type that does not exist, so its first real one is Zone Control,
    /// which also replaces a remembered Domination. When the category itself is gone, the
    /// remembered type is dropped with it, although "All" would have it.
    /// </summary>
    [Theory]
    [InlineData(null, null, "All", "Domination")]
    [InlineData("members", "Zone Control", "Members only", "Zone Control")]
    [InlineData("members", "Domination", "Members only", "Zone Control")]
    [InlineData("gone", "Zone Control", "All", "Domination")]
    public void The_last_choice_is_remembered_as_far_as_it_still_exists(
        string? category, string? type, string shownCategory, string shownType)
    {
        Arena.Answers[GET_GAME_CONFIGURATIONS] = request => new GetGameConfigurationsResponse
        {
            Id = request.Id,
            GameTypes = [new() { Id = "Zone Control", Name = "Zone Control" }, new() { Id = "Domination", Name = "Domination" }],
            GameCategories = [new() { Id = "members", Name = "Members only", GameIDs = ["gone", "Zone Control"] }],
        };
        OpenMenu();
        (AppCache.Instance.Admin!.SelectedGameCategoryId, AppCache.Instance.Admin.SelectedGameTypeId) = (category, type);
        Tap("Create new game");
        var view = Current<GameCreationSceneController>().View;
        Assert.Equal((shownCategory, shownType), (view.DrpGameCategories.Caption, view.DrpGameTypes.Caption));
        Assert.Equal(shownType, Current<GameCreationSceneController>().Model!.CurrentGameType!.Name);
    }

    [Theory]
    [InlineData(GET_GAME_LOBBY_SETTINGS)]
    [InlineData(CREATE_GAME)]
    [InlineData(START_GAME)]
    public void Buttons_come_back_when_the_arena_does_not_answer(CorranCustomerRequestType request)
    {
        // The request must be ignored before its screen opens. "Create" stands on two screens: on
        // the first it asks for the settings, on the second it orders the game.
        Arena.Ignore(request);
        if (request == GET_GAME_LOBBY_SETTINGS) OpenCreation();
        else if (request == CREATE_GAME) OpenLobby();
        else OpenStarting();
        var action = request == START_GAME ? "Start" : "Create";
        Tap(action);
        Assert.True(Shows("The arena server does not answer. Please try again"));
        Tap("OK");
        Assert.True(CanTap(action));
        Assert.True(CanTap("back"));
    }

    /// <summary>
    /// Here the arena does answer, but the new state never follows. The tablet waits 30 seconds for
    /// it before it warns and releases the button.
    /// </summary>
    [Theory]
    [InlineData(CREATE_GAME, "Create", "The game has not been created. Please try again")]
    [InlineData(SETUP_GAME, "Ready", "The game has not been set up. Please try again")]
    [InlineData(START_GAME, "Start", "The game has not started. Please try again")]
    public void Buttons_come_back_when_the_arena_agrees_and_does_nothing(CorranCustomerRequestType request, string action, string text)
    {
        Arena.Accept(request);
        // Each order needs its own state: a game can be set up when initiated and started when
        // ready.
        if (request == CREATE_GAME) OpenLobby();
        else OpenGame(request == SETUP_GAME ? GameStateDto.Initiated : GameStateDto.Ready);
        Tap(action);
        Assert.True(!CanTap(action) && CanTap("back"));
        Driver.Seconds(30);
        CloseWarning(text);
        Assert.True(CanTap(action) && CanTap("back"));
    }

    [Fact]
    public void Who_comes_back_while_the_arena_is_at_work_waits_on_and_gives_no_second_order()
    {
        Arena.Accept(SETUP_GAME);
        OpenGame(GameStateDto.Initiated);
        Tap("Ready");
        Driver.Seconds(10);
        // Leaves the teams by way of the menu and the options and returns to them, which must
        // neither release the button nor restart the wait.
        foreach (var tap in new[] { "back", "Options", "back", "Manage active games" }) Tap(tap);
        Assert.False(CanTap("Ready"));
        // Together with the 10 seconds before, this makes the 30, counted from the order and not
        // from the return.
        Driver.Seconds(20);
        CloseWarning("The game has not been set up. Please try again");
        Assert.True(CanTap("Ready"));
    }

    [Fact]
    public void A_game_that_comes_in_the_place_of_one_at_work_can_be_set_up_at_once()
    {
        Arena.Accept(SETUP_GAME);
        OpenGame(GameStateDto.Initiated);
        Tap("Ready");
        LinkGoesDown();
        Tap("Close");
        // The game is exchanged while the link is down, so the tablet learns of it only on its
        // return. The wait belonged to the former game and must not lock the new one.
        Arena.Game!.Id = "next";
        LinkComesBack();
        Tap("OK");
        Assert.True(CanTap("Ready"));
    }

    [Fact]
    public void Settings_of_a_type_that_is_no_longer_chosen_are_dropped()
    {
        OpenCreation();
        // The settings are held so that the type can be changed while the first request is still
        // waiting.
        Arena.Hold(GET_GAME_LOBBY_SETTINGS);
        Tap("Create");
        Choose("Capture the Flag", "Domination");
        Reply(GET_GAME_LOBBY_SETTINGS);
        // The late settings belong to the type left behind, so the creation screen stays open.
        // Only the second request, made for Domination, opens the lobby.
        Assert.True(CanTap("back"));
        Tap("Create");
        Reply(GET_GAME_LOBBY_SETTINGS);
        Assert.Equal("Domination", Current<GameLobbyController>().Model.GameTypeId);
    }

    [Fact]
    public void Rules_stand_still_while_a_game_is_made_of_them()
    {
        OpenLobby();
        Arena.Hold(CREATE_GAME);
        Tap("Create");
        // A change made now would show on the screen but be missing from the request already sent.
        Assert.False(Lobby.NightModTgl.Button.IsInteractable);
        // After the failure the switches work again, and the next order carries the change.
        Fail(CREATE_GAME);
        Tap("OK");
        Tap(Lobby.NightModTgl.Button);
        Tap("Create");
        Assert.True(Created.NightMode);
    }

    [Fact]
    public void A_new_game_takes_the_teams_of_the_last_one_only_when_the_operator_agrees()
    {
        OpenLobby();
        Tap("Create");
        GameIsCreated("his");
        Tap("back");
        // The first order has already been counted, so a cancelled question leaves the count at 1
        // and a confirmed one raises it to 2.
        foreach (var (answer, expected) in new[] { ("Cancel", 1), ("Confirm", 2) })
        {
            Tap("Create");
            Assert.True(Shows("Active game will be terminated. Are you sure to proceed?"));
            Tap(answer);
            Assert.Equal(expected, Arena.Count(CREATE_GAME));
        }
    }

    [Theory]
    [InlineData(null)]
    [InlineData(GameStateDto.Initiated)]
    [InlineData(GameStateDto.Finishing)]
    public void The_operator_is_told_when_the_new_game_of_another_tablet_takes_his_screen(GameStateDto? state)
    {
        // Without a state he is still at the rules; otherwise he is at a game that is open for
        // teams or already finishing.
        if (state is { } last) OpenGame(last, Player(1));
        else OpenLobby();
        GameIsCreated("theirs");
        CloseWarning(GameBrowserUIManager.NewGameOfOthers);
        Assert.IsType<AdminUsersSceneController>(UIManager.CurrentSceneController);
        // One message is enough; a second one would still show its button here.
        Assert.False(Shows("OK"));
    }

    [Fact]
    public void Changes_that_are_lost_with_the_last_game_tell_of_the_new_one_too()
    {
        OpenGame(GameStateDto.Initiated, Player(1));
        var roster = Current<AdminUsersSceneController>().Model!;
        // Taking the player out of his team without applying leaves a change that exists only on
        // this tablet.
        roster.ChangePlayerTeam(roster.CurrentUsersProxy.Find(1)!, teamId: null);
        GameIsCreated("theirs");
        // The warning about the lost changes stands for both events, so no separate notice of the
        // new game may follow it.
        CloseWarning(PendingChanges.ChangesLost);
        Assert.False(Shows("OK"));
    }

    [Fact]
    public void Changes_on_their_way_are_not_called_lost_when_the_game_is_set_up_meanwhile()
    {
        OpenGame(GameStateDto.Initiated, Player(1));
        var roster = Current<AdminUsersSceneController>().Model!;
        roster.ChangePlayerTeam(roster.CurrentUsersProxy.Find(1)!, teamId: null);
        // The changes have been sent but not confirmed when the game moves on. They are on their
        // way and must not be reported as lost.
        Arena.Hold(MANAGE_PLAYERS);
        Tap("Apply");
        GameBecomes(GameStateDto.Setup);
        Assert.IsType<GameStaringSceneController>(UIManager.CurrentSceneController);
        Assert.False(Shows(PendingChanges.ChangesLost));
    }

    [Fact]
    public void His_own_new_game_needs_no_notice()
    {
        OpenLobby();
        Tap("Create");
        // The same notification as for another tablet's game, but it follows his own order, so he
        // reaches the teams without a warning.
        GameIsCreated("his");
        Assert.IsType<AdminUsersSceneController>(UIManager.CurrentSceneController);
        Assert.False(Shows("OK"));
    }

    [Theory]
    [InlineData("his", false)]
    [InlineData("theirs", true)]
    public void Of_two_games_that_are_created_at_the_same_time_he_is_told_when_his_gives_way(string last, bool isTold)
    {
        OpenLobby();
        Arena.Hold(CREATE_GAME);
        Tap("Create");
        // The game that arrives last is the one that counts. If it is his, the other needs no
        // mention; if it is theirs, his has given way and he is told.
        if (last == "his") GameIsCreated("theirs");
        // Built by hand, because GameIsCreated would also notify, and the reply to the order has
        // to come first here.
        var his = SampleLiveGame.Make(GameStateDto.Initiated);
        his.Id = "his";
        Arena.Reply(CREATE_GAME, new CreateGameResponse { Id = "", Game = his });
        GameIsCreated("his");
        if (last == "theirs") GameIsCreated("theirs");
        Assert.Equal(isTold, Shows(GameBrowserUIManager.NewGameOfOthers));
    }

    /// <summary>
    /// His own game leads back to the rules even when the order itself failed, as long as the game
    /// arrived. A game of others leads back to the menu, whether it replaced his or his order was
    /// refused in its favour.
    /// </summary>
    [Theory]
    [InlineData("his", "answer", typeof(GameLobbyController))]
    [InlineData("his", "no answer", typeof(GameLobbyController))]
    [InlineData("theirs", "answer", typeof(AdminSceneController))]
    [InlineData("theirs", "refusal", typeof(AdminSceneController))]
    public void The_way_back_from_the_teams_leads_to_the_rules_that_the_game_was_made_of(string game, string answer, Type screen)
    {
        OpenLobby();
        Arena.Hold(CREATE_GAME);
        Tap("Create");
        GameIsCreated(answer == "refusal" ? game : "his");
        if (answer == "answer") Arena.Reply(CREATE_GAME, new CreateGameResponse { Id = "", Game = Arena.Game });
        else if (answer == "refusal") Reply(CREATE_GAME, "'Error':{'Type':2}");
        else Fail(CREATE_GAME);
        // Only when his own game came first and theirs is to be the last does a second one arrive,
        // and its notice is closed.
        if (Arena.Game!.Id != game)
        {
            GameIsCreated(game);
            Tap("OK");
        }
        Tap("back");
        Assert.IsType(screen, UIManager.CurrentSceneController);
    }

    /// <summary>
    /// Puts the new game in place before notifying, so that a request made in response already
    /// finds it.
    /// </summary>
    private void GameIsCreated(string id)
    {
        Arena.Game = SampleLiveGame.Make(GameStateDto.Initiated);
        Arena.Game.Id = id;
        Notify(new GameCreatedNotification { Game = Arena.Game });
    }

    [Fact]
    public void A_nickname_that_runs_to_the_left_does_not_turn_the_list_of_its_team_round()
    {
        static JoinedPlayerDto Named(int id, string nickname) =>
            new() { Profile = new VelkanArenaProfileDto { Id = id, Nickname = nickname }, PlayerSessions = [new()] };
        OpenGame(GameStateDto.Ready, Named(1, "ليلى"), Named(2, "Kim"));
        // The right-to-left name is enclosed in Unicode isolate characters, which keep its
        // direction from reordering the comma and the name after it. "Kim" needs none.
        Assert.True(Shows("\u2068ليلى\u2069, Kim"));
    }

    [Fact]
    public void All_players_of_a_large_team_are_named_before_the_start()
    {
        OpenMenu(SampleLiveGame.Make(GameStateDto.Ready, teams: 1, playersInTeam: 60));
        Tap("Manage active games");

        // All names of the team stand in one text, which is found by one of them and must fit
        // whole even with 60 players.
        Assert.False(Driver.Stage.FindAll<Text>().Single(static text => text.Value.Contains("Pixelfox")).IsCut);
    }

    [Fact]
    public void Guns_that_can_not_play_the_game_are_named()
    {
        // The refusal comes as an error inside the answer, and the ids of the guns must reach the
        // operator's message.
        Arena.Answers[START_GAME] = request => new ChangeGameStateResponse(CorranCustomerResponseType.START_GAME)
        {
            Id = request.Id,
            Error = new UnsupportedFirmwareChangeGameErrorDto { UnsupportedGunIds = [3, 12] },
        };
        OpenStarting();
        Tap("Start");
        Assert.True(Shows("Unsupported firmware version for Battle Royale game mode has been detected on the guns: 3,12"));
    }

    [Theory]
    [InlineData("the button")]
    [InlineData("the back key")]
    public void The_way_back_from_a_game_that_is_set_up_leads_to_its_teams(string way)
    {
        Arena.Accept(REINITIATE_GAME);
        OpenStarting();
        if (way == "the button") Tap("back");
        else Press(Key.Escape);
        // Both ways must ask the arena exactly once to take the game back to its teams.
        Assert.Equal(1, Arena.Count(REINITIATE_GAME));
        Assert.IsType<AdminUsersSceneController>(UIManager.CurrentSceneController);
    }

    [Theory]
    [InlineData(GameStateDto.Ready)]
    [InlineData(GameStateDto.Initiated)]
    public void A_game_that_is_gone_leads_back_to_the_menu(GameStateDto state)
    {
        OpenGame(state);
        // The game vanishes while the link is down, so the tablet finds out when it loads again.
        Arena.Game = null;
        LinkGoesDown();
        Tap("Close");
        LinkComesBack();
        // Only the screen of the teams reports the missing game and needs an OK; the start screen
        // goes to the menu without one.
        if (state == GameStateDto.Initiated)
        {
            Assert.True(Shows("Can`t get current game from corran"));
            Tap("OK");
        }
        Assert.IsType<AdminSceneController>(UIManager.CurrentSceneController);
    }

    [Fact]
    public void The_gun_of_a_player_flashes_wherever_he_is()
    {
        Arena.Accept(MAKE_GUN_FLASH);
        // One player waits in the pool with gun 5 and the other is in a team with gun 9, so both
        // kinds of rows are tried.
        Arena.Answers[GET_PLAYERS_IN_POOL] = request =>
            new GetPlayersInPoolResponse { Id = request.Id, Players = new() { [1] = [Waiting(1, gun: 5)] } };
        OpenGame(GameStateDto.Initiated, Player(2, gun: 9));
        foreach (var row in Driver.Stage.FindAll<AdminPlayerListItem>()) Tap(row.playerListItem.flashGunButton);
        Assert.Equal([5, 9], Arena.Requests.OfType<MakeSelectedGunFlashRequest>().Select(static request => request.GunId));
    }

    [Fact]
    public void The_teams_are_filled_as_the_arena_last_told_whenever_that_was()
    {
        OpenGame(GameStateDto.Initiated);
        // Each round opens the teams anew and waits one frame longer before the arena speaks, so
        // the news arrives at many different moments of the loading. The number of frames is also
        // the player's id, which makes a roster left over from an earlier round visible by its
        // name.
        for (var frames = 0; frames < 25; frames++)
        {
            CorranCustomerUIManager.LoadScene(typeof(AdminUsersSceneController));
            Driver.Frames(frames);
            var game = Game("game", GameStateDto.Initiated, Team("A", Player(frames)));
            Arena.Game = game;
            // The news is posted to the stage rather than raised directly in the test, and Settle
            // then lets it be handled.
            Stage.Post(() => Arena.Notify(new GameStateChangedNotification(game)));
            Settle();
            Assert.Equal($"Player {frames}", Current<AdminUsersSceneController>().Model!.CurrentUsersProxy!.Values.Single().Nickname);
        }
    }

    [Fact]
    public void Keys_alone_lead_from_the_menu_to_a_new_game()
    {
        OpenMenu();
        PressByKeys("Create new game");
        // The first Create goes on to the rules and the second orders the game.
        PressByKeys("Create");
        PressByKeys("Create");
        Assert.Equal(1, Arena.Count(CREATE_GAME));
    }

    private void PressByKeys(string button)
    {
        // Moves on until the wanted button is selected, at most 20 times, so a button that keys
        // cannot reach makes the test fail instead of hanging. Enter then goes to whatever is
        // selected.
        for (var i = 0; i < 20 && EventSystem.Current?.Selected?.Name != button; i++) Press(Key.Tab);
        Press(Key.Enter);
    }

    private void OpenStarting() => OpenGame(GameStateDto.Ready);

    private void OpenGame(GameStateDto state, params List<JoinedPlayerDto> players)
    {
        var game = SampleLiveGame.Make(state, teams: 1);
        // The sample's own players are replaced, so without arguments the only team is empty.
        game.Teams[0].Players = players;
        OpenMenu(game);
        Tap("Manage active games");
    }

    private void OpenCreation()
    {
        OpenMenu();
        Tap("Create new game");
    }

    private void OpenLobby()
    {
        // The lobby opens through the creation screen, so the settings are requested on the way
        // and a scripted answer to them must already be set.
        OpenCreation();
        Tap("Create");
    }
}
