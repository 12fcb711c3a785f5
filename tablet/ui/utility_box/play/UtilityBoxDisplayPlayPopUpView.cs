using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls.Containers;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The parts of a box in play.</summary>
public sealed class UtilityBoxDisplayPlayPopUpView : TrvComponent
{
    public Text Header { get; set; } = null!;

    /// <summary>The box, or the clock of its delay.</summary>
    public TrvViewStack ViewStack { get; set; } = null!;

    /// <summary>The uses left, or the time to the next ping.</summary>
    public UtilityBoxDisplayInfoComponent LeftInfoComponent { get; set; } = null!;

    /// <summary>The box's health; empty for a box that takes no damage.</summary>
    public UtilityBoxDisplayInfoComponent CenterInfoComponent { get; set; } = null!;

    /// <summary>The game time.</summary>
    public UtilityBoxDisplayInfoComponent RightInfoComponent { get; set; } = null!;

    /// <summary>The dark cover of a box that is used up.</summary>
    public Image Fader { get; set; } = null!;
}
