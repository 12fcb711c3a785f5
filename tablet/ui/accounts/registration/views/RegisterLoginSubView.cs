/*
 * Gathers the controls that LoginRegistrationState listens to and marks; the controller also
 * writes a chosen picture here when it was picked on the PIN step.
 */
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Where a new player gives nickname, e-mail address and picture.</summary>
public sealed class RegisterLoginSubView : TrvComponent
{
    public VerifyNickNameField InptNickname { get; set; } = null!;
    public VerifyEmailAdressField InptEmail { get; set; } = null!;
    public FaultText TxtError { get; set; } = null!;
    public Image PlayerIcon { get; set; } = null!;
    public Button BtnPlayerIcon { get; set; } = null!;
    public Button BtnReady { get; set; } = null!;
}
