/*
 * Makes a set of on/off buttons exclusive by listening for their presses. A pressed button has
 * already flipped itself when OnToggled runs, which then switches the others off or puts the
 * button back on, and raises ValueChanged only if the change stands. SelectToggle writes the
 * states directly. Listening begins in OnStart and ends in OnReleaseResources.
 */
using System.Collections.Generic;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Keeps at most one of its buttons on.</summary>
public sealed class ToggleButtonGroup : TrvComponent
{
    private readonly List<ToggleButton> _toggles;
    private bool _isStarted;

    public ToggleButtonGroup(params IEnumerable<ToggleButton> toggles) => _toggles = [.. toggles];

    /// <summary>A button was pressed and the group has followed.</summary>
    public Signal<ToggleButton, bool> ValueChanged { get; } = new();

    /// <summary>The button that is on can be switched off, so that none is.</summary>
    public bool AllowSwitchOf { get; set; }

    public ToggleButton? SelectedToggle => _toggles.Find(static toggle => toggle.IsOn);

    public void RegisterToggle(ToggleButton toggle, bool isOn)
    {
        _toggles.Add(toggle);
        // Before the start, OnStart will subscribe it with the rest; adding it here too would
        // handle each press twice.
        if (_isStarted) toggle.OnValueChangedExtended.Add(OnToggled);
        if (isOn) SelectToggle(toggle);
    }

    public void UnregisterToggle(ToggleButton toggle)
    {
        if (!_toggles.Remove(toggle)) return;
        toggle.OnValueChangedExtended.Remove(OnToggled);
        // When the button that was on leaves, the first one left takes over without an event.
        if (toggle.IsOn && !AllowSwitchOf && _toggles.Count > 0) SelectToggle(_toggles[0]);
    }

    /// <summary>Raises nothing.</summary>
    public void SelectToggle(ToggleButton? selected)
    {
        foreach (var toggle in _toggles) toggle.IsOn = toggle == selected;
    }

    public void UnselectAll() => SelectToggle(null);

    protected override void OnStart()
    {
        base.OnStart();
        _isStarted = true;
        foreach (var toggle in _toggles) toggle.OnValueChangedExtended.Add(OnToggled);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        foreach (var toggle in _toggles) toggle.OnValueChangedExtended.Remove(OnToggled);
    }

    private void OnToggled(ToggleButton toggle, bool isOn)
    {
        if (isOn) SelectToggle(toggle);
        else if (!AllowSwitchOf)
        {
            // The press has already switched it off, so it is turned back on and the group raises
            // nothing.
            toggle.IsOn = true;
            return;
        }
        ValueChanged.Raise(toggle, isOn);
    }
}
