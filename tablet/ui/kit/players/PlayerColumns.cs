using System;
using Engine;
using Engine.UI;
using Trevano.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The layout of a line with a column for each team of the game. With more teams the lines get lower and show less.</summary>
public abstract class PlayerColumns
{
    public const int kMinHeight = 150;
    public const int kMaxHeight = 250;
    public const float kMinTeam = 2;
    public const float kMaxTeamCount = 4;

    /// <summary>As many teams as a game can have.</summary>
    protected const int MostTeams = 6;

    private readonly SceneObject _teams;

    protected PlayerColumns(Func<SceneObject> makeColumn)
    {
        BtnTeams = new ExtendedButton[MostTeams];
        for (var i = 0; i < MostTeams; i++) BtnTeams[i] = makeColumn().Add(new ExtendedButton());
        _teams = Row(0, Array.ConvertAll(BtnTeams, static button => button.Host)).Named("teams");
        Root = Layers().Named("player");
    }

    /// <summary>How the parts of a line are drawn for a number of teams.</summary>
    protected readonly record struct Sizes(float Control, float Team, float Gap);

    public SceneObject Root { get; }

    /// <summary>One for each possible team, in the order of the game.</summary>
    public ExtendedButton[] BtnTeams { get; }

    /// <summary>Around the gun's number, where there is one.</summary>
    public CanvasGroup? GunIdCanvas { get; protected init; }

    protected SceneObject TeamsRow => _teams;

    public static float HeightFor(int teams) =>
        kMaxHeight + (kMinHeight - kMaxHeight) * Math.Clamp((teams - kMinTeam) / kMaxTeamCount, 0, 1);

    /// <summary>Makes the line as high as it is for so many teams, with room for their columns.</summary>
    public void Fit(int teams)
    {
        var sizes = SizesFor(teams);
        Root.High(HeightFor(teams));
        _teams.Get<HorizontalLayoutGroup>()!.Spacing = sizes.Gap;
        _teams.Active = teams > 0;
        for (var i = 0; i < MostTeams; i++)
        {
            BtnTeams[i].Wide(sizes.Team).High(sizes.Control);
            BtnTeams[i].Host.Active = i < teams;
        }
        Arrange(sizes, isNarrow: teams > 3);
    }

    protected abstract void Arrange(Sizes sizes, bool isNarrow);

    private static Sizes SizesFor(int teams) => teams switch
    {
        <= 2 => new Sizes(180, 232, 10),
        3 => new Sizes(164, 176, 10),
        4 => new Sizes(148, 160, 10),
        5 => new Sizes(132, 142, 6),
        _ => new Sizes(120, 142, 6),
    };
}
