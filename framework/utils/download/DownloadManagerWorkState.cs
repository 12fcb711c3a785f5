using Trevano.Core;

namespace Trevano.Utils;

/// <summary>A state that waits for ever.</summary>
public sealed class DownloadManagerWorkState : StateCommand;
