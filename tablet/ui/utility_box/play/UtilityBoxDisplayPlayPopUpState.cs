using System;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The base of the state and the commands of a box in play.</summary>
public abstract class UtilityBoxDisplayPlayPopUpState : UICorranCustomerCommand<UtilityBoxDisplayPlayPopUpController>
{
    protected UtilityBoxDisplayPlayPopUpView View => Controller.View;
    protected UtilityBoxDisplayPlayPopUpMainSubView MainSubView => Controller.MainSubView;

    /// <summary>It stands still in a pause and ends with the command.</summary>
    protected Countdown CreateCountdown(Action<string> show, Action? onFinished = null) => new(Lifetime, Controller, show, onFinished);
}
