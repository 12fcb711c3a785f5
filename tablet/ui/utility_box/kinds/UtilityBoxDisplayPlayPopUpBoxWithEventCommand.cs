namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The base of the commands for boxes that have events of their own.</summary>
public abstract class UtilityBoxDisplayPlayPopUpBoxWithEventCommand<TEventController, TSettings>
    : UtilityBoxDisplayPlayPopUpBoxCommand<TSettings>
    where TEventController : IUtilityBoxDisplayEventController
    where TSettings : BaseUtilityBoxSettings
{
    protected TEventController EventController => (TEventController)Controller.Model.EventController;
}
