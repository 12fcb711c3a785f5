using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Scores a game by hand.</summary>
[UISceneName("ManualScoringGame")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
public sealed class ManualScoringGameController : UICorranCustomerSceneController;
