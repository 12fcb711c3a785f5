/*
 * Picks a counter's colour; DiagnosticAttribute turns everything but Blue into white.
 */
namespace Trevano.UI.Diagnostics;

public enum DiagnosticColor
{
    Blue,
    White,
}
