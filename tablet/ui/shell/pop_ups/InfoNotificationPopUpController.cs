namespace Zorvex.CorranCustomer.UI.PopUps;

/// <summary>A pop-up that only shows what its template holds.</summary>
public sealed class InfoNotificationPopUpController : UICorranCustomerPopUpController;
