using Zorvex.CorranCustomer.UI;

namespace Zorvex.CorranCustomer;

/// <summary>The base of the screens that are always wide.</summary>
[ScreenLandscapeOrientation]
public abstract class UILandscapeSceneController : UICorranCustomerSceneController;
