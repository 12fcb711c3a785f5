/*
 * Gives the states of the reset screen the controls that PasswordResetLayout built. Both panels
 * live in this one view, and TxtError follows the active one, so a state must switch panels before
 * it reports a fault.
 */
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The field for the reset code, and the panel for the new PIN.</summary>
public sealed class PasswordResetSceneView : TrvComponent
{
    public Button BtnBack { get; set; } = null!;
    /// <summary>
    /// Shown to staff only; a player's code is judged while it is typed.
    /// </summary>
    public Button BtnSave { get; set; } = null!;

    public SceneObject PnlResetCode { get; set; } = null!;
    public Text TxtExplanation { get; set; } = null!;
    public InputField InptResetCode { get; set; } = null!;
    public FaultText TxtCodeError { get; set; } = null!;

    public SceneObject PnlEnterPassword { get; set; } = null!;
    public Text Title { get; set; } = null!;
    public Text Owner { get; set; } = null!;
    public PinPanelComponent PinPanel { get; set; } = null!;
    public FaultText TxtPinError { get; set; } = null!;

    /// <summary>
    /// The controller reports IsSubmitting for as long as this is active.
    /// </summary>
    public SceneObject LoadingFader { get; set; } = null!;

    /// <summary>That of the panel on show.</summary>
    public FaultText TxtError => PnlResetCode.Active ? TxtCodeError : TxtPinError;
}
