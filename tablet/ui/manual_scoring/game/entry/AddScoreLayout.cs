/*
 * Builds the page on which one player is scored: team strip, player card, score buttons and bottom
 * bar, each control stored in the AddScoreView as it is made. The page starts in scoring mode,
 * with Cancel, Apply and the stepper hidden; AddScoreView.SetCorrectionMode later swaps them with
 * the scoring controls.
 */
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The layout of the score entry.</summary>
internal static class AddScoreLayout
{
    private const float TeamHeight = 152, PlayerHeight = 440, ScoreWidth = 560, UndoWidth = 400, ActionWidth = 312;

    /// <summary>
    /// The ButtonsHolder starts empty; the game controller fills it from the game type's settings
    /// when the scene starts.
    /// </summary>
    public static SceneObject ScoreEntry(AddScoreView view) => Page(
        Header("Add score", view.buttonBack = IconButton(Icon.Back)),
        Team(view),
        Player(view),
        view.buttonsHolder = ScoreButtons().Add<ButtonsHolder>(),
        // the left stays empty: End comes up there when the entry closes by itself
        BottomBar(
            view.buttonEditScore = Secondary(Icon.Lock, "Edit score"),
            view.buttonUndo = Secondary(Icon.Undo, "Undo").Wide(UndoWidth),
            view.buttonCancelScore = Quiet("Cancel").OnBackKey().Hidden(),
            view.buttonApplyScore = Primary(Icon.Check, "Apply").Wide(ActionWidth).Hidden())).With(view);

    private static SceneObject Team(AddScoreView view)
    {
        var line = Row(Space.L, view.teamName = Display("").Lines(2).ShrinkTo(TextStyle.Body).FillWidth(), view.teamScore = Display(""));
        // Needs both texts, which the row above assigns, so these lines cannot change places.
        view.teamImage = new TeamTint(view.teamName, view.teamScore);
        return view.teamImage.Behind(line.Padded(new Padding(Space.Xl, Space.M)).High(TeamHeight));
    }

    private static SceneObject Player(AddScoreView view)
    {
        // The score and the stepper both stand at the end of the row, and correction mode shows
        // one in place of the other.
        var facts = Row(Space.M,
            Column(Space.S,
                view.playerName = Display("").Lines(3).ShrinkTo(TextStyle.Body),
                view.headerRank = Row(Space.S, Label("Rank", TextStyle.DialogText), view.playerRank = Heading(""))).FillWidth(),
            view.playerScore = Label("", TextStyle.DisplayXL).ToTheRight().ShrinkTo(TextStyle.DisplayS).Wide(ScoreWidth),
            view.editScore = ScoreStepper.Make().Hidden()).Padded(new Padding(Space.Xl, 0));
        // Picture, background and row share PlayerHeight, so the two parts fill the card; the clip
        // cuts them to its rounded corners.
        return Row(0,
                view.playerProfileImage = Avatar(PlayerHeight, 0).Host.Add<ProfileImage>(),
                view.playerBackground = PlayerScoreLayout.Background(facts).FillWidth().High(PlayerHeight))
            .With(new Image { Color = Theme.Panel, Corner = Corner.Card })
            .With(new Clip { Corner = Corner.Card })
            .High(PlayerHeight);
    }
}
