/*
 * Checks what the scoring screen sends to a scripted arena and how it shows the answers. The
 * constructor makes the arena accept score, pause, resume and end orders, but accepting does not
 * change the game, so the tests announce new states and scores themselves through GameBecomes and
 * ScoreBecomes. Show has to come first, since it adds the shared buttons and opens the screen from
 * which Panel and Field are read. Tests then count requests or inspect the last one, to catch a
 * tap that sends too much, too little or for the wrong team.
 */
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator scores a game with its buttons.</summary>
public sealed class ButtonPanelTests : ScriptedTest
{
    /// <summary>
    /// The three cover the rules for label and shape: without a title the score is the label
    /// ("10"), the oval is round, and a shape cast from 9 is not. The horn sets no score, so its
    /// press carries 0.
    /// </summary>
    private readonly ManualScoringButtonDto[] _buttons =
    [
        new() { Score = 10, Color = ColorTypeDto.Green, ShapeDto = ButtonShapeDto.Oval },
        new() { Score = -5, Title = "Foul", Sound = "whistle", Color = ColorTypeDto.Purple, ShapeDto = (ButtonShapeDto)9 },
        new() { Type = ButtonTypeDto.Sound, Title = "Horn", Sound = "horn", ShapeDto = ButtonShapeDto.Rectangle },
    ];

    public ButtonPanelTests() => Arena.Accept(SET_TEAMS_SCORE, PAUSE_GAME, UNPAUSE_GAME, END_GAME);

    private GameActivePanelButtonsView Panel => Driver.Stage.Find<GameActivePanelButtonsView>()!;
    /// <summary>
    /// Looked up anew at each use, so after another team is chosen it gives the field of that team.
    /// </summary>
    private InputField Field => Panel.SelectedTeam.scoreInput!.Field;

    [Fact]
    public void Buttons_score_for_the_chosen_team_also_after_a_pause()
    {
        Show(SampleLiveGame.Make(GameStateDto.Playing, teams: 3));
        var buttons = Driver.Stage.FindAll<ScoreButton>();
        Assert.Equal([("10", true), ("Foul", false), ("Horn", false)],
            buttons.Select(static one => (one.Button.Label!.Value, one.IsRound)));
        Assert.Equal(TeamColors.TeamTypeToColor(ColorTypeDto.Purple), buttons[1].Button.Image!.Color);
        // No team has been tapped yet, so the press counts for Red.
        Assert.Equal((ColorTypeDto.Red, 10, "", ButtonTypeDto.Score), PressButton("10"));

        Tap("Green Team");
        // The chosen team moves to the front and the other two keep their order.
        Assert.Equal(["Green Team", "Red Team", "Blue Team"], Driver.Texts().Where(static text => text.EndsWith(" Team")));
        Assert.Equal((ColorTypeDto.Green, -5, "whistle", ButtonTypeDto.Score), PressButton("Foul"));
        Assert.Equal("9900", Field.Value);
        ScoreBecomes("Green", 985);
        Assert.Equal(("985", "985"), (Field.Value, Panel.SelectedTeam.scoreText.Value));

        Tap(Panel.PauseButton);
        GameBecomes(GameStateDto.Paused);
        Tap("Resume");
        GameBecomes(GameStateDto.Playing);
        // Green was chosen before the pause. The press must still carry it, or resuming would have
        // reset the choice to Red.
        Assert.Equal((ColorTypeDto.Green, 0, "horn", ButtonTypeDto.Sound), PressButton("Horn"));
        Assert.Equal((3, 1, 1), (Arena.Count(ZORVEX_BUTTON_CLICKED), Arena.Count(PAUSE_GAME), Arena.Count(UNPAUSE_GAME)));
    }

    [Fact]
    public void Every_tap_scores_also_at_the_edge_of_the_button_and_while_a_colleague_pauses_the_game()
    {
        Show(SampleLiveGame.Make(GameStateDto.Playing));
        var area = Driver.FindTappable("10")!.GetInParents<ScoreButton>()!.Rect.WorldRect;
        GameStateDto[] states = [GameStateDto.Pausing, GameStateDto.Paused, GameStateDto.Resuming, GameStateDto.Playing];
        foreach (var state in states)
            for (var tap = 0; tap < 3; tap++)
            {
                // One unit inside the left edge, at half height, still has to hit the button.
                Driver.PressAt(new Vector2(area.X + 1, area.Center.Y));
                // The state changes while the second tap is held down, so a screen that rebuilt
                // its buttons at that moment would lose the tap. Four states with three taps each
                // must give 12 presses.
                if (tap == 1) Arena.GameBecomes(state);
                Driver.Seconds(0.1);
                Driver.Release(new Vector2(area.X + 1, area.Center.Y));
                Driver.Seconds(0.15);
            }

        Assert.Equal(3 * states.Length, Arena.Count(ZORVEX_BUTTON_CLICKED));
    }

