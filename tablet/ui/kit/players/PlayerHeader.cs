using Engine;
using Engine.UI;
using Trevano.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Stands above the rows: how many players there are, and over each team's column how many are in it.</summary>
public sealed class PlayerHeader : PlayerColumns
{
    private const float Underline = 8;

    public PlayerHeader(int teams = 0) : base(TeamColumn)
    {
        Players = Display("");
        Row(20, Players.FillWidth(), TeamsRow).Padded(new Padding(20, 0)).SetParent(Root);
        Fit(teams);
    }

    public Text Players { get; }

    /// <summary>Underlines a column's count in its team's colour.</summary>
    public static void ShowTeam(ExtendedButton column, Color color) => column.Host.Children[^1].Get<Image>()!.Color = color;

    protected override void Arrange(Sizes sizes, bool isNarrow)
    {
        foreach (var column in BtnTeams) column.Label!.Style = isNarrow ? TextStyle.Heading : TextStyle.DisplayS;
    }

    /// <summary>
    /// Free space at its sides and the line below keep a count apart from its neighbours; as much space above as the line takes
    /// keeps it level with the number of players.
    /// </summary>
    private static SceneObject TeamColumn() =>
        Column(Space.Xs, Display("").Centered().ShrinkTo(TextStyle.Caption), Plate(Theme.Hairline, Corner.Round).High(Underline))
            .Padded(new Padding(Space.S, Space.Xs + Underline, Space.S, 0)).Aligned(VerticalAlignment.Middle);
}
