using System;
using System.Collections.Generic;

namespace Engine.UI;

public sealed record DropdownOption(string Text, Sprite? Picture = null);

/// <summary>A choice of one entry. Tells every real change, also one made by code.</summary>
public class Dropdown : Selectable, IPointerClickHandler, ISubmitHandler
{
    private const int None = -1;

    private readonly List<DropdownOption> _options = [];
    private int _value;
    private string _caption = "";
    private DropdownList? _list;

    public Signal<int> ValueChanged { get; set; } = new();
    public IReadOnlyList<DropdownOption> Options => _options;

    /// <summary>Shows the caption.</summary>
    public Text? Label { get; set; }
    /// <summary>The picture that the layout has ready for entries that are to be marked.</summary>
    public Sprite? ItemPicture { get; set; }
    public float LineHeight { get; set; } = 120;
    /// <summary>Of the open list; without one, that of the label.</summary>
    public TextStyle? LineStyle { get; set; }
    public bool IsOpen => _list is not null;

    /// <summary>Kept inside the entries; without entries it stays as it is. -1 after <see cref="ChooseNone"/>.</summary>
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
    public string Caption
    {
        get => _caption;
        set
        {
            _caption = value ?? "";
            Label?.Value = _caption;
        }
    }

    /// <summary>Shows a hint instead of an entry, so that choosing any of them is a change. Raises nothing.</summary>
    public void ChooseNone(string hint)
    {
        _value = None;
        Caption = hint;
    }

    /// <summary>Takes other entries; the chosen position stays, as far as there is one. Raises nothing.</summary>
    public void SetOptions(IEnumerable<DropdownOption> options)
    {
        var fresh = new List<DropdownOption>(options);
        Close();
        _options.Clear();
        AddOptions(fresh);
    }

    public void AddOptions(IEnumerable<DropdownOption> options)
    {
        Close();
        _options.AddRange(options);
        if (_value == None) return;
        _value = Math.Clamp(_value, 0, Math.Max(0, _options.Count - 1));
        RefreshCaption();
    }

    public void ClearOptions()
    {
        Close();
        _options.Clear();
        _value = 0;
        RefreshCaption();
    }

    protected virtual void RefreshCaption() => Caption = _value >= 0 && _value < _options.Count ? _options[_value].Text : "";

    public void OnPointerClick(PointerData pointer) => Open();
    public void OnSubmit() => Open();

    public void Open()
    {
        if (IsOpen || _options.Count == 0 || !IsActiveAndEnabled || !IsInteractable) return;
        _list = DropdownList.Open(this);
        ShowOpen(true);
    }

    public void Close()
    {
        if (_list is not { } list) return;
        _list = null;
        if (IsActiveAndEnabled && EventSystem.Current is { } system && system.Selected?.IsWithin(list.Host) == true)
            system.Select(Host, system.ShowsFocus);
        list.Host.Destroy();
        ShowOpen(false);
    }

    internal void Choose(int index)
    {
        Close();
        // the same entry again keeps a caption that the program has set
        if (index != _value) Value = index;
    }

    private void ShowOpen(bool isOpen)
    {
        Host.Get<ControlLook>()?.Posed = isOpen ? ControlState.Focused : null;
        StateChanged();
    }

    protected internal override void HandleDisable()
    {
        Close();
        base.HandleDisable();
    }
}
