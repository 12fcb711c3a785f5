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
public sealed class GameActiveSceneController : UICorranCustomerSceneController, IObserver
{
    private bool _isOnline;

    public GameActiveView View { get; set; } = null!;

    /// <summary>None before there was a game to show.</summary>
    public GameActiveModel? Model { get; set; }

    private static IGameController Game => GameController.Instance;
    private static CorranConnectionModel Connection => AppModel.Instance.CorranConnection;

    public void OnObjectChanged(Observable observable)
    {
        if (_isOnline != Connection.IsOnline) BeginAnew();
    }

    /// <summary>The screens that led here are of no use to a game that has begun.</summary>
    public override void GotoBack()
    {
        if (!UIManager.IsShowedBlocker) LoadScene<AdminSceneController>();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Game.ChangedGame.Add(OnGameChanged);
        Listen(Connection, this);
        BeginAnew();
    }

    protected override void OnReleaseResources()
    {
        Game.ChangedGame.Remove(OnGameChanged);
        base.OnReleaseResources();
    }

    private void OnGameChanged(bool replaced) => BeginAnew();

    // heard here and not by the states, since all this can happen before the next of them has begun
    private void BeginAnew()
    {
        _isOnline = Connection.IsOnline;
        // the operator may be on the way to another screen
        if (UIManager.CurrentSceneController == this) StateMachine.ApplyState<GameActiveInitState>();
    }
}
