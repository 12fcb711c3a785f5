/*
 * Builds the scene of the team totals. All cells are made at the start, hidden, and split into a
 * first row and a second one, which the tab shows only when there are more than two teams. The
 * names are sized evenly across both rows, the scores only within their own row.
 */
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;
using static Zorvex.CorranCustomer.UI.ScoreboardKit;

namespace Zorvex.CorranCustomer.UI;

internal static class TotalTeamScoreboardLayout
{
    private const float SmallestOneLineName = 72;

    /// <summary>So much higher is the box of the score than that of the name: together they look centred.</summary>
    private const float ScoreLead = 168;
    private static readonly TextStyle NameStyle = new(160, 176, 700, -0.02f), ScoreStyle = new(400, 400, 700, -0.04f);

    [Scene("TotalTeamScoreboard")]
    private static SceneObject TotalTeamScoreboard()
    {
        var view = new TotalTeamScoreboardSceneView();
        return Screen<TotalTeamScoreboardSceneController>(c => c.View = view,
            Board(view, note: null, view.TotalTeamTab = Cells())).With(view);
    }

    private static TotalTeamScorebordTab Cells()
    {
        // Made for the largest game at once, so later changes only show or hide cells. With five
        // teams, cells 0 and 1 stand above and cells 2 to 4 below.
        var cells = Several(MostTeams, Cell);
        var tab = new TotalTeamScorebordTab { Teams = cells };
        const int first = TotalTeamScorebordTab.TeamsInFirstRow;
        // narrow cells shrink their scores, which would then cling to the names
        foreach (var cell in cells[first..]) cell.ScoreText.VerticalAlignment = VerticalAlignment.Middle;
        return Column(Space.M, Line(cells[..first]), tab.SecondRow = Line(cells[first..]).Hidden())
            .Padded(new Padding(0, Space.S, 0, Space.Xl))
            .FillHeight()
            .With(new EvenTextSizes([.. cells.Select(static cell => cell.TeamText)]) { WrapsBelow = SmallestOneLineName })
            .Add(tab);
    }

    /// <summary>
    /// Evened per row, so the narrower cells below don't shrink the scores of the first row.
    /// </summary>
    private static SceneObject Line(TeamView[] cells) =>
        Row(Space.M, [.. cells]).Stretched().SharingHeight().With(new EvenTextSizes([.. cells.Select(static cell => cell.ScoreText)]));

    private static TeamView Cell()
    {
        var cell = new TeamView
        {
            BackgroundImage = new SlantPlate { Corner = Corner.PopUp },
            TeamText = Label("", NameStyle).Centered().ShrinkTo(TextStyle.Heading),
            ScoreText = Label("", ScoreStyle).Centered().ShrinkTo(TextStyle.DisplayS),
            Pulses = true,
        };
        (cell.TeamText.VerticalAlignment, cell.ScoreText.VerticalAlignment) = (VerticalAlignment.Bottom, VerticalAlignment.Top);
        // The name is aligned to the bottom of the upper box and the score to the top of the lower
        // one, so they meet where the boxes touch. Cells of the second row give this up for a
        // centred score.
        return Column(0, cell.TeamText.Host.SharingHeight(), cell.ScoreText.Host.SharingHeight(ScoreLead))
            .Padded(new Padding(Space.Xxl, 0, Space.Xxl, Space.Xxl)).With(cell.BackgroundImage).FillWidth().Hidden().Add(cell);
    }
}
