using System;
using System.Collections.Generic;

namespace Engine.UI;

public sealed record DropdownOption(string Text, Sprite? Picture = null);

/// <summary>A choice of one entry. Tells every real change, also one made by code.</summary>
public class Dropdown : Selectable
{
    private readonly List<DropdownOption> _options = [];
    private int _value;

    public Signal<int> ValueChanged { get; set; } = new();
    public IReadOnlyList<DropdownOption> Options => _options;

    /// <summary>Kept inside the entries; without entries it stays as it is.</summary>
    public int Value
    {
        get => _value;
        set
        {
            if (_options.Count == 0) return;
            value = Math.Clamp(value, 0, _options.Count - 1);
            if (value == _value) { RefreshCaption(); return; }
            _value = value;
            RefreshCaption();
            ValueChanged.Raise(value);
        }
    }

    /// <summary>What the closed control shows; may be set to something else than the chosen entry.</summary>
    public string Caption { get; set; } = "";

    public void SetOptions(IEnumerable<DropdownOption> options)
    {
        _options.Clear();
        AddOptions(options);
    }

    public void AddOptions(IEnumerable<DropdownOption> options)
    {
        _options.AddRange(options);
        _value = Math.Clamp(_value, 0, Math.Max(0, _options.Count - 1));
        RefreshCaption();
    }

    public void ClearOptions()
    {
        _options.Clear();
        _value = 0;
        RefreshCaption();
    }

    protected virtual void RefreshCaption() => Caption = _value < _options.Count ? _options[_value].Text : "";
}
