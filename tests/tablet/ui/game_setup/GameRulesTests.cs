using System;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors;
using static Vorbelkantis.Tests.App.GameRecords;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>What the operator sets on the screens before a game, and what the arena gets to know of it.</summary>
public sealed class GameRulesTests : IDisposable
{
    private readonly TabletDriver _tablet = new();
    private readonly SampleArena _arena;
    private CreateGameRequest? _created;

    public GameRulesTests()
    {
        _arena = SampleGames.StartForOperator(Driver);
        _arena.Answers[GET_PLAYERS_IN_POOL] = request => new GetPlayersInPoolResponse { Id = request.Id };
        _arena.Answers[CREATE_GAME] = request =>
        {
            _created = (CreateGameRequest)request;
            return new CreateGameResponse { Id = request.Id };
        };
    }

    private StageDriver Driver => _tablet.Driver;
    private static GameLobbyView Lobby => ((GameLobbyController)UIManager.CurrentSceneController!).View;

    public void Dispose() => _tablet.Dispose();

    [Theory]
    [InlineData("", 600, 2500)]
    [InlineData("minutes=75 seconds=75 score=0120", 75 * 60 + 59, 120)]
    [InlineData("minutes= score=", 600, 2500)]
    [InlineData("minutes=5 time", 0, 2500)]
    [InlineData("minutes=5 time time", 300, 2500)]
    public void Time_and_score_are_sent_as_they_stand_on_the_screen(string steps, int duration, int score)
    {
        OpenLobby();
        foreach (var step in steps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (step == "time") Driver.Tap(Lobby.GameTimeTgl.Button);
            else if (step.Split('=') is [var field, var text]) Driver.Retype(field == "score" ? "score to win" : field, text);
        }
        Driver.Tap("Create");
        Driver.Frames(3);
        Assert.Equal((duration, score), (_created!.Duration, _created.ScoreToWin));
    }

    [Fact]
    public void Edits_stay_with_a_type_of_game_and_only_the_deck_is_chosen_anew()
    {
        OpenLobby();
        Driver.Tap(Lobby.NightModTgl.Button);
        Lobby.LivesMenu.Value = 100;
        Driver.Tap("back");
        Driver.Frames(10);
        Driver.Tap("None");
        Driver.Frames(2);
        Driver.Tap("On Deck 3");
        Driver.Tap("Create");
        Driver.Frames(10);
        Driver.Tap("Create");
        Driver.Frames(3);
        Assert.Equal((true, 101, 3), (_created!.NightMode, _created.Lives, _created.ActiveDeckId));
    }

    [Fact]
    public void A_lost_link_costs_no_rules_and_doubles_no_lists()
    {
        OpenLobby();
        Driver.Tap(Lobby.NightModTgl.Button);
        CorranClientAdapter.Instance.Disconnect();
        Driver.Frames(5);
        Driver.Tap("Close");
        Driver.Frames(5);
        CorranClientAdapter.Instance.Connect(new IPEndPoint(IPAddress.Loopback, 27012));
        Driver.Frames(5);
        Assert.Equal((101, 200, 51), (Lobby.LivesMenu.Options.Count, Lobby.MaxHealthMenu.Options.Count, Lobby.StartingArmorMenu.Options.Count));
        Driver.Tap("Create");
        Driver.Frames(3);
        Assert.True(_created!.NightMode);
    }

    [Fact]
    public void A_value_that_no_list_has_is_sent_as_it_is_shown()
    {
        _arena.Answers[GET_GAME_LOBBY_SETTINGS] = request => new GetGameLobbySettingsResponse { Id = request.Id, MaxHealth = 250, StartingArmor = 9 };
        OpenLobby();
        Driver.Tap("Create");
        Driver.Frames(3);
        Assert.Equal((1, 200, 0), (_created!.Lives, _created.MaxHealth, _created.StartingArmor));
    }

    [Theory]
    [InlineData(null, null, "All", "Domination")]
    [InlineData("members", "Zone Control", "Members only", "Zone Control")]
    [InlineData("members", "Domination", "Members only", "Zone Control")]
    [InlineData("gone", "Zone Control", "All", "Domination")]
    public void The_last_choice_is_remembered_as_far_as_it_still_exists(string? category, string? type, string shownCategory, string shownType)
    {
        _arena.Answers[GET_GAME_CONFIGURATIONS] = request => new GetGameConfigurationsResponse
        {
            Id = request.Id,
            GameTypes = [new() { Id = "Zone Control", Name = "Zone Control" }, new() { Id = "Domination", Name = "Domination" }],
            GameCategories = [new() { Id = "members", Name = "Members only", GameIDs = ["gone", "Zone Control"] }],
        };
        (AppCache.Instance.Admin!.SelectedGameCategoryId, AppCache.Instance.Admin.SelectedGameTypeId) = (category, type);
        OpenCreation();
        var view = ((GameCreationSceneController)UIManager.CurrentSceneController!).View;
        Assert.Equal((shownCategory, shownType), (view.DrpGameCategories.Caption, view.DrpGameTypes.Caption));
        Assert.Equal(shownType, ((GameCreationSceneController)UIManager.CurrentSceneController).Model!.CurrentGameType!.Name);
    }

    [Theory]
    [InlineData(GET_GAME_LOBBY_SETTINGS)]
    [InlineData(CREATE_GAME)]
    [InlineData(START_GAME)]
    public void Buttons_come_back_when_the_arena_does_not_answer(CorranCustomerRequestType request)
    {
        _arena.Answers.Remove(request);
        if (request == GET_GAME_LOBBY_SETTINGS) OpenCreation();
        else if (request == CREATE_GAME) OpenLobby();
        else OpenStarting();
        var action = request == START_GAME ? "Start" : "Create";
        Driver.Tap(action);
        Driver.Frames(4);
        Assert.True(Driver.Shows("The arena server does not answer. Please try again"));
        Driver.Tap("OK");
        Assert.True(Driver.CanTap(action));
        Assert.True(Driver.CanTap("back"));
    }

