/*
 * Builds the objects of the players scoreboard and stores the parts that change in
 * PlayersScoreboardSceneView. There are two lines of team boxes, wide and narrow, and two
 * arrangements of player lists: one list with two cells in a row, or two lists with one. Boxes,
 * lists and the notice for no players start hidden, and the ready state turns on what the game
 * needs.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;
using static Zorvex.CorranCustomer.UI.ScoreboardKit;

namespace Zorvex.CorranCustomer.UI;

internal static class PlayersScoreboardLayout
{
    /// <summary>
    /// Up to 3 teams use the wide boxes, and a fourth moves them all to the narrow line. MostTeams,
    /// the count of narrow boxes, is not the scene model's limit of 2 lists.
    /// </summary>
    private const int MostWideBoxes = 3;
    private const float BoxHeight = 224, ScoreHeight = 120, TitleHeight = 100;

    /// <summary>
    /// The view's fields are assigned while the arguments of Board are evaluated, so the tree and
    /// the view refer to the same objects.
    /// </summary>
    [Scene("PlayersScoreboard")]
    private static SceneObject PlayersScoreboard()
    {
        var view = new PlayersScoreboardSceneView { Teams = Several(MostWideBoxes, WideBox) };
        return Screen<PlayersScoreboardSceneController>(c => c.View = view,
            Board(view, note: null,
                Line(view.Teams, TextStyle.DisplayS),
                Line(view.NarrowTeams = Several(MostTeams, NarrowBox), TextStyle.Heading),
                Layers(
                    Row(Space.M,
                        view.OneTeamObject = Players(cellsInRow: 2).Fill(),
                        view.FirstTeamObject = Players(cellsInRow: 1).Fill(),
                        view.SecondTeamObject = Players(cellsInRow: 1).Fill()).Stretched(),
                    view.NoPlayers = Empty(Icon.Players, "There are no players to show").Hidden()).Fill())).With(view);
    }

    private static SceneObject Line(IReadOnlyList<TeamView> teams, TextStyle name) => Row(Space.M, [.. teams])
        .With(new EvenTextSizes([.. teams.Select(static team => team.ScoreText)]))
        .With(new EvenTextSizes([.. teams.Select(static team => team.TeamText)]) { WrapsBelow = name.Size });

    /// <summary>
    /// TeamBox is evaluated first, so its two texts exist when the TeamView takes them.
    /// </summary>
    private static TeamView WideBox() =>
        AsTeam(TeamBox(Theme.Control, out var name, out var score), new TeamView { TeamText = name, ScoreText = score });

    /// <summary>The score has the whole width below the name.</summary>
    private static TeamView NarrowBox()
    {
        var view = new TeamView();
        var box = Column(0,
            view.TeamText = Heading("").Centered().Lines(2).ShrinkTo(TextStyle.Caption).FillHeight(),
            view.ScoreText = Label("", TextStyle.DisplayM).Centered().ShrinkTo(TextStyle.DisplayS).High(ScoreHeight));
        return AsTeam(box.Padded(new Padding(Space.S, Space.Xs)).With(new Image { Corner = Corner.Card }).High(BoxHeight), view);
    }

    /// <summary>
    /// The box must already carry an Image, or there is no background to hand to the view.
    /// </summary>
    private static TeamView AsTeam(SceneObject box, TeamView view)
    {
        view.BackgroundImage = box.Get<Image>()!;
        return box.FillWidth().Hidden().Add(view);
    }

    /// <summary>
    /// With 8 rows on the screen, two cells in a row show 16 players and one cell shows 8.
    /// </summary>
    private static TeamPlayersView Players(int cellsInRow)
    {
        var view = new TeamPlayersView();
        var list = BoardList(
            PlayersScoreboardSceneModel.RowsAtScreenAllowed, ScoreRow.Height, PlayersScoreboardPlayersScrollRectAdapter.RowGap);
        view.ScrollAdapter = list.Host.Add(new PlayersScoreboardPlayersScrollRectAdapter { CellsInRow = cellsInRow });
        return Column(0, view.Title = Heading("").High(TitleHeight), list).Hidden().Add(view);
    }
}
