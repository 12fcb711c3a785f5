using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Sets up a game scored by hand.</summary>
[UISceneName("ManualScoringGameCreation")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
public sealed class ManualScoringGameCreationController : UICorranCustomerSceneController;
