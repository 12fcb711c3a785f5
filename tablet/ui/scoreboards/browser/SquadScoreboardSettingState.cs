namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator chooses the players of a squad.</summary>
public sealed class SquadScoreboardSettingState : ActivatedScoreboardBrowserState
{
    protected override string Purpose => "Squad Settings";

    protected override void DoSwitchScreen(bool forced) => CorranCustomerUIManager.SwitchToScene(forced, typeof(SquadSettingsController));
}
