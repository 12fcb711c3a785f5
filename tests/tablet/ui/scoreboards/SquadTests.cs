/*
 * Follows a squad from the choice of its players to the plates on its scoreboard, through news of
 * the game, lost answers and a broken link. OpenSettings scripts the arena, opens the menu with a
 * game from MakeGame and puts a squad into the shared model before the settings open; a further
 * Start leads to the board. Players are single letters whose character code is their Id, so a
 * string such as "AB" names a squad and its order at once. Squad reads the settings screen and
 * NamesOnPlates the board, so each works with its own screen.
 */
using System.Linq;
using Engine;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

public sealed class SquadTests : BoardTest
{
    /// <summary>
    /// Looked up at each use, as the controller changes with the screen. It needs the settings
    /// screen to be the current one.
    /// </summary>
    private static SquadSettingsModel Model => Current<SquadSettingsController>().Model;
    private static string Squad => string.Concat(Model.PlayersInSquad.Select(static row => row.Player.Nickname));

    private PlatePlayerView[] Plates => [.. Driver.Stage.FindAll<PlatePlayerView>()];
    private string NamesOnPlates => string.Concat(Plates.Select(static plate => plate.Nickname.Value));

    [Fact]
    public void Of_nine_marked_players_the_first_eight_by_nickname_are_the_squad()
    {
        OpenSettings(team: "IHGFEDCBA", squad: "");
        Assert.False(CanTap("Start") || CanTap("Delete"));

        Tap("Add more");
        foreach (var letter in "IABCDEFGH") Tap($"{letter}");
        Tap("Add");
        Assert.True(Shows("Players: 8/8") && !CanTap("Add more"));

        // The first Delete starts the marking, the second removes the marked C.
        Tap("Delete");
        Tap("C");
        Tap("Delete");
        Tap("Start");
        Assert.Equal("ABDEFGH", NamesOnPlates);

        Tap("back");
        Assert.Equal("ABDEFGH", Squad);
    }

    [Fact]
    public void News_of_the_game_changes_neither_marks_nor_colour()
    {
        OpenSettings(team: "ABCD", squad: "ABC", Color.White);
        Tap("Add more");
        Tap("D");
        // Escape drops the mark on D, so D is missing from the squad below.
        Press(Key.Escape);
        Tap("Delete");
        Tap("B");

        // The gun number proves that the news reached the screen while B was marked. The second
        // Delete must still find that mark, which leaves A and C.
        Notify(new GunAttachedToPlayerNotification { GameId = "game", PlayerId = 'A', Gun = new DeviceDto { Id = 47 } });
        Assert.True(Shows("47"));
        Tap("Delete");
        Assert.Equal(("AC", Color.White), (Squad, Scoreboard.Squad.Color));

        // C leaves the team and with it the squad.
        Notify(new PlayerTeamChangedNotification { GameId = "game", PlayerId = 'C', OldTeamId = "Red", NewTeamId = "Blue" });
        Assert.Equal("A", Squad);
    }

    [Fact]
    public void A_squad_for_which_no_colour_was_picked_has_that_of_its_team()
    {
        OpenSettings(team: "AB", squad: "AB");
        Tap("Start");
        // The board takes the team's red while the model keeps null, so the colour remains
        // unpicked.
        Assert.Equal(
            (TeamColors.TeamTypeToColor(ColorTypeDto.Red), null),
            (Current<SquadScoreboardSceneController>().View.ScoreText.Color, Scoreboard.Squad.Color));
    }

    [Fact]
    public void A_marked_player_counts_when_the_search_hides_him()
    {
        OpenSettings(team: "ABC", squad: "");
        Tap("Add more");
        Tap("A");
        // The small b finds B and hides A, whose mark must survive until Add.
        Retype("Search", "b");
        Await(() => !Shows("A"));
        Tap("B");
        Tap("Add");

        Assert.Equal("AB", Squad);
    }

    [Fact]
    public void Plates_follow_the_game_and_load_anew_with_the_link()
    {
        OpenSettings(team: "AB", squad: "AB");
        Tap("Start");
        static string Total() => Current<SquadScoreboardSceneController>().View.SquadScore.Value;
        // The pattern needs exactly two plates and reads the second, which is B's. Any other
        // number gives an empty string and fails the comparison.
        string Shown() => Plates is [_, var b] ? $"{b.Health.Value} {b.Lives.Value} {b.WeaponName.Value} {b.Rip.Active} {Total()}" : "";

        // The same report twice must not add up: the total stays at 500 for B and 10 for A.
        for (var report = 0; report < 2; report++)
        {
            // 101 lives are shown as ∞, while the 100 below are shown as a number. An empty weapon
            // name becomes N/A.
            Report(health: 0, lives: 101, deaths: 'B' + 1, weapon: new() { Name = "" });
            Assert.Equal("0 ∞ N/A True 510", Shown());
        }
        Report(health: 80, lives: 100, deaths: 'B' + 1, weapon: new() { Name = "Sparrow" });
        // A report without a weapon changes the health but leaves Sparrow in place.
        Report(health: 70, lives: 100, deaths: 'B' + 1, weapon: null);
        Assert.Equal("70 100 Sparrow False 510", Shown());

        LinkGoesDown();
        Assert.True(Shows(LinkNotice));
        LinkComesBack();
        // The total falls back to 10 + 10 from the game's sessions, which shows that the plates
        // were loaded anew and the reported 500 is gone.
        Await(() => Total() == "20");
        Report(health: 5, lives: 1, deaths: 0, weapon: new() { Name = "Knife" });
        Assert.Equal("5 1 Knife False 510", Shown());
        // The text SUBSCRIBE is also part of UNSUBSCRIBE, so the search finds whichever came last,
        // and that must be the subscription.
        Assert.Equal(
            SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS, Arena.Requests.FindLast(static request => $"{request.Type}".Contains("SUBSCRIBE"))!.Type);
    }

