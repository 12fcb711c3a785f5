using Engine;
using Trevano.UI.Diagnostics;
using Vorbelkantis;

namespace Zorvex.CorranCustomer;

/// <summary>Shows the developer panel and the version while a state runs, where the settings of this machine ask for them.</summary>
public sealed class DebugPanelAttribute : DiagnosticAttribute
{
    private readonly string? _version = AppConfig.AppFullVersion;
    private DebugPanel? _panel;

    public override bool IsEnabled => DeploymentSettings.Current.DeveloperPanel;

    public override void OnStart()
    {
        DebugPanel.Initialize();
        _panel = DebugPanel.Instance;
    }

    public override void OnUpdate() { }

    public override void OnRelease() => _panel.OrNull()?.Host.Destroy();

    public override string ToString() => $"Version:{_version}{(_version is null or "" or "0" ? " (Debug)" : "")}";
}
