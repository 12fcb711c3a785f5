using System.Collections.Generic;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Team boxes over one wide list of players, or over two lists side by side.</summary>
public sealed class PlayersScoreboardSceneView : ScoreboardView
{
    /// <summary>Boxes for a few teams.</summary>
    public IReadOnlyList<TeamView> Teams { get; set; } = [];

    /// <summary>Boxes for more teams than <see cref="Teams"/> holds.</summary>
    public IReadOnlyList<TeamView> NarrowTeams { get; set; } = [];
    public TeamPlayersView OneTeamObject { get; set; } = null!;
    public TeamPlayersView FirstTeamObject { get; set; } = null!;
    public TeamPlayersView SecondTeamObject { get; set; } = null!;

    /// <summary>Stands in the place of players when there are none.</summary>
    public SceneObject NoPlayers { get; set; } = null!;

    /// <summary>The lists for a number of teams, in the order of the teams.</summary>
    public IReadOnlyList<TeamPlayersView> ListsFor(int teams) => teams switch
    {
        0 => [],
        1 => [OneTeamObject],
        _ => [FirstTeamObject, SecondTeamObject],
    };
}
