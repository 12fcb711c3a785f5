using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Stands in the box's place until it can be used again.</summary>
public sealed class UtilityBoxDisplayPlayPopUpTimerSubView : TrvComponent
{
    public TimerComponent TimerComponent { get; set; } = null!;
}
