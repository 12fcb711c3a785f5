using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Follows the running game up to its result. Whenever the game is another one or the arena link comes or goes, the screen
/// begins anew.
/// </summary>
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

    private static IGameController Game => GameController.Instance;

    /// <summary>The screens that led here are of no use to a game that has begun.</summary>
    public override void GotoBack()
    {
        if (!UIManager.IsShowedBlocker) LoadScene<AdminSceneController>();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(Game.ChangedGame, BeginAnew);
        Lifetime.ListenToLink(_ => BeginAnew());
        BeginAnew();
    }

    // heard here and not by the states, since all this can happen before the next of them has begun
    private void BeginAnew()
    {
        // the operator may be on the way to another screen
        if (UIManager.CurrentSceneController == this) StateMachine.ApplyState<GameActiveInitState>();
    }
}
