using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows one utility box.</summary>
[UISceneName("UtilityBoxDisplay")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
public sealed class UtilityBoxDisplaySceneController : UILandscapeSceneController;
