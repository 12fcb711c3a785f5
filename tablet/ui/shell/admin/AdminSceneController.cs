using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator's main menu.</summary>
[UISceneName("Admin")]
[WaitForAppReadyTrigger]
[ScreenAutoOrientation]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class AdminSceneController : UICorranCustomerSceneController
{
    public AdminSceneView View { get; set; } = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // not in a state, which begins when the menu can be seen
        View.BtnManualScoring.Host.Active = AppModel.Instance.ManualScoringEnabled;
        StateMachine.ApplyState<AdminSceneInitState>();
    }
}
