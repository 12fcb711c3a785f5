using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of all that works on the players scoreboard.</summary>
public abstract class PlayersScoreboardCommand : ScoreboardSceneCommand<PlayersScoreboardSceneController>
{
    protected PlayersScoreboardSceneView View => Controller.View;
    protected StateMachine StateMachine => Controller.StateMachine;

    /// <summary>There is one wherever something works beside the first state.</summary>
    protected PlayersScoreboardSceneModel Model => Controller.Model!;

    /// <summary>The teams on show, each with the list of its players.</summary>
    protected IEnumerable<(Color Team, TeamPlayersView List)> Lists => Model.ShownTeams.Zip(View.ListsFor(Model.ShownTeams.Count));
}
