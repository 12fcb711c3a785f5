/*
 * Lays out one gallery page of sample team boxes, score rows, gun cells and player lists with
 * fixed values. Make stacks them in a column, while Score and Gun each build one cell. Both take
 * their colour from Teams by index, so an index must stay below the four teams loaded there.
 */
using System.Linq;
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Vorbelkantis.UI.Gallery;

internal static class PlayersPage
{
    private static readonly (string Name, Color Color)[] Teams =
        [.. SamplePlayers.Teams(4).Select(static team => (team.Id, TeamColors.TeamTypeToColor(team.Color)))];

    private static readonly string[] Nicknames = SamplePlayers.Nicknames;

    public static SceneObject Make()
    {
        // The query is lazy: each enumeration builds new boxes, so it is spread into the grid just
        // once.
        var boxes = Teams.Take(2).Select(static team =>
        {
            var box = TeamBox(team.Color, out var name, out var score);
            (name.Value, score.Value) = (team.Name + " Team", "1850");
            return box;
        });
        return Column(Space.M,
            Grid(2, Space.M, [.. boxes]),
            Grid(1, 2, 12, Score(0), Score(1)),
            Row(Space.M, Gun(0), Gun(1), Gun(3)),
            SamplePlayers.Header(3), SamplePlayers.List(3, 25000), SamplePlayers.List(6, 12));
    }

    private static SceneObject Score(int index)
    {
        var row = new ScoreRow();
        row.Nickname.Value = Nicknames[index];
        (row.Kills.Value, row.Deaths.Value, row.Accuracy.Value, row.Score.Value) = ("38", "12", "100 %", "14400");
        row.ShowType(index == 0 ? "Commander" : "");
        row.ShowTeam(Teams[index].Color);
        return row.Root;
    }

    private static SceneObject Gun(int index)
    {
        var cell = new GunCell { Armory = Teams[index].Color };
        cell.Number.Value = $"{SampleRoster.GunOf(index)}";
        cell.Lamp.Color = Color.White;
        // Of the cells for 0, 1 and 3, just the one for 1 shows as selected.
        cell.Selection.IsOn = index == 1;
        return cell.Root;
    }
}
