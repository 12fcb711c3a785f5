using Zorvex.CorranCustomer.UI;

namespace Zorvex.CorranCustomer;

/// <summary>The base of the screens that the hall looks at, boards and box displays. They are always wide.</summary>
[ScreenLandscapeOrientation]
public abstract class UILandscapeSceneController : UICorranCustomerSceneController;
