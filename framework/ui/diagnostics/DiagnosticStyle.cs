using Engine;
using Engine.UI;

namespace Trevano.UI.Diagnostics;

/// <summary>How a counter is written.</summary>
public sealed class DiagnosticStyle
{
    public Color Color { get; set; }

    public TextStyle Text { get; set; } = TextStyle.Caption;
}
