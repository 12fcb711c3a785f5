using Trevano.Core;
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
    private const string ReinitFault = "The game has not gone back to team assignment. Please try again";

    public GameStartingView View { get; set; } = null!;

    /// <summary>The teams can only be changed in a game that is no longer set up, whichever way the operator came here.</summary>
    public override void GotoBack()
    {
        if (GameController.Instance.CurrentGame is not null)
        {
            // the answer comes when this screen is gone
            var order = GameController.Instance.ReinitGame();
            order.AddListener(new EmptyAsyncListener(static () => { }, OnReinitFault));
            order.TellIfUndone(ReinitFault, static game => !game.State.IsTeamAssignment());
        }
        if (!UIManager.IsShowedBlocker) LoadScene<AdminUsersSceneController>();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<GameStartingInitState>();
    }

    private static void OnReinitFault()
    {
        var browser = GameBrowserUIManager.Instance;
        // without a link this screen would have no way out; the browser comes back to it with the link
        if (ArenaLink.IsUp && browser.IsActivated && browser.Game?.State.IsTeamAssignment() == false) browser.Activate();
    }
}