    /// <summary>
    /// Null means that the field is only tapped. That and a lone "-" send nothing, and the field
    /// falls back to the score of now, 1900. A number is sent as typed, even if it equals the score
    /// that arrived in the meantime.
    /// </summary>
    [Theory]
    [InlineData(null, null, "1900")]
    [InlineData("-", null, "1900")]
    [InlineData("-5", -5, "-5")]
    [InlineData("1900", 1900, "1900")]
    public void Only_a_typed_number_is_sent_and_only_for_the_team_it_was_typed_for(string? typed, int? sent, string left)
    {
        Show(SampleLiveGame.Make(GameStateDto.Playing));
        Tap(Field);
        if (typed is not null) Driver.Type(typed);
        ScoreBecomes("Red", 1900);
        // A score that arrives during editing must not replace the text in the field.
        Assert.Equal(typed ?? "18500", Field.Value);
        if (sent is null) Press(Key.Enter);
        else Tap("Blue Team");

        Assert.Equal(sent, Arena.Requests.OfType<SetTeamsScoreGameRequest>().SingleOrDefault()?.TeamIdToScore["Red"]);
        Assert.Equal(sent is null ? left : "14200", Field.Value);
    }

    /// <summary>
    /// Three ways to send nothing: Escape gives the entry up, a digit typed and deleted again
    /// leaves 18500 as it was, and 99999999999 does not fit into an int. Each time the field ends
    /// on 1900, the score that came during editing.
    /// </summary>
    [Theory]
    [InlineData("1", Key.Escape)]
    [InlineData("1\b", Key.Enter)]
    [InlineData("99999999999", Key.Enter)]
    public void A_score_that_is_not_changed_and_finished_is_not_sent(string keys, Key end)
    {
        Show(SampleLiveGame.Make(GameStateDto.Playing));
        Tap(Field);
        if (keys.EndsWith('\b')) Press(Key.End);
        Driver.Type(keys.TrimEnd('\b'));
        if (keys.EndsWith('\b')) Press(Key.Backspace);
        ScoreBecomes("Red", 1900);
        Press(end);

        Assert.Equal((0, "1900"), (Arena.Count(SET_TEAMS_SCORE), Field.Value));
    }

    [Fact]
    public void Pause_takes_no_second_order_until_the_first_is_settled()
    {
        Show(SampleLiveGame.Make(GameStateDto.Playing));
        var pause = Panel.PauseButton;
        Tap(pause);
        // Neither this tap nor the one during Pausing may send anything. A second order could
        // otherwise arrive as an unwanted Resume.
        Tap(pause);
        GameBecomes(GameStateDto.Pausing);
        Tap(pause);
        Assert.Equal((1, 0), (Arena.Count(PAUSE_GAME), Arena.Count(UNPAUSE_GAME)));

        Arena.GameBecomes(GameStateDto.Paused);
        // Seconds stops early once the condition holds and its result tells whether it did, so the
        // button has at most one second to unlock.
        Assert.True(Driver.Seconds(1, until: () => pause.IsInteractable));
        Assert.Equal("Resume", pause.Label!.Value);
        Tap(pause);
        GameBecomes(GameStateDto.Resuming);
        // Resuming is left to last. After six seconds the button must be usable again without a
        // warning.
        Driver.Seconds(6);
        Assert.Equal((1, 1, true, false), (Arena.Count(PAUSE_GAME), Arena.Count(UNPAUSE_GAME), pause.IsInteractable, Shows("OK")));
    }

    [Fact]
    public void A_game_ends_once_however_often_End_is_tapped()
    {
        Show(SampleLiveGame.Make(GameStateDto.Playing));
        for (var tap = 0; tap < 2; tap++) Tap(Panel.EndButton);
        Assert.Equal((1, false), (Arena.Count(END_GAME), CanTap("Pause")));
        // The end was accepted but the game does not change. At 8 seconds the screen still waits
        // silently; by 30 seconds in all it must have warned and given End and Pause back.
        Driver.Seconds(8);
        Assert.True(CanTap("back") && !CanTap("End") && !Shows("OK"), "an arena may take its time");
        Driver.Seconds(22);
        CloseWarning("The game has not ended. Please try again");
        Assert.True(CanTap("End") && CanTap("Pause"));
    }

