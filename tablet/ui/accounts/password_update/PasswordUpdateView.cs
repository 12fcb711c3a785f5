using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Asks for the old password, and then for the new PIN.</summary>
public sealed class PasswordUpdateView : TrvComponent
{
    public SceneObject PasswordStep { get; set; } = null!;
    public InputField PasswordInput { get; set; } = null!;
    public Button Continue { get; set; } = null!;
    public Button ForgotPassword { get; set; } = null!;

    public SceneObject PinStep { get; set; } = null!;
    public Text Title { get; set; } = null!;
    public Text Owner { get; set; } = null!;
    public PinPanelComponent PinPanel { get; set; } = null!;
    public Button Skip { get; set; } = null!;

    /// <summary>Stands in the place of <see cref="FaultPasswordMessage"/> until there is a fault.</summary>
    public SceneObject PasswordAccepted { get; set; } = null!;

    /// <summary>What is wrong with the PIN.</summary>
    public FaultText FaultPasswordMessage { get; set; } = null!;

    /// <summary>Why the old password was refused.</summary>
    public FaultText WebErrorMessage { get; set; } = null!;
    public Button Back { get; set; } = null!;
    public SceneObject LoadingFader { get; set; } = null!;

    public void AskForPin(string title)
    {
        (PasswordStep.Active, PinStep.Active, LoadingFader.Active) = (false, true, false);
        Title.Value = title;
        PinPanel.ClearPinView();
    }

    public void ShowPinFault(string fault) => (PasswordAccepted.Active, FaultPasswordMessage.Value) = (false, fault);
}
