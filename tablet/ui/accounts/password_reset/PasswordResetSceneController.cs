using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Sets a new PIN with the arena's code.</summary>
[UISceneName("PasswordReset")]
[PublicScene]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DecorCorranConnection]
public sealed class PasswordResetSceneController : UICorranCustomerSceneController;
