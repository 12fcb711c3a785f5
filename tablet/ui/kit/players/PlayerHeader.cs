using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Stands above the rows: how many players there are, and over each team's column how many are in it.</summary>
public sealed class PlayerHeader : PlayerColumns
{
    public PlayerHeader(int teams = 0) : base(static () => Layers(Display("").Centered().ShrinkTo(TextStyle.BodyStrong)))
    {
        Players = Display("");
        Row(20, Players.FillWidth(), TeamsRow).Padded(new Padding(20, 0)).SetParent(Root);
        Fit(teams);
    }

    public Text Players { get; }

    protected override void Arrange(Sizes sizes, bool isNarrow)
    {
        foreach (var column in BtnTeams) column.Label!.Style = isNarrow ? TextStyle.Title : TextStyle.DisplayS;
    }
}
