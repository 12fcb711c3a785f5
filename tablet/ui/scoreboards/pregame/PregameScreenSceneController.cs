using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Fills the time before a game.</summary>
[UISceneName("PregameScreen")]
[ScreenLandscapeOrientation]
[WaitForAppReadyTrigger]
[ActivateScene]
[GameViewerScene]
public sealed class PregameScreenSceneController : UILandscapeSceneController;
