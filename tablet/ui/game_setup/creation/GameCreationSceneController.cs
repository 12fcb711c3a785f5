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

    /// <summary>The deck whose players join; null for a game without them. Comes back from the lobby with the operator.</summary>
    public int? DeckId { get; set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        DeckId = args.Length > 0 ? args[0] as int? : null;
        StateMachine.ApplyState<GameCreationInitState>();
    }
}
