/*
 * Only holds controls: LoginReadyState makes the PIN panel forget its entry, and
 * LoginView.ClearFaults empties the fault line.
 */
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Where a player types the PIN.</summary>
public sealed class VelkanLoginView : TrvComponent
{
    public PinPanelComponent PinPanel { get; set; } = null!;
    public Button ForgotPin { get; set; } = null!;
    public FaultText TxtLoginFaultState { get; set; } = null!;
}
