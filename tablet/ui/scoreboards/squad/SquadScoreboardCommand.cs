/*
 * Gives the squad's states and commands the controller's view and model, read anew at each use so
 * that a replaced model is seen at once, and draws the plates.
 */
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of all that works on the squad scoreboard.</summary>
public abstract class SquadScoreboardCommand : ScoreboardSceneCommand<SquadScoreboardSceneController>
{
    protected SquadScoreboardSceneView View => Controller.View;
    protected SquadScoreboardSceneModel Model => Controller.Model;
    protected StateMachine StateMachine => Controller.StateMachine;

    protected static List<int> PlayersId => Scoreboard.Squad.PlayersId ?? [];

    protected void ShowPlates()
    {
        // Plates follow the order of the squad's ids; an id without a model is skipped.
        View.ShowPlates([.. PlayersId.Select(Model.FindPlayer).OfType<PlatePlayerModel>()]);
        View.SquadScore.Value = $"{Model.Score}";
    }
}
