/*
 * Opens the options screen and hands over at once to AdminOptionsSceneReadyState, which works
 * through View. The layout therefore has to set View before OnStart runs.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The settings of this tablet.</summary>
[UISceneName("AdminOptions")]
[ScreenAutoOrientation]
[WaitForAppReadyTrigger]
[BattleCoinsStatus]
[FloatingNotification]
[DecorCorranConnection]
public sealed class AdminOptionsSceneController : UICorranCustomerSceneController
{
    public AdminOptionsSceneView View { get; set; } = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<AdminOptionsSceneReadyState>();
    }
}
