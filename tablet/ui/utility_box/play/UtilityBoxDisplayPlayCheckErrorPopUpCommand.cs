/*
 * Listens for the controller's errors and keeps at most one notice open. A new error closes the
 * notice before it, opens its own and schedules the closing for three seconds later.
 */
namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows each error for a moment; a newer one takes its place.</summary>
public sealed class UtilityBoxDisplayPlayCheckErrorPopUpCommand : UtilityBoxDisplayPlayPopUpState
{
    private const double SecondsShown = 3;

    private UtilityBoxDisplayErrorPopUpController? _error;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(Controller.OnError, ShowError);
    }

    protected override void OnScheduledUpdate() => CloseError();

    private void ShowError(string text)
    {
        CloseError();
        _error = Open<UtilityBoxDisplayErrorPopUpController>(null, new UtilityBoxDisplayErrorPopUpController.InputParams(text));
        ScheduleUpdate(SecondsShown, repeat: false);
    }

    /// <summary>
    /// Forgets the notice after closing it, so a further call from the schedule or from the next
    /// error does nothing.
    /// </summary>
    private void CloseError()
    {
        _error?.ClosePopUp();
        _error = null;
    }
}