    [Theory]
    [InlineData(END_GAME, "End", "The game has not ended. Please try again")]
    [InlineData(PAUSE_GAME, "Pause", "The game has not been paused. Please try again")]
    public void What_the_arena_refuses_is_told_each_time(CorranCustomerRequestType request, string button, string text)
    {
        Show(SampleLiveGame.Make(GameStateDto.Playing));
        Arena.Refuse(request);
        // The second round shows that a repeated refusal is told again and that closing the
        // warning leaves the button usable.
        for (var time = 0; time < 2; time++)
        {
            Tap(button);
            CloseWarning(text);
        }
    }

    [Fact]
    public void Silence_is_a_fault_for_a_typed_score_but_not_for_a_button()
    {
        Show(SampleLiveGame.Make(GameStateDto.Playing));
        Arena.Hold(ZORVEX_BUTTON_CLICKED, SET_TEAMS_SCORE);
        Tap(Field);
        Driver.Type("7");
        // Tapping the button also leaves the field, so the typed 7 and the press are both on their
        // way and can fail one by one.
        Tap("10");
        Fail(ZORVEX_BUTTON_CLICKED);
        Assert.False(Shows("OK"));
        Fail(SET_TEAMS_SCORE);
        CloseWarning("The score of Red Team has not been changed. Please try again");
        Assert.Equal("18500", Field.Value);
    }

    [Theory]
    [InlineData(GameStateDto.ManualEnd, "Select the Winning Team")]
    [InlineData(GameStateDto.Finishing, "The result is on its way")]
    public void The_buttons_never_take_the_place_of_the_verdict_or_the_result(GameStateDto state, string text)
    {
        Show(SampleLiveGame.Make(GameStateDto.Playing));
        GameBecomes(state);
        Await(text);
        // A reconnection and then a fresh entry from the menu both rebuild the screen, and neither
        // may fall back to the scoring buttons.
        LinkGoesDown();
        LinkComesBack();
        Await(text);
        if (Shows("Close")) Tap("Close");
        Tap("back");
        Tap("Manage active games");
        Await(text);
        Assert.False(Shows("Foul"));
    }

    /// <summary>
    /// With two teams and a single winner, presses go to Red without a choice. With no teams they
    /// carry no colour.
    /// </summary>
    [Theory]
    [InlineData(2, true, ColorTypeDto.Red)]
    [InlineData(0, false, null)]
    public void Without_teams_to_choose_from_the_picker_is_hidden(int teams, bool isSingleWinner, ColorTypeDto? color)
    {
        Show(SampleLiveGame.Make(GameStateDto.Playing, teams, isSingleWinner: isSingleWinner));
        Assert.False(Panel.TeamsHolder.Active);
        Assert.Equal(color, PressButton("10").Team);
    }

    [Fact]
    public void Each_of_forty_buttons_can_be_pressed()
    {
        var game = SampleLiveGame.Make(GameStateDto.Playing, teams: 6);
        // The 37 scores from 101 to 137 and the three shared buttons make forty. Show writes the
        // joined list back to the game, so the loop below covers them all.
        game.Buttons = [.. Enumerable.Range(101, 37).Select(static score => new ManualScoringButtonDto { Score = score })];
        Show(game);
        foreach (var button in game.Buttons)
            Assert.NotNull(Driver.FindTappable(button.Title.Length > 0 ? button.Title : $"{button.Score}"));
    }

    /// <summary>
    /// Changes the given game by appending the shared buttons to its own. Waiting for "Foul", one
    /// of them, ensures that the panel is there before a test reads it.
    /// </summary>
    private void Show(ActiveGameDto game)
    {
        game.Buttons = [.. game.Buttons ?? [], .. _buttons];
        OpenMenu(game);
        Tap("Manage active games");
        Await("Foul");
    }

    private (ColorTypeDto? Team, int Score, string Sound, ButtonTypeDto Kind) PressButton(string label)
    {
        Tap(label);
        var press = Arena.Last<ZorvexButtonClickedRequest>();
        return (press.TeamColor, press.Score, press.SoundName, press.ButtonType);
    }

    /// <summary>
    /// Takes the team's id, such as "Red", not the displayed "Red Team".
    /// </summary>
    private void ScoreBecomes(string team, int score) => Notify("TEAM_SCORE_CHANGED", $"'GameId':'game','TeamId':'{team}','Score':{score}");
}
