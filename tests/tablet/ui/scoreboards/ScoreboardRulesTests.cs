/*
 * Checks which teams, players and screens the scoreboard shows as the operator taps and as the
 * running game changes. A test builds a game with MakeGame or SampleLiveGame.Make, opens the menu
 * with it, then taps through the set-up or sets the shared model and opens the board directly.
 * Results are read from the driver's texts, the current scene controller or the model behind
 * Browser and Scoreboard. Both properties read one singleton, so what a step writes there is what
 * the screens and later assertions see.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using SkiaSharp;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

public sealed class ScoreboardRulesTests : ScriptedTest
{
    private static ScoreboardBrowserUIManager Browser => ScoreboardBrowserUIManager.Instance;
    private static ScoreboardModel Scoreboard => Browser.Scoreboard;

    /// <summary>
    /// Colours chosen before win if the game has them, and free places are filled in the game's
    /// order: with Red and Blue chosen and Green, Red, Yellow playing, Red stays and Green replaces
    /// Blue. The earlier choice also sets the number: Blue alone gives one team, no choice gives
    /// two.
    /// </summary>
    [Theory]
    [InlineData("", "Green Red Yellow Blue", "Green Red")]
    [InlineData("Red Blue", "Green Red Yellow", "Green Red")]
    [InlineData("Red Blue", "Red Green Yellow", "Red Green")]
    [InlineData("Red Blue", "Green Yellow Purple", "Green Yellow")]
    [InlineData("Blue", "Green Yellow", "Green")]
    public void Two_teams_fit_on_the_players_scoreboard_rather_those_chosen_before(string chosenBefore, string teams, string shown)
    {
        StartGame(Colors(teams));
        Scoreboard.Type = ScoreboardType.PlayersScore;
        Scoreboard.PreferredPlayersScoreboardTeamsColors.UnionWith(Paints(chosenBefore));
        // The reset turns the preferred colours into selected ones, so they must be in the model
        // before it.
        Browser.ResetSelectedTeams(selectAllTeamsByDefault: false);
        AssertSelected(shown);
    }

    /// <summary>
    /// No team is tapped here, so the single Red of the first case does not hold the next game to
    /// one team: both Red and Blue are selected.
    /// </summary>
    [Theory]
    [InlineData("Red", "Red Blue")]
    [InlineData("Red Blue", "Red Green")]
    public void The_players_of_the_next_game_are_shown_though_its_teams_are_others(string first, string next)
    {
        StartGame(Colors(first));
        Browser.ActivateScoreboardBuilder();
        Tap("Squad");
        Tap("Players");
        AssertSelected(first);

        // The nested assignment makes the new game the arena's current one and the content of the
        // notification, so both are the same object.
        Notify(new GameCreatedNotification { Game = Arena.Game = MakeGame("next", Colors(next)) });
        AssertSelected(next);
    }

    [Fact]
    public void The_teams_to_choose_from_are_those_of_the_game_that_the_scoreboard_shows()
    {
        var previous = MakeGame("previous", Colors("Green Yellow Purple"));
        Arena.Answers[CorranCustomerRequestType.GET_PREVIOUS_GAME] =
            request => new GetPreviousGameResponse { Id = request.Id, Game = previous };
        StartGame(Colors("Red Blue"));
        Browser.ActivateScoreboardBuilder();
        Tap("Players");
        // From here the Players board refers to the previous game, whose first two teams, Green
        // and Yellow, are selected out of three.
        Tap(Current<ScoreboardManageSceneController>().View.TglShowPreviousGame);
        Assert.True(Shows("Yellow") && !Shows("Red"));
        AssertSelected("Green Yellow");

        // The Squad board turns back to the running game although the toggle was set, and it
        // selects one team instead of two.
        Tap("Squad");
        Assert.True(Shows("Blue") && !Shows("Yellow"));
        AssertSelected("Red");
    }

    [Fact]
    public void A_third_team_takes_the_place_of_another_and_the_last_one_stays()
    {
        StartGame(Colors("Red Blue Green"));
        Browser.ActivateScoreboardBuilder();
        Tap("Players");
        AssertSelected("Red Blue");
        // Green as third team pushes out Red, the first of the selected. Tapping Blue deselects
        // it, and tapping Green changes nothing because no other team is left.
        foreach (var (team, selected) in new[] { ("Green", "Blue Green"), ("Blue", "Green"), ("Green", "Green") })
        {
            Tap(team);
            AssertSelected(selected);
        }
        Tap("Start");
        Assert.True(Shows("Green Team"));
        // A selected team's name is expected twice on this board, as the next test shows, so a
        // single Red Team means that Red has no player list.
        Assert.Equal(1, Driver.Texts().Count(static text => text == "Red Team"));
    }

    [Fact]
    public void The_players_of_a_team_stand_below_its_score()
    {
        StartGame(Colors("Red Blue"));
        Browser.ActivateScoreboardBuilder();
        // Red is deselected, the board opened, and Red selected again after Blue. The expected
        // order is still Red before Blue, in both rows of names, so it follows the game and not
        // the order of the taps.
        foreach (var name in new[] { "Players", "Red", "Start", "back", "Red", "Start" }) Tap(name);
        string[] teams = ["Red Team", "Blue Team"];
        Assert.Equal([.. teams, .. teams], Driver.Texts().Where(teams.Contains));
    }

    [Theory]
    [InlineData(ScoreboardType.PlayersScore, GameStateDto.Playing)]
    [InlineData(ScoreboardType.Medals, GameStateDto.GameOver)]
    public void A_board_that_opens_flashes_neither_white_plates_nor_another_time(ScoreboardType type, GameStateDto state)
    {
        OpenMenu(SampleLiveGame.Make(state, teams: 3));
        Scoreboard.Type = type;
        ScoreboardBrowserUIManager.Instance.ActivateGameViewer();
        // The frames are examined one after another straight after the activation, with no Settle
        // before them, because a flash would be over by the time the screen has settled.
        for (var frame = 0; frame < 6; frame++)
        {
            Driver.Frames();
            using var picture = Driver.TakePicture(0.1f);
            // At most one pixel in fifty may be pure white, for example 200 in a picture of 100 by
            // 100.
            Assert.InRange(picture.Pixels.Count(static pixel => pixel == SKColors.White), 0, picture.Width * picture.Height / 50);
            Assert.False(Shows("00:00"));
        }
    }

    [Fact]
    public void All_teams_have_names_and_scores_of_one_size()
    {
        OpenMenu(SampleLiveGame.Make(GameStateDto.Playing, teams: 3, hasLongNames: true));
        ShowPlayers();
        var teams = Current<PlayersScoreboardSceneController>().View.Teams;
        // Each team gives a pair of sizes, and one distinct pair must remain. Names may differ in
        // size from scores, but not from other names.
        Assert.Single(teams.Select(static team => (team.TeamText.FittedSize, team.ScoreText.FittedSize)).Distinct());
    }

    /// <summary>
    /// Fritz leads by score. Adam has the most kills but comes last, as 9 kills to 2 deaths make
    /// 4.5, while 5 kills without a death count as 5. Among the rest Emil's streak goes before
    /// Dora's accuracy, and Carl and Bert, equal in every value given, stand in reverse order of
    /// the list.
    /// </summary>
    [Fact]
    public void Equal_scores_are_ranked_by_kills_to_deaths_and_what_follows()
    {
        StartGame(Colors("Red"),
            Player("Adam", new() { Score = 5, Kills = 9, Deaths = 2, Accuracy = 9 }),
            Player("Bert", new() { Score = 5, Kills = 5, Accuracy = 7 }),
            Player("Carl", new() { Score = 5, Kills = 5, Accuracy = 7 }),
            Player("Dora", new() { Score = 5, Kills = 5, Accuracy = 8 }),
            Player("Emil", new() { Score = 5, Kills = 5, MaxConsecutiveKills = 1 }),
            Player("Fritz", new() { Score = 6 }));
        ShowPlayers();
        // Names are picked out by their shape: four or five characters, a capital first and a
        // small letter last. A player added here needs such a name to be counted.
        Assert.Equal(["Fritz", "Emil", "Dora", "Carl", "Bert", "Adam"],
            Driver.Texts().Where(static text => text.Length is 4 or 5 && char.IsUpper(text[0]) && char.IsLower(text[^1])));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_long_list_ends_with_the_screen_or_moves_to_its_end_and_back(bool isScrolled)
    {
        OpenMenu(SampleLiveGame.Make(GameStateDto.Playing, teams: 1, playersInTeam: 20));
        // Set before ShowPlayers, so that the board opens with it.
        Scoreboard.ShowAutoScroll = isScrolled;
        ShowPlayers();
        var list = Driver.Stage.FindAll<RecyclingList>().First(static list => list.Count > 0);
        Assert.Equal(isScrolled ? 10 : 8, list.Count);
        // Seconds tells whether the condition came true in time. Without scrolling the six seconds
        // must run out with the list never at its end.
        Assert.Equal(isScrolled, Driver.Seconds(6, until: () => list.NormalizedPosition.Y == 1));
        if (isScrolled) Assert.True(Driver.Seconds(3, until: () => list.NormalizedPosition.Y == 0));
    }

    [Fact]
    public void Pictures_that_can_not_be_loaded_do_not_keep_the_scoreboard_from_being_complete()
    {
        var loaded = 0;
        OpenMenu(GameStateDto.Playing);
        // The handler is added before the board opens, otherwise the event could pass unnoticed.
        Browser.ScoreboardLoaded.Add(() => loaded++);
        ShowPlayers();
        Await(() => loaded == 1);
    }

    [Fact]
    public void The_clock_of_a_paused_game_stands_and_blinks()
    {
        OpenMenu(GameStateDto.Paused);
        ShowPlayers();
        var clock = Driver.Stage.FindAll<TimerComponent>().Single();
        // Waiting for the clock to vanish gives a known point in the blinking. A quarter of a
        // second more puts the samples between two changes, and steps of half a second then meet
        // hidden and seen in turn, with the time unchanged at 04:59.
        Assert.True(Driver.Seconds(1, until: () => clock.Blinker.Alpha == 0));
        Driver.Seconds(0.25);
        foreach (var isSeen in new[] { false, true, false, true })
        {
            Assert.Equal((isSeen, "04:59"), (clock.Blinker.Alpha == 1, clock.GameTime.Value));
            Driver.Seconds(0.5);
        }
    }

    [Fact]
    public void Whoever_leaves_the_scoreboards_is_not_called_back_by_the_game()
    {
        OpenMenu(GameStateDto.Playing);
        Browser.ActivateScoreboardBuilder();
        Settle();
        Driver.Tap("back");
        // The news comes after the operator has left. A subscription that outlived the scoreboard
        // screens would show here by replacing the admin screen.
        Arena.Notify(new GameStateChangedNotification(SampleLiveGame.Make(GameStateDto.Pausing)));
        Settle();
        Assert.IsType<AdminSceneController>(UIManager.CurrentSceneController);
    }

    [Theory]
    [InlineData("Squad")]
    [InlineData("Squad", "Start")]
    [InlineData("Squad", "Start", "Add more", "Nightjar")]
    public void The_set_up_stays_open_as_long_as_the_game_is_the_same(params string[] taps)
    {
        OpenMenu(GameStateDto.Playing);
        Tap("Scoreboards");
        foreach (var tap in taps) Tap(tap);
        // Screen and texts are taken before the news, and Same compares references, so a screen of
        // the same type opened anew would fail the test.
        var (screen, texts) = (UIManager.CurrentSceneController, Driver.Texts());
        foreach (var state in new[] { GameStateDto.Paused, GameStateDto.Playing, GameStateDto.GameOver }) GameBecomes(state);
        Notify(new GameOverResultsNotification { GameId = "game", ResultType = GameOverResultTypeDto.Draw });
        Assert.Same(screen, UIManager.CurrentSceneController);
        Assert.Equal(texts, Driver.Texts());

        // The new game is in the state in which the first one began. Its Id marks it as another
        // game, and that closes the set-up.
        Arena.Game = SampleLiveGame.Make(GameStateDto.Playing);
        Arena.Game.Id = "next";
        Notify(new GameCreatedNotification { Game = Arena.Game });
        Assert.NotSame(screen, UIManager.CurrentSceneController);
    }

    [Fact]
    public void The_set_up_stays_open_also_when_the_operator_has_turned_to_the_previous_game()
    {
        var last = SampleLiveGame.Make(GameStateDto.GameOver);
        last.Id = "last";
        Arena.Answers[CorranCustomerRequestType.GET_PREVIOUS_GAME] = request =>
            new GetPreviousGameResponse { Id = request.Id, Game = last };
        OpenMenu(GameStateDto.Playing);
        Tap("Scoreboards");
        var screen = Current<ScoreboardManageSceneController>();
        Tap(screen.View.TglShowPreviousGame.Button);
        // Makes sure that the toggle took effect. The change that follows then concerns a game
        // other than the one shown, and it must not pass for a new game.
        Assert.Equal("last", Browser.Game!.GameId);
        GameBecomes(GameStateDto.Paused);
        Assert.Same(screen, UIManager.CurrentSceneController);
    }

    [Fact]
    public void All_games_of_a_player_in_the_last_session_count()
    {
        OpenMenu(GameStateDto.Playing);
        var (left, twice, once) =
            (Player("Left"), Player("Twice", new() { Score = 3, Kills = 2, Deaths = 1, MaxConsecutiveKills = 2, Accuracy = 50 }),
                Player("Once", new() { Score = 7, Kills = 1 }));
        // The same profile a second time stands for a further game of that player. Of its two
        // sessions the last one counts, so the 99 must not appear in any total.
        var again = new JoinedPlayerDto
        {
            Profile = twice.Profile,
            PlayerSessions = [new() { Score = 99 }, new() { Score = 5, Kills = 2, Deaths = 1, MaxConsecutiveKills = 1 }]
        };
        Arena.Answers[CorranCustomerRequestType.GET_PREVIOUS_SESSION] = request =>
            new GetPreviousSessionResponse { Id = request.Id, Players = [left, once, twice, again] };
        Browser.ActivateScoreboardBuilder();
        Settle();
        // Twice has 3 + 5 = 8 points, 2 + 2 kills and 1 + 1 deaths, hence a ratio of 2, and the
        // longer streak of 2. Once has no deaths, so the ratio equals the one kill. Left has no
        // session and gets no row.
        Assert.Equal(["1 Twice 8 4 2 2 2 50", "2 Once 7 1 0 1 0 0"], Scoreboard.SessionPlayers.Select(static row =>
            $"{row.Place} {row.Nickname} {row.Score} {row.Kills} {row.Deaths} {row.KillsDeaths} {row.LongestStreak} {row.Accuracy}"));
    }

    /// <summary>
    /// Removing empty entries makes an empty string an empty array; without it Enum.Parse would get
    /// an empty name and throw. Names must match the enum's spelling and case.
    /// </summary>
    private static ColorTypeDto[] Colors(string names) =>
        [.. names.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Enum.Parse<ColorTypeDto>)];

    private static IEnumerable<Color> Paints(string names) => Colors(names).Select(static color => TeamColors.TeamTypeToColor(color));

    /// <summary>
    /// The Id is the character code of the first letter, so players of one test need different
    /// initials, and an empty nickname throws.
    /// </summary>
    private static JoinedPlayerDto Player(string nickname, PlayerSessionDto? session = null) => new()
    {
        Profile = new VelkanArenaProfileDto { Id = nickname[0], Nickname = nickname },
        State = JoinedPlayerInGameStateDto.Playing,
        PlayerSessions = session is null ? [] : [session],
    };

    /// <summary>
    /// Takes the teams from a sample of six, in the order asked for; a colour missing there makes
    /// First throw. The new list is built in full before the assignment replaces the old one.
    /// </summary>
    private static ActiveGameDto MakeGame(string id, ColorTypeDto[] teams)
    {
        var game = SampleLiveGame.Make(GameStateDto.Playing, teams: 6);
        (game.Id, game.Teams) = (id, [.. teams.Select(color => game.Teams.First(team => team.Color == color))]);
        return game;
    }

    /// <summary>
    /// Players given here replace those of the first team. With none given the sample's own players
    /// stay.
    /// </summary>
    private void StartGame(ColorTypeDto[] teams, params List<JoinedPlayerDto> players)
    {
        var game = MakeGame("game", teams);
        if (players.Count > 0) game.Teams[0].Players = players;
        OpenMenu(game);
    }

    /// <summary>
    /// Opens the board without the set-up screen. The type must be set first, since the viewer
    /// chooses its screen by it.
    /// </summary>
    private void ShowPlayers()
    {
        Scoreboard.Type = ScoreboardType.PlayersScore;
        Browser.ActivateGameViewer();
        Settle();
        Assert.IsType<PlayersScoreboardSceneController>(UIManager.CurrentSceneController);
    }

    /// <summary>
    /// The expectation is a set, so the order of the names in the argument has no meaning.
    /// </summary>
    private static void AssertSelected(string teams) => Assert.Equal(Paints(teams).ToHashSet(), Scoreboard.SelectedTeamsColors);
}
