namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>How the box is used, and where its events come from.</summary>
public sealed record UtilityBoxDisplayPlayPopUpModel(
    IActivationSettings? ActivationSettings, IUtilityBoxDisplayEventController EventController);
