using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Follows the running game up to its result.</summary>
[UISceneName("GameActive")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class GameActiveSceneController : UICorranCustomerSceneController
{
    public GameActiveView View { get; set; } = null!;

    /// <summary>None before there was a game to show.</summary>
    public GameActiveModel? Model { get; set; }

    /// <summary>The screens that led here are of no use to a game that has begun.</summary>
    public override void GotoBack()
    {
        if (!UIManager.IsShowedBlocker) LoadScene<AdminSceneController>();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<GameActiveInitState>();
    }
}