    [Fact]
    public void Guns_that_can_not_play_the_game_are_named()
    {
        _arena.Answers[START_GAME] = request => new ChangeGameStateResponse(CorranCustomerResponseType.START_GAME)
        {
            Id = request.Id,
            Error = new UnsupportedFirmwareChangeGameErrorDto { UnsupportedGunIds = [3, 12] },
        };
        OpenStarting();
        Driver.Tap("Start");
        Driver.Frames(4);
        Assert.True(Driver.Shows("Unsupported firmware version for Battle Royale game mode has been detected on the guns: 3,12"));
    }

    [Theory]
    [InlineData("the button")]
    [InlineData("the back key")]
    public void The_way_back_from_a_game_that_is_set_up_leads_to_its_teams(string way)
    {
        var isReinitiated = false;
        _arena.Answers[REINITIATE_GAME] = request =>
        {
            isReinitiated = true;
            return new OperationResponse(CorranCustomerResponseType.REINITIATE_GAME) { Id = request.Id };
        };
        OpenStarting();
        if (way == "the button") Driver.Tap("back");
        else Driver.Press(Key.Escape);
        Driver.Frames(5);
        Assert.True(isReinitiated);
        Assert.IsType<AdminUsersSceneController>(UIManager.CurrentSceneController);
    }

    [Theory]
    [InlineData(GameStateDto.Ready)]
    [InlineData(GameStateDto.Initiated)]
    public void A_game_that_is_gone_leads_back_to_the_menu(GameStateDto state)
    {
        OpenGame(state);
        _arena.Answers[GET_ACTIVE_GAME] = request => new GetActiveGameResponse { Id = request.Id };
        CorranClientAdapter.Instance.Disconnect();
        Driver.Frames(5);
        Driver.Tap("Close");
        CorranClientAdapter.Instance.Connect(new IPEndPoint(IPAddress.Loopback, 27012));
        Driver.Frames(20);
        if (state == GameStateDto.Initiated)
        {
            Assert.True(Driver.Shows("Can`t get current game from corran"));
            Driver.Tap("OK");
            Driver.Frames(5);
        }
        Assert.IsType<AdminSceneController>(UIManager.CurrentSceneController);
    }

    [Fact]
    public void The_gun_of_a_player_flashes_wherever_he_is()
    {
        var flashed = new List<int>();
        _arena.Answers[MAKE_GUN_FLASH] = request =>
        {
            flashed.Add(((MakeSelectedGunFlashRequest)request).GunId);
            return new OperationResponse(CorranCustomerResponseType.MAKE_GUN_FLASH) { Id = request.Id };
        };
        _arena.Answers[GET_PLAYERS_IN_POOL] = request => new GetPlayersInPoolResponse { Id = request.Id, Players = new() { [1] = [Waiting(1, gun: 5)] } };
        OpenGame(GameStateDto.Initiated, Player(2, gun: 9));
        foreach (var row in Driver.Stage.FindAll<AdminPlayerListItem>()) Driver.Tap(row.playerListItem.flashGunButton);
        Driver.Frames();
        Assert.Equal([5, 9], flashed);
    }

    [Fact]
    public void The_teams_are_filled_as_the_arena_last_told_whenever_that_was()
    {
        OpenGame(GameStateDto.Initiated);
        for (var frames = 0; frames < 25; frames++)
        {
            CorranCustomerUIManager.LoadScene(typeof(AdminUsersSceneController));
            Driver.Frames(frames);
            var game = Game("game", GameStateDto.Initiated, Team("A", Player(frames)));
            _arena.Answers[GET_ACTIVE_GAME] = request => new GetActiveGameResponse { Id = request.Id, Game = game };
            Stage.Post(() => _arena.Notify(new GameStateChangedNotification(game)));
            Driver.Frames(30);
            Assert.Equal($"Player {frames}", ((AdminUsersSceneController)UIManager.CurrentSceneController!).Model!.CurrentUsersProxy!.Values.Single().Nickname);
        }
    }

    [Fact]
    public void Keys_alone_lead_from_the_menu_to_a_new_game()
    {
        CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        Driver.Frames(10);
        PressByKeys("Create new game");
        PressByKeys("Create");
        PressByKeys("Create");
        Assert.NotNull(_created);
    }

    private void PressByKeys(string button)
    {
        for (var i = 0; i < 20 && EventSystem.Current?.Selected?.Name != button; i++) Driver.Press(Key.Tab);
        Driver.Press(Key.Enter);
        Driver.Frames(10);
    }

    private void OpenStarting() => OpenGame(GameStateDto.Ready);

    private void OpenGame(GameStateDto state, params List<JoinedPlayerDto> players)
    {
        var game = SampleLiveGame.Make(state, teams: 1);
        game.Teams[0].Players = players;
        _arena.Answers[GET_ACTIVE_GAME] = request => new GetActiveGameResponse { Id = request.Id, Game = game };
        CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        Driver.Frames(10);
        Driver.Tap("Manage active games");
        Driver.Frames(20);
    }

    private void OpenCreation()
    {
        CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        Driver.Frames(10);
        Driver.Tap("Create new game");
        Driver.Frames(10);
    }

    private void OpenLobby()
    {
        OpenCreation();
        Driver.Tap("Create");
        Driver.Frames(10);
    }
}
