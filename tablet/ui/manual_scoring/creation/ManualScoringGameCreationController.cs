/*
 * Holds the views, the model and the name creator of the scene, and leaves the work to its state
 * machine. OnStart enters ManualScoringGameCreationInitState, which fills Model and moves on to
 * the ready state, or calls GotoBack when loading fails.
 */
using Trevano.UI;
using Zorvex.CorranCustomer.UI.ManualScoring;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Sets up a game scored by hand.</summary>
[UISceneName("ManualScoringGameCreation")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
public sealed class ManualScoringGameCreationController : UICorranCustomerSceneController
{
    public ManualScoringGameCreationView CreateGameView { get; } = new();
    public ManualScoringGameEditTeamView EditTeamView { get; } = new();

    /// <summary>Null until the game types have arrived.</summary>
    public ManualScoringGameCreationModel? Model { get; set; }
    public GuestPlayersNamesCreator NamesCreator { get; } = new();

    public override void GotoBack() => LoadScene<AdminSceneController>();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Hooked up before the first state, so the operator can leave while the types load.
        Listen(CreateGameView.BtnBack.Clicked, GotoBack);
        StateMachine.ApplyState<ManualScoringGameCreationInitState>();
    }
}
