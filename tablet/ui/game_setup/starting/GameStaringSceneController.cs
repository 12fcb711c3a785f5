using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits for the guns and starts the game.</summary>
[UISceneName("GameStarting")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class GameStaringSceneController : UICorranCustomerSceneController
{
    public GameStartingView View { get; set; } = null!;

    /// <summary>The teams can only be changed in a game that is no longer set up, whichever way the operator came here.</summary>
    public override void GotoBack()
    {
        if (GameController.Instance.CurrentGame is not null) GameController.Instance.ReinitGame();
        if (!UIManager.IsShowedBlocker) LoadScene<AdminUsersSceneController>();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<GameStartingInitState>();
    }
}
