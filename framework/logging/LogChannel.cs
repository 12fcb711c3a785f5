namespace Trevano.Core;

/// <summary>The framework's own log channels; enabling <see cref="All"/> prints every channel.</summary>
public enum LogChannel
{
    All,
    Exceptions,
    Leaks,
    Core,
    UI,
    Configs,
    Test,
    Scene,
    Plugins,
    PluginsException,
}
