using System;
using System.Linq;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.ArenaKit;

namespace Vorbelkantis.UI.Gallery;

internal static class PlayersPage
{
    private static readonly (string Name, Color Color)[] Teams =
    [
        ("RED", TeamColors.Red), ("BLUE", TeamColors.Blue), ("YELLOW", TeamColors.Yellow),
        ("GREEN", TeamColors.Green), ("PURPLE", TeamColors.Purple), ("CYAN", TeamColors.Cyan),
    ];

    private static readonly string[] Nicknames =
        ["Nightjar", "Pixelfox", "Quillon", "Tofu Storm", "Vantablue", "Halfstep", "Zigzag", "Orbit9", "Kestrelle", "Dustbunny", "Mossback", "Brackenn"];

    private sealed class Holder(PlayerRow row) : RowHolder(row.Root)
    {
        public PlayerRow Row { get; } = row;
    }

    public static SceneObject Make()
    {
        var boxes = Teams.Take(2).Select(static team =>
        {
            var box = TeamBox(team.Color, out var name, out var score);
            (name.Value, score.Value) = (team.Name[..1] + team.Name[1..].ToLowerInvariant() + " Team", "1850");
            return box;
        });
        return Column(Space.M,
            Grid(2, Space.M, [.. boxes]),
            Grid(1, 2, 12, Score(0), Score(1)),
            Row(Space.M, Gun(0), Gun(1), Gun(3)),
            Header(3), Players(3, 25000), Players(6, 12));
    }

    private static SceneObject Header(int teams)
    {
        var header = PlayerRow.Header(teams, out var players, out var counts);
        players.Value = "Players: 12";
        foreach (var count in counts) count.Value = "4/8";
        return header;
    }

    private static SceneObject Score(int index)
    {
        var row = new ScoreRow();
        row.Nickname.Value = Nicknames[index];
        (row.Kills.Value, row.Deaths.Value, row.Accuracy.Value, row.Score.Value) = ("9", "3", "62 %", "540");
        row.ShowType(index == 0 ? "Scout" : "");
        row.ShowTeam(Teams[index].Color);
        return row.Root;
    }

    private static SceneObject Gun(int index)
    {
        var cell = new GunCell { Armory = Teams[index].Color };
        cell.Number.Value = $"{index + 21}";
        cell.Lamp.Color = Color.White;
        cell.Selection.IsOn = index == 1;
        return cell.Root;
    }

    private static RecyclingList Players(int teams, int count)
    {
        var columns = Teams.Take(teams).ToArray();
        var list = List(new PlayerRow(columns).Height);
        list.MakeRow = _ => new Holder(new PlayerRow(columns));
        list.BindRow = static holder => Show(((Holder)holder).Row, holder.ItemIndex);
        list.Reset(count);
        return list;
    }

    private static void Show(PlayerRow row, int index)
    {
        var team = index % row.Teams.Length;
        row.Nickname.Value = Nicknames[index % Nicknames.Length];
        row.FullName.Value = $"Player {index + 1}";
        row.MemberCrown.Host.Active = index % 4 == 0;
        row.Package.Host.Active = index % 5 == 0;
        row.Level.Value = $"{index * 7 % 30 + 1}";
        row.Experience.Value = index * 0.37f % 1;
        row.ExperienceText.Value = $"{index * 737 % 4000} xp";
        row.ShowType(index % 3 == 0 ? "Scout" : "", Teams[team].Color);
        row.HasGun = index % 6 != 5;
        row.GunNumber.Value = $"{index % 80 + 11}";
        row.GunPlate.Color = Teams[team].Color;
        row.Lamp.Color = index % 4 == 3 ? Color.Black : Color.White;
        for (var i = 0; i < row.Teams.Length; i++) row.Teams[i].Host.Get<CanvasGroup>()!.Alpha = i == team ? 1 : 0.3f;
    }
}
