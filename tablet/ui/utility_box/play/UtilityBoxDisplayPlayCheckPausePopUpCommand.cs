namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows the notice of a pause for as long as it lasts.</summary>
public sealed class UtilityBoxDisplayPlayCheckPausePopUpCommand : UtilityBoxDisplayPlayPopUpState
{
    private UtilityBoxDisplayPausePopUpController? _notice;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(Controller.OnPause, OnPause);
        OnPause(Controller.Pause);
    }

    private void OnPause(bool pause)
    {
        if (pause) _notice ??= Open<UtilityBoxDisplayPausePopUpController>(_ => _notice = null);
        else _notice?.ClosePopUp();
    }
}
