using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Chooses the type of a new game.</summary>
[UISceneName("GameCreation")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class GameCreationSceneController : UICorranCustomerSceneController
{
    public GameCreationView View { get; set; } = null!;

    /// <summary>Null until the arena has told its game types.</summary>
    public GameCreationModel? Model { get; set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<GameCreationInitState>();
    }
}