    [Fact]
    public void Lost_answers_are_asked_for_again_and_what_happens_before_the_subscription_stands_is_shown()
    {
        OpenSettings(team: "AB", squad: "AB");
        Arena.Accept(SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS);
        Arena.Hold(GET_PLAYER_ENTITY_DATA, SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS);
        Tap("Start");
        AnswerSecondAttempt(GET_PLAYER_ENTITY_DATA);
        Assert.Equal("AB", NamesOnPlates);

        // The score changes after the first data and before the subscription, so no notification
        // tells of it. The data has to be fetched again once the subscription stands: 20 from A's
        // newest session and 10 from B make 30.
        Arena.Game!.Teams[0].Players[0].PlayerSessions.Add(new PlayerSessionDto { Score = 20 });
        AnswerSecondAttempt(SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS);
        AnswerSecondAttempt(GET_PLAYER_ENTITY_DATA);
        Assert.Equal(("AB", "30"), (NamesOnPlates, Current<SquadScoreboardSceneController>().View.SquadScore.Value));
    }

    [Fact]
    public void The_squad_is_that_of_the_running_game_though_another_board_was_to_show_the_previous_one()
    {
        var previous = MakeGame("XY");
        (previous.Id, previous.Name, previous.State) = ("previous", "Night Raid", GameStateDto.GameOver);
        Arena.Answers[GET_PREVIOUS_GAME] = request => new GetPreviousGameResponse { Id = request.Id, Game = previous };
        // Set before the settings open, as a leftover from another board. The squad board must pay
        // no heed to it.
        Scoreboard.ShowPreviousGame = true;
        OpenSettings(team: "AB", squad: "AB");
        Assert.Equal("AB", Squad);

        Tap("Start");
        Assert.True(Shows("Team Battle"));
    }

    [Fact]
    public void A_player_whom_nobody_knows_leaves_no_gap()
    {
        Arena.AnswerPlates();
        Arena.Answer(GET_PLAYERS_IN_ARENA, "'Players':[]");
        // B is in the squad but neither in the game nor among the arena's players. The remaining
        // plates keep the squad's order, C before A.
        OpenMenu(MakeGame("AC"));
        (Scoreboard.Type, Scoreboard.Squad) = (ScoreboardType.SquadScore, new SquadScoreboardModel(['C', 'B', 'A']));
        ScoreboardBrowserUIManager.Instance.ActivateGameViewer();

        Await(() => NamesOnPlates == "CA");
    }

    /// <summary>
    /// Each letter becomes a player with one session of 10 points, which the expected totals build
    /// on.
    /// </summary>
    private static ActiveGameDto MakeGame(string team) => Game(GameStateDto.Playing,
        [.. team.Select(static letter => Player(letter, JoinedPlayerInGameStateDto.Playing, new PlayerSessionDto { Score = 10 }))], []);

    /// <summary>
    /// The answers are scripted before the first screen asks for them. The squad replaces the
    /// model's after the tap on Squad and before Start, which opens the settings with it. An empty
    /// string gives an empty squad.
    /// </summary>
    private void OpenSettings(string team, string squad, Color? color = null)
    {
        Arena.AnswerPlates();
        OpenMenu(MakeGame(team));
        Tap("Scoreboards");
        Tap("Squad");
        Scoreboard.Squad = new SquadScoreboardModel([.. squad]) { Color = color };
        Tap("Start");
    }

    /// <summary>
    /// Reports on B with a fixed score of 500, so B must be in the game under test.
    /// </summary>
    private void Report(int health, int lives, int deaths, PlayerWeaponEntityDto? weapon) => Notify(new PlayerEntityChangedNotification
    {
        GameId = "game",
        PlayerId = 'B',
        PlayerEntity = new PlayerGameEntityDto
        {
            MainInfo = new() { Id = 'B', Name = "B" },
            WeaponSettings = new(),
            State = PlayerGameStateDto.Playing,
            Health = health,
            Lives = lives,
            Deaths = deaths,
            Score = 500,
            CurrentWeapon = weapon,
        },
    });
}
