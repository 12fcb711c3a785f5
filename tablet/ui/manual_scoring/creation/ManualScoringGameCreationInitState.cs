/*
 * Requests the configurations as it starts, then either builds the model and hands over to the
 * ready state, or warns and returns to the previous screen through GotoBack.
 */
using Trevano.Utils;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Asks the arena for the game types that are scored by hand.</summary>
public sealed class ManualScoringGameCreationInitState : ManualScoringGameCreationState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        When(CorranGateway.Instance.Games.GetManualScoringConfigurations(), OnLoaded, OnFault);
    }

    private void OnLoaded(ManualScoringConfigurationsData configurations)
    {
        // Sorted in place before the model is built, so the model receives the types in order of
        // name.
        ArrayUtils.SortBy(configurations.GameTypes, static type => type.Name);
        Controller.Model = new ManualScoringGameCreationModel(configurations.GameTypes);
        Controller.StateMachine.ApplyState<ManualScoringGameCreationReadyState>();
    }

    private void OnFault()
    {
        Warn("Cannot load Manual Scoring games. Please, try again");
        Controller.GotoBack();
    }
}
