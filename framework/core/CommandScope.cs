namespace Trevano.Core;

/// <summary>Where a command lives, and with that what goes when it has finished.</summary>
public enum CommandScope
{
    /// <summary>On an object of its own, kept across screen loads.</summary>
    Application,

    /// <summary>On the current screen's object.</summary>
    Scene,

    /// <summary>On an object the caller named.</summary>
    Host,
}
