/*
 * Assembles a team view as the large selected team, as a tile with a checkbox or as a small tab.
 * Each shape creates its texts and then calls Finish, which tints them, makes the content a button
 * and attaches the view.
 */
using System;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The three shapes of a <see cref="TeamScoreView"/>.</summary>
internal static class TeamScoreLayout
{
    private const float TabScoreWidth = 168, BoxOutline = 5;

    /// <summary>Shows on every team's colour.</summary>
    private static readonly Look WinnerBox = new(new Paint(Theme.Background.WithAlpha(0.5f), Color.Clear, Color.White, BoxOutline))
    {
        Chosen = new Paint(Color.White, Theme.Background),
    };

    public static TeamScoreView SelectedTeam() => Large(new TeamScoreView(), isChosen: static () => true);

    public static TeamScoreView TeamTile()
    {
        var box = Checkbox().Hidden();
        // The box is still hidden here, so the search has to include inactive objects.
        box.Host.GetInChildren<ControlLook>(includeInactive: true)!.Look = WinnerBox;
        // Read from the checkbox, so a tile looks chosen only while its box is shown: a tick
        // doesn't mark it on panels without boxes.
        return Large(new TeamScoreView { toggle = box }, isChosen: () => box.IsOn && box.Host.Active);
    }

    public static TeamScoreView TeamTab()
    {
        var view = new TeamScoreView();
        var content = Row(Space.S,
            view.nameText = Strong("").Lines(2).ShrinkTo(TextStyle.Caption).FillWidth(),
            view.scoreText = Display("").ToTheRight().ShrinkTo(TextStyle.Caption).Wide(TabScoreWidth));
        Finish(view, content.Padded(new Padding(Space.L, 0)), null).image.Plate.Corner = Corner.Control;
        content.SharingHeight();
        return view;
    }

    /// <summary>
    /// The toggle is null for the selected team, whose bottom row then holds just the score.
    /// </summary>
    private static TeamScoreView Large(TeamScoreView view, Func<bool> isChosen)
    {
        var content = Column(0,
            view.nameText = Display("").Lines(2).ShrinkTo(TextStyle.Body).High(TextStyle.DisplayS.LineHeight + Space.M),
            Spacer(),
            Row(0, view.scoreText = Label("", TextStyle.DisplayL).ShrinkTo(TextStyle.Heading).FillWidth(), view.toggle));
        return Finish(view, content.Padded(new Padding(Space.Xl, Space.L)), isChosen);
    }

    private static TeamScoreView Finish(TeamScoreView view, SceneObject content, Func<bool>? isChosen)
    {
        // Needs both texts, so they must be assigned before Finish is called.
        view.image = new TeamTint(view.nameText, view.scoreText);
        view.selectTeamButton = view.image.AsButton(content.Fill(), isChosen);
        return content.Add(view);
    }
}
