using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Fills the time before a game, also while the arena knows of none.</summary>
[UISceneName("PregameScreen")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
public sealed class PregameScreenSceneController : ScoreboardSceneController
{
    public PregameScreenSceneView View { get; set; } = null!;
    public PregameScreenSceneModel? Model { get; set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<PregameScreenInitState>();
    }
}
