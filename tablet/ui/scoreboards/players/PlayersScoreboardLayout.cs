using System;
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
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
        var (title, time, back) = (Display(""), Label("", TextStyle.DisplayL).ToTheRight(), IconButton(Icon.Back));
        var (wide, narrow) = (Boxes(MostWideBoxes, WideBox), Boxes(MostTeams, NarrowBox));
        var (one, first, second) = (Players(cellsInRow: 2), Players(cellsInRow: 1), Players(cellsInRow: 1));
        var timer = new TimerComponent { GameTime = time };
        var noPlayers = Empty(Icon.Players, "There are no players to show").Hidden();
        var view = new PlayersScoreboardSceneView
        {
            GameTitle = title,
            Timer = timer,
            BackButton = back,
            Teams = wide,
            NarrowTeams = narrow,
            OneTeamObject = one,
            FirstTeamObject = first,
            SecondTeamObject = second,
            NoPlayers = noPlayers,
        };
        var screen = Screen<PlayersScoreboardSceneController>(c => c.View = view,
            TopLine(back, title.FillWidth(), Row(0, time).With(timer)),
            BoxRow(wide), BoxRow(narrow),
            Layers(Row(Space.M, one.Fill(), first.Fill(), second.Fill()).Stretched(), noPlayers).Fill()).With(view);
        var content = screen.Children[^1].Get<VerticalLayoutGroup>()!;
        (content.Spacing, content.Padding) = (0, new Padding(Space.Xl, 0, Space.Xl, 0));
        return screen;
    }

    /// <summary>The back button stands where it does on screens with a header.</summary>
    private static SceneObject TopLine(params ReadOnlySpan<SceneObject?> parts)
    {
        var line = Row(Space.M, parts).High(LineHeight);
        line.Get<HorizontalLayoutGroup>()!.Padding = new Padding(-Space.M, 0, 0, 0);
        return line;
    }

    private static SceneObject Stretched(this SceneObject row)
    {
        row.Get<HorizontalLayoutGroup>()!.ExpandHeight = true;
        return row;
    }

    private static SceneObject BoxRow(TeamView[] boxes) => Row(Space.M, Array.ConvertAll(boxes, static box => box.Host));

    private static TeamView[] Boxes(int count, Func<TeamView> make) => [.. Enumerable.Range(0, count).Select(_ => make())];

    private static TeamView WideBox()
    {
        var box = TeamBox(Theme.Control, out var name, out var score);
        return AsTeam(box, name, score);
    }

    /// <summary>The score has the whole width below the name.</summary>
    private static TeamView NarrowBox()
    {
        var (name, score) = (Heading("").Centered().Lines(2).ShrinkTo(TextStyle.Caption), Label("", TextStyle.DisplayM).Centered().ShrinkTo(TextStyle.DisplayS));
        var box = Column(0, name.FillHeight(), score.High(ScoreHeight)).With(new Image { Corner = Corner.Card }).High(BoxHeight);
        box.Get<VerticalLayoutGroup>()!.Padding = new Padding(Space.S, Space.Xs);
        return AsTeam(box, name, score);
    }

    private static TeamView AsTeam(SceneObject box, Text name, Text score) =>
        box.FillWidth().Hidden().Add(new TeamView { BackgroundImage = box.Get<Image>()!, TeamText = name, ScoreText = score });

    private static TeamPlayersView Players(int cellsInRow)
    {
        var (title, list) = (Heading(""), List(ScoreRow.Height));
        (list.Spacing, list.Elastic, list.Padding) = (PlayersScoreboardPlayersScrollRectAdapter.RowGap, false, default);
        // it would lie between the lists, and whoever looks at a scoreboard is out of its reach
        list.Host.GetInChildren<ScrollBar>()!.Host.Hidden();
        var adapter = list.Host.Add(new PlayersScoreboardPlayersScrollRectAdapter { CellsInRow = cellsInRow });
        // the box ends between two rows
        const float height = PlayersScoreboardSceneModel.RowsAtScreenAllowed * (ScoreRow.Height + PlayersScoreboardPlayersScrollRectAdapter.RowGap);
        return Column(0, title.High(TitleHeight), list.High(height)).Hidden().Add(new TeamPlayersView { Title = title, ScrollAdapter = adapter });
    }
}
