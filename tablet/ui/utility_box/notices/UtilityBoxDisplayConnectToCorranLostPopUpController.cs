namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Says that the arena cannot be reached.</summary>
public sealed class UtilityBoxDisplayConnectToCorranLostPopUpController : UtilityBoxPopUpController;
