namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows a notice while the link is lost, and starts the display over when it is back.</summary>
public sealed class UtilityBoxDisplayCheckConnectToCorranCommand : UtilityBoxDisplayState
{
    private UtilityBoxDisplayConnectToCorranLostPopUpController? _notice;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ListenToLink(OnLinkChanged);
    }

    private void OnLinkChanged(bool isUp)
    {
        _notice?.ClosePopUp();
        _notice = isUp ? null : Open<UtilityBoxDisplayConnectToCorranLostPopUpController>();
        if (isUp) StartOver();
    }
}
