using ZXing;

namespace Zorvex.CorranCustomer;

/// <summary>What a code held to the camera says.</summary>
public sealed class BarcodeMessage(string text, BarcodeFormat format)
{
    public string Text { get; } = text;
    public BarcodeFormat Format { get; } = format;
}
