/*
 * Activates the toggle of each colour that has a team in the current game, none if there is no
 * game, and moves on to the ready state.
 */
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Offers the teams of the game.</summary>
public sealed class ScoreboardManageInitState : ScoreboardManageCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        foreach (var (color, toggle) in View.Teams)
            toggle.Host.Active = ScoreboardBrowser.Game?.Teams.Any(team => team.Color == color) == true;
        Controller.StateMachine.ApplyState<ScoreboardManageReadyState>();
    }
}
