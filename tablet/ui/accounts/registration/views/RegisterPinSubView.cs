/*
 * Serves both PIN entries and the registration after them, so each entry state sets the title and
 * clears the panel when it starts.
 */
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Where a new player chooses the PIN.</summary>
public sealed class RegisterPinSubView : TrvComponent
{
    public Text Title { get; set; } = null!;
    public Text Owner { get; set; } = null!;
    public PinPanelComponent PinPanel { get; set; } = null!;
    public FaultText ErrorText { get; set; } = null!;
    public Image PlayerIcon { get; set; } = null!;
    public Button BtnPlayerIcon { get; set; } = null!;
}
