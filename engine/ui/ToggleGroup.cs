using System.Collections.Generic;

namespace Engine.UI;

/// <summary>Keeps at most one of its toggles on.</summary>
public sealed class ToggleGroup : Component
{
    private readonly List<Toggle> _toggles = [];

    /// <summary>Off: the chosen toggle cannot be switched off, only replaced.</summary>
    public bool AllowNone { get; set; } = true;

    public Toggle? Chosen => _toggles.Find(static t => t.IsOn);

    internal void Join(Toggle toggle)
    {
        _toggles.Add(toggle);
        if (toggle.IsOn) SwitchOthersOff(toggle);
    }

    internal void Leave(Toggle toggle) => _toggles.Remove(toggle);

    internal bool Keeps(Toggle toggle) => !AllowNone && !_toggles.Exists(t => t != toggle && t.IsOn);

    internal void SwitchOthersOff(Toggle chosen)
    {
        // a listener may add or remove toggles
        foreach (var toggle in _toggles.ToArray())
            if (toggle != chosen) toggle.IsOn = false;
    }
}
