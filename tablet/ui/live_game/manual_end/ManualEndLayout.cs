/*
 * Builds the two panels on which a game is ended by hand, one for teams and one for single
 * players. Both have the same headline with a trophy and the same bar with Draw and Apply, and
 * differ in the list between them. The views' control properties are filled in while the tree is
 * composed, so a control that is left out here stays null in its view.
 */
using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class ManualEndLayout
{
    /// <summary>As many as fit when they are lowest.</summary>
    private const int MostRows = 14;
    private static readonly TextStyle VerdictStyle = TextStyle.DisplayM with { Size = 88, LineHeight = 100 };

    public static GameActivePanelManualEndView TeamsPanel()
    {
        var view = new GameActivePanelManualEndView();
        // Add runs after the arguments of Column, so the view joins the tree with its controls
        // already assigned.
        return Column(0,
            GameActiveLayout.Content(
                Verdict(view.ImgTrophy = Trophy(), view.TxtWinner = Winner()),
                view.LstTeamsLists = TeamsLayout.Lists(Team)),
            BottomBar(view.BtnDraw = Draw(), Spacer(), view.BtnApply = Apply())).Add(view);
    }

    public static GameActivePanelManualPlayerEndView PlayersPanel()
    {
        var view = new GameActivePanelManualPlayerEndView();
        return Column(0,
            GameActiveLayout.Content(
                Verdict(view.ImgTrophy = Trophy(), view.TxtWinner = Winner()),
                view.ListView = ListLayouts.DynamicList(MostRows, spacing: 0)).Padded(new Padding(Space.Xl, Space.L, Space.Xl, 0)),
            BottomBar(view.BtnDraw = Draw(), Spacer(), view.BtnApply = Apply())).Add(view);
    }

    private static SceneObject Verdict(Image trophy, Text winner) => Row(Space.L, trophy, winner).Aligned(TextAlignment.Center).High(248);

    private static Image Trophy() => Sign(Icon.Trophy, Measure.IconL, Theme.Gold);

    /// <summary>
    /// At a line height of 100 only two lines fit into 248, so a long list of winners has to shrink
    /// to use all four.
    /// </summary>
    private static Text Winner() => Label("", VerdictStyle).Centered().Lines(4).ShrinkTo(TextStyle.Body).High(248);

    /// <summary>
    /// The caption is also the value that WinnerTeamId holds for a draw, so changing the constant
    /// changes both.
    /// </summary>
    private static Button Draw() => Secondary(Icon.Equal, GameActiveManualEndState.kDraw);

    private static Button Apply() => Primary(Icon.Check, "Apply");

    private static ManualEndTeamInfoView Team(bool isLow)
    {
        var tick = Sign(Icon.Check, 80);
        // Clear until IsSelected fills it with white, against which the tick shows in the team's
        // colour.
        var ring = new Image { Color = Color.Clear, Corner = Corner.Round, Outline = 8, OutlineColor = Color.White };
        var mark = Row(0, tick).Aligned(TextAlignment.Center).With(ring).Wide(Measure.IconButton).High(Measure.IconButton);
        var view = TeamsLayout.Team(new ManualEndTeamInfoView { ImgMark = ring }, isLow, mark);
        var plain = new Paint(view.ImgTittle.Color, Theme.Text);
        // A chosen plate differs from a plain one only by its outline, so the team keeps its
        // colours.
        var look = new Look(plain) { Chosen = plain with { Outline = Color.White, OutlineWidth = TeamInfoView.WinnerOutline } };
        view.TglSelected = view.Host.With(new ControlLook().Paint(look, view.ImgTittle)).Add(new Toggle { CheckMark = tick });
        return view;
    }
}
