using System;
using System.Globalization;

namespace Trevano.UI.Diagnostics;

/// <summary>Shows the managed memory in use, in megabytes.</summary>
public sealed class MemoryCounterAttribute(DiagnosticColor color) : DiagnosticAttribute(color)
{
    private const long Megabyte = 1_048_576;

    public override void OnStart() { }

    public override void OnUpdate() { }

    // without a collection first, which would stop every frame
    public override string ToString() => (GC.GetTotalMemory(false) / Megabyte).ToString(CultureInfo.InvariantCulture);
}
