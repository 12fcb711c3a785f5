/*
 * Gives the set-up states short access to the controller's views and model; the controller's Model
 * must be set before a state reads it.
 */
namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The base of the set-up screen's states.</summary>
public abstract class ManualScoringGameCreationState : UICorranCustomerCommand<ManualScoringGameCreationController>
{
    protected ManualScoringGameCreationView CreateGameView => Controller.CreateGameView;
    protected ManualScoringGameEditTeamView EditTeamView => Controller.EditTeamView;
    protected ManualScoringGameCreationModel Model => Controller.Model!;
}
