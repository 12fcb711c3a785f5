using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The box's picture between its two descriptions.</summary>
public sealed class UtilityBoxDisplayPlayPopUpMainSubView : TrvComponent
{
    public SceneObject BoxViewContainer { get; set; } = null!;

    /// <summary>Made once the kind of box is known.</summary>
    public UtilityBoxSpriteAnimatorComponent AnimatorComponent { get; internal set; } = null!;

    public SceneObject DescriptionContainer { get; set; } = null!;
    public UtilityBoxDisplayTextAndImageDescriptionComponent MainDescription { get; set; } = null!;
    public UtilityBoxDisplayTextDescriptionComponent SecondDescription { get; set; } = null!;
}
