using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>The player's gun, the one he gets in its place, and the guns to choose from.</summary>
public sealed class IndividualAssignGunPopUpView : TrvComponent
{
    public Text Lable { get; set; } = null!;
    public Button ButtonAssign { get; set; } = null!;
    public GunIdComponent CurrentGun { get; set; } = null!;

    /// <summary>Holds the new gun, and is there only while that differs from the current one.</summary>
    public SceneObject ChangeToLable { get; set; } = null!;
    public GunIdComponent NewGun { get; set; } = null!;
    public Toggle ShowOnlyConnectedToggle { get; set; } = null!;
    public IndividualAssignGunScrollRectAdapter ScrollRectAdapter { get; set; } = null!;
}
