using Engine.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.BarcodeScanner;

/// <summary>The camera's picture with the frame to hold a code in.</summary>
public sealed class BarcodeScannerPopUpView
{
    public const string Instruction = "Hold your code in the frame";

    public RawImage CameraImage { get; set; } = null!;
    public AspectRatioFitter AspectRatio { get; set; } = null!;
    public Button SwitchCameraButton { get; set; } = null!;
    public Text Hint { get; set; } = null!;

    /// <summary>Says why there is no picture; with an empty text, what to do.</summary>
    public void ShowFault(string fault) => (Hint.Value, Hint.Color) = fault.Length > 0 ? (fault, Theme.Danger) : (Instruction, Theme.Text);
}
