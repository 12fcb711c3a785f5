using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Team boxes over one wide list of players, or over two lists side by side.</summary>
public sealed class PlayersScoreboardSceneView : TrvComponent
{
    public required Text GameTitle { get; init; }
    public required TimerComponent Timer { get; init; }
    public required Button BackButton { get; init; }

    /// <summary>Boxes for a few teams.</summary>
    public required IReadOnlyList<TeamView> Teams { get; init; }

    /// <summary>Boxes for more teams than <see cref="Teams"/> holds.</summary>
    public required IReadOnlyList<TeamView> NarrowTeams { get; init; }
    public required TeamPlayersView OneTeamObject { get; init; }
    public required TeamPlayersView FirstTeamObject { get; init; }
    public required TeamPlayersView SecondTeamObject { get; init; }

    /// <summary>Stands in the place of players when there are none.</summary>
    public required SceneObject NoPlayers { get; init; }

    /// <summary>The lists for a number of teams, in the order of the teams.</summary>
    public IReadOnlyList<TeamPlayersView> ListsFor(int teams) => teams switch
    {
        0 => [],
        1 => [OneTeamObject],
        _ => [FirstTeamObject, SecondTeamObject],
    };
}
