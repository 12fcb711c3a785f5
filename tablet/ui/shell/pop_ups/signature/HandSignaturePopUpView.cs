/*
 * Carries the controls from the layout, which assigns them all, to the controller and its states,
 * so they must be set before the pop-up starts.
 */
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.HandSignature;

/// <summary>The controls of the signature pop-up.</summary>
public sealed class HandSignaturePopUpView : TrvComponent
{
    public SignatureLogic SignatureLogic { get; set; } = null!;
    public Text Signer { get; set; } = null!;
    public Text DrawedPixels { get; set; } = null!;
    public Button ClearButton { get; set; } = null!;
    public Button ApplyButton { get; set; } = null!;
}
