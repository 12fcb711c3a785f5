using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Chooses the utility box that this tablet shows.</summary>
[UISceneName("UtilityBoxMenu")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DecorCorranConnection]
[ActivateScene]
public sealed class UtilityBoxMenuSceneController : UICorranCustomerSceneController;
