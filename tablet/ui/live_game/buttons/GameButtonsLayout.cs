/*
 * Builds the button panel and the plates and buttons that are added to it later. Panel makes the
 * fixed frame once, with empty holders; GameActivePanelButtonsView then calls ButtonIn and TeamIn
 * for each further view it needs, and Fit after each change of the other teams. Both kinds of team
 * plate use TeamButtonsView, which works according to the parts it is given.
 */
using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameButtonsLayout
{
    /// <summary>
    /// Shared by the selected team's plate and the grid beside it, so that the two line up.
    /// </summary>
    private const float PickerHeight = 400;
    private const int MostTeamsInAColumn = 3;

    public static GameActivePanelButtonsView Panel()
    {
        var view = new GameActivePanelButtonsView();
        // Made ahead of the column because the row below needs the grid as a finished part.
        view.OtherTeams = Grid(1, Space.S).FillWidth(608).High(PickerHeight).Get<ColumnsLayoutGroup>()!;
        return Column(0,
            GameActiveLayout.Content(
                view.Clock = GameActiveLayout.GameClock(),
                view.TeamsHolder = Row(Space.S, view.SelectedTeam = SelectedTeam().FillWidth(880), view.OtherTeams),
                view.ButtonsHolder = ScoreButtons()),
            BottomBar(
                view.EndButton = Danger(Icon.Stop, "End"),
                Spacer(),
                view.PlayersButton = Secondary(Icon.Players, "Manage players"),
                view.PauseButton = GameActiveLayout.PauseButton())).Add(view);
    }

    public static ButtonView ButtonIn(SceneObject holder)
    {
        var button = ScoreButton();
        button.Host.SetParent(holder);
        return button.Host.Add(new ButtonView(button));
    }

    /// <summary>
    /// Gets a button but no score field, so TeamButtonsView listens for its selection only.
    /// </summary>
    public static TeamButtonsView TeamIn(SceneObject holder)
    {
        var view = new TeamButtonsView { image = new Image { Color = Theme.Control, Corner = Corner.Control } };
        view.nameText = Strong("").Lines(0).ShrinkTo(TextStyle.Caption);
        view.scoreText = Display("").ShrinkTo(TextStyle.Caption);
        var plate = new SceneObject("other team", view.nameText, view.scoreText)
            .With(view.image)
            .With(new ControlLook().Paint(new Look(new Paint(Theme.Control, Theme.Text)), view.image))
            .With(view.selectTeamButton = new Button { TargetGraphic = view.image, Label = view.nameText })
            .FillHeight();
        plate.SetParent(holder);
        return plate.Add(view);
    }

    /// <summary>Name and score stand side by side in one column of teams, and below each other in more.</summary>
    public static void Fit(ColumnsLayoutGroup grid, List<TeamButtonsView> teams, int shown)
    {
        // Without other teams the grid goes away.
        grid.Host.Active = shown > 0;
        // Rounds up to full columns of three: 3 teams give 5 / 3 = 1 column, 4 give 6 / 3 = 2. For
        // 0 the division gives 0, which Max lifts to 1.
        grid.Columns = Math.Max(1, (shown + MostTeamsInAColumn - 1) / MostTeamsInAColumn);
        var isWide = grid.Columns == 1;
        // Hidden plates are laid out too.
        foreach (var team in teams)
        {
            // In one column the name takes the left 58% of the width and the score the rest, both
            // at full height. In more columns each takes the full width, split at 55% of the
            // height. The margins change along with this, and a lone team gets the largest text
            // styles.
            var (name, score) = (team.nameText.Rect, team.scoreText.Rect);
            name.Stretch(isWide ? Space.L : Space.S, Space.Xs, isWide ? 0 : Space.S, isWide ? Space.Xs : 0);
            score.Stretch(Space.S, 0, isWide ? Space.L : Space.S, Space.Xs);
            (name.AnchorMin, name.AnchorMax) = (new(0, isWide ? 0 : 0.55f), new(isWide ? 0.58f : 1, 1));
            (score.AnchorMin, score.AnchorMax) = (new(isWide ? 0.58f : 0, 0), new(1, isWide ? 1 : 0.55f));
            (team.nameText.Style, team.scoreText.Style) = shown == 1 ? (TextStyle.Title, TextStyle.DisplayM)
                : (TextStyle.BodyStrong, isWide ? TextStyle.DisplayS : TextStyle.Heading);
            team.scoreText.Alignment = isWide ? TextAlignment.Right : TextAlignment.Left;
        }
    }

    /// <summary>
    /// The counterpart of TeamIn: a score field and no button, as this team is already chosen.
    /// </summary>
    private static TeamButtonsView SelectedTeam()
    {
        var view = new TeamButtonsView { image = new Image { Corner = Corner.Card, Outline = 6, OutlineColor = Color.White } };
        return Column(0,
            view.nameText = Display("").Lines(2).ShrinkTo(TextStyle.Body).High(120),
            Row(Space.M,
                view.scoreText = Label("", TextStyle.DisplayL).ShrinkTo(TextStyle.Title).FillWidth(),
                view.scoreInput = ScoreField().Host.Add(new ScoreInput())).FillHeight())
            .Padded(new Padding(Space.Xl, Space.M)).With(view.image).High(PickerHeight).Add(view);
    }
}
