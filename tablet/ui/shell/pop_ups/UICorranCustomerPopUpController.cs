using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps;

/// <summary>The base of the application's pop-ups.</summary>
public abstract class UICorranCustomerPopUpController : UIPopUpController, IGotoBackHandler;
