using System;
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class PlayersScoreboardLayout
{
    private const int MostWideBoxes = 3, MostTeams = 6;
    private const float LineHeight = 192, BoxHeight = 224, ScoreHeight = 120, TitleHeight = 100;

    [Scene("PlayersScoreboard")]
    private static SceneObject PlayersScoreboard()
    {
        var view = new PlayersScoreboardSceneView();
        return Screen<PlayersScoreboardSceneController>(c => c.View = view,
            Column(0,
                TopLine(view.BackButton = IconButton(Icon.Back), view.GameTitle = Display("").FillWidth(), view.Timer = Clock()),
                Row(Space.M, [.. view.Teams = Boxes(MostWideBoxes, WideBox)]),
                Row(Space.M, [.. view.NarrowTeams = Boxes(MostTeams, NarrowBox)]),
                Layers(
                    Row(Space.M,
                        view.OneTeamObject = Players(cellsInRow: 2).Fill(),
                        view.FirstTeamObject = Players(cellsInRow: 1).Fill(),
                        view.SecondTeamObject = Players(cellsInRow: 1).Fill()).Stretched(),
                    view.NoPlayers = Empty(Icon.Players, "There are no players to show").Hidden()).Fill())
                .Padded(new Padding(Space.Xl, 0)).FillHeight().EdgeToEdge()).With(view);
    }

    /// <summary>The back button stands where it does on screens with a header.</summary>
    private static SceneObject TopLine(params ReadOnlySpan<SceneObject?> parts) =>
        Row(Space.M, parts).Padded(new Padding(-Space.M, 0, 0, 0)).High(LineHeight);

    private static TimerComponent Clock()
    {
        var timer = new TimerComponent();
        return Row(0, timer.GameTime = Label("", TextStyle.DisplayL).ToTheRight()).Add(timer);
    }

    private static SceneObject Stretched(this SceneObject row)
    {
        row.Get<HorizontalLayoutGroup>()!.ExpandHeight = true;
        return row;
    }

    private static TeamView[] Boxes(int count, Func<TeamView> make) => [.. Enumerable.Range(0, count).Select(_ => make())];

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

    private static TeamView AsTeam(SceneObject box, TeamView view)
    {
        view.BackgroundImage = box.Get<Image>()!;
        return box.FillWidth().Hidden().Add(view);
    }

    private static TeamPlayersView Players(int cellsInRow)
    {
        var view = new TeamPlayersView();
        var list = List(ScoreRow.Height);
        (list.Spacing, list.Elastic, list.Padding) = (PlayersScoreboardPlayersScrollRectAdapter.RowGap, false, default);
        // it would lie between the lists, and whoever looks at a scoreboard is out of its reach
        list.Host.GetInChildren<ScrollBar>()!.Host.Hidden();
        view.ScrollAdapter = list.Host.Add(new PlayersScoreboardPlayersScrollRectAdapter { CellsInRow = cellsInRow });
        // the box ends between two rows
        const float height = PlayersScoreboardSceneModel.RowsAtScreenAllowed * (ScoreRow.Height + PlayersScoreboardPlayersScrollRectAdapter.RowGap);
        return Column(0, view.Title = Heading("").High(TitleHeight), list.High(height)).Hidden().Add(view);
    }
}
