/*
 * Runs the box menu scene: OnStart hands control to UtilityBoxMenuReadyState, which does the
 * menu's work, and going back leads to the admin scene.
 */
using Trevano.Core;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Chooses the utility box that this tablet shows.</summary>
[UISceneName("UtilityBoxMenu")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DecorCorranConnection]
[ActivateScene]
public sealed class UtilityBoxMenuSceneController : UICorranCustomerSceneController
{
    /// <summary>
    /// Set by UtilityBoxMenuLayout; the ready state uses it as soon as it starts.
    /// </summary>
    public UtilityBoxMenuSceneView View { get; set; } = null!;

    public override void GotoBack() => LoadScene<AdminSceneController>();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<UtilityBoxMenuReadyState>();
    }
}
