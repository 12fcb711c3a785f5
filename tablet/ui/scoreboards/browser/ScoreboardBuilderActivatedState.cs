/*
 * Switches to the scoreboard's set-up screen; while this state is current, the manager's Back goes
 * to the admin scene.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator sets the scoreboard up.</summary>
public sealed class ScoreboardBuilderActivatedState : ActivatedScoreboardBrowserState
{
    protected override string Purpose => "Builder";

    protected override void DoSwitchScreen(bool forced) =>
        CorranCustomerUIManager.SwitchToScene(forced, typeof(ScoreboardManageSceneController));
}
